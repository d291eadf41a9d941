import type { MissingRequirement } from '../../services/contractor';
import { type Translate, t as translate } from '../translation';
import { STATUS } from './accountSetup';

/** Reasons why a cleaner can't bid: the server's requirements, and two of the app's own. */
export const CANT_BID_TYPES = {
  NO_VERIFIED_ID: 'photo_id',
  DISABLED_PAYMENTS: 'disabledPayments',
  COVID19_COURSE: 'covid_course_quiz',
  MISSING_REQUIREMENTS: 'missingRequirements',
  WELCOME_CALL: 'welcome_call',
  BACKGROUND_CHECK: 'background_check',
  PAYMENT_ACCOUNT: 'payment_account',
  STRIPE_EXPRESS_MIGRATION: 'stripe_express_migration',
} as const;

export type CantBidType = (typeof CANT_BID_TYPES)[keyof typeof CANT_BID_TYPES];

/** Where the cleaner resolves each reason: on Zelmo's web site, except for disabled payments. */
export const LINKS = {
  disabledPayments: translate('marketplaceFlow.bidding.fixStripe.stripeLink'),
  missingRequirements: '/home',
  background_check: '/marketplace-application/premium-badges/buy/?badge=background-check',
  photo_id: '/cleaner/upload-id-form',
  covid_course_quiz: '/contractors/training/covid-19',
  welcome_call: '/contractor/welcome-call',
} as const;

type Caller = { firstName: string; lastName: string; email: string };

/** Adds the cleaner's name and e-mail address, which the pages for booking a call need. */
export const withCaller = (page: string, { firstName, lastName, email }: Caller) =>
  `${page}?name=${encodeURIComponent(`${firstName} ${lastName}`.trim())}&email=${encodeURIComponent(email)}`;

/** Returns the page for `reason`. For missing requirements, that is the page of the requirement if there is only one. */
export function requirementPage(missing: readonly MissingRequirement[], cleaner: Caller, reason: CantBidType = 'missingRequirements') {
  const single = reason === 'missingRequirements' && missing.length === 1 ? linkOf(missing[0]?.requirement) : undefined;
  const page = single || linkOf(reason) || LINKS.missingRequirements;
  return page === LINKS.welcome_call ? withCaller(page, cleaner) : page;
}

const linkOf = (type = '') => (Object.hasOwn(LINKS, type) ? LINKS[type as keyof typeof LINKS] : undefined);

/** Whether the background check was rejected. The cleaner can't do anything about that, so no page may be offered. */
export const isCheckRejected = (missing: readonly MissingRequirement[]) =>
  missing.some(({ requirement, status }) => requirement === CANT_BID_TYPES.BACKGROUND_CHECK && status === STATUS.REJECTED);

const texts = 'marketplaceFlow.bidding.missingRequirements';
const named: readonly string[] = ['background_check', 'covid_course_quiz', 'photo_id', 'welcome_call'];

/** Lists the missing requirements, translated if possible: "A", "A and B", "A, B and C". */
export function nameRequirements(t: Translate, missing: readonly MissingRequirement[]) {
  const names = missing.map(({ requirement, name }) =>
    named.includes(requirement) ? t(`${texts}.${requirement}`) : (name ?? requirement),
  );
  const last = names.at(-1) ?? '';
  return names.length > 1 ? `${names.slice(0, -1).join(', ')} ${t('and')} ${last}` : last;
}
