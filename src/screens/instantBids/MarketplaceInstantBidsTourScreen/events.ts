type Visitor = { isEligible: boolean; isEnabled: boolean; isFirstTime: boolean };

/** Types of visitors with their analytics events. The first match applies. */
const visitors = [
  { fits: ({ isEligible }: Visitor) => !isEligible, page: 'Not Eligible', cta: 'Click on See my Profile' },
  { fits: ({ isFirstTime }: Visitor) => isFirstTime, page: 'Eligible (First Time)', cta: 'Click on Get Started with Instant Bids' },
  { fits: ({ isEnabled }: Visitor) => isEnabled, page: 'Eligible (IB Enabled)', cta: 'Click on Manage Instant Bids' },
  { fits: () => true, page: 'Eligible (IB Disabled)', cta: 'Click on Set up Instant Bids' },
];

export type Moment = 'startEvents' | 'finishEvents' | 'ctaEvents';

export function eventOf(moment: Moment, visitor: Visitor): string {
  const { page = '', cta = '' } = visitors.find(({ fits }) => fits(visitor)) ?? {};
  if (moment === 'ctaEvents') return cta;
  return `Page View - Instant Bids Onboarding - ${page} - ${moment === 'startEvents' ? 'Start' : 'Finish'}`;
}

/** Analytics events for leaving each step. */
export const stepEvents = [
  {
    clickNext: 'Click on Next: Benefits',
    finish: 'Page View - Instant Bids - Tour: Introducing Instant Bids - Finish',
    clickBack: null,
  },
  {
    clickNext: 'Click on Next: Sending Instant Bids',
    finish: 'Page View - Instant Bids - Tour: Benefits of Instant Bids - Finish',
    clickBack: 'Instant Bids Tour: Benefits of Instant Bids - Step 2 - Click on Back',
  },
  {
    clickNext: 'Click on Get Started Now',
    finish: 'Page View - Instant Bids - Tour: Sending Instant Bids - Finish',
    clickBack: 'Instant Bids Tour: Sending Instant Bids - Step 3 - Click on Back',
  },
] as const;
