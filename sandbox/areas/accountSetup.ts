/*
 * Tracks what an approved cleaner has to finish before joining the marketplace. Web pages and a
 * scheduled call change the status of single steps in the account, and the GET route turns those
 * statuses into the list that the app reads. That route also makes the contractor a marketplace
 * cleaner, so finishing the last step has no effect until the list is requested again. The
 * contractor's `missingRequirements` repeats part of the same state and is kept in step by the
 * handlers here.
 */
import type { FastifyInstance } from 'fastify';
import type { SetupRequirement } from '../../src/services/accountSetup';
import type { Sandbox } from '../sandbox';
import { accountOf } from '../session';
import { at, clockOf, DAY, monthDayOf, utcText } from '../times';
import type { Account } from './accounts';
import { contractorAnswer } from './integrations';
import { SEARCH } from './offers';
import { UNSEEN_HOME } from './projects/homesOnMarket';

/**
 * The literal names type both the record in the account and the parameter of `complete`. No page
 * here handles `agree_to_terms`; the route agree-to-application-terms sets it.
 */
const kinds = ['welcome_call', 'covid_course_quiz', 'agree_to_terms', 'background_check', 'log_into_mobile'] as const;

/**
 * Used both to find the time of the call and to print its date and clock, so that the texts agree
 * with the moment they describe.
 */
const zone = 'America/New_York';

/**
 * Name under which the call is defined and scheduled; both places have to use the same one.
 */
export const CALL = 'a welcome call takes place';

type Step = Omit<SetupRequirement, 'requirement'>;

/** Progress of the steps that the marketplace requires. The state of the payout account is derived from the account itself. */
export const createAccountSetup = () => ({
  accountSetup: Object.fromEntries(kinds.map((kind) => [kind, { status: 'initial_state' }])) as Record<(typeof kinds)[number], Step>,
});

function requirementsOf({ accountSetup, contractor }: Account): SetupRequirement[] {
  // The spread comes first, so `log_into_mobile` counts as completed whatever the account stores,
  // and keeps its place in the list.
  const steps = Object.entries({ ...accountSetup, log_into_mobile: { status: 'completed' } });
  // An id alone isn't enough: with an id but a disabled account the step is 'incomplete', and with
  // `stripe_id` null it is 'initial_state'.
  const hasPayoutAccount = contractor.stripe_id && contractor.is_stripe_account_enabled;
  return [
    ...steps.map(([requirement, step]) => ({ requirement, ...step })),
    {
      requirement: 'set_up_payment_account',
      status: hasPayoutAccount ? 'completed' : contractor.stripe_id ? 'incomplete' : 'initial_state',
    },
  ];
}

/** Steps between an approved application and the first offers. */
export function accountSetup(fastify: FastifyInstance, sandbox: Sandbox) {
  // Also completes the setup: once all steps are done, the cleaner joins the marketplace, and a host looks for them 20 seconds later.
  fastify.get('/api/3.0/contractors/account-setup-requirements', (request) => {
    const account = accountOf(sandbox.world, request);
    const detailedRequirements = requirementsOf(account);
    const { contractor } = account;
    // A single step that is still 'scheduled', 'canceled' or in its initial state keeps the setup
    // open. So does an unfinished application, even if all steps are done.
    const isDone =
      contractor.finishedApplication && detailedRequirements.every(({ status }) => ['completed', 'non_applicable'].includes(status));
    // The flag lets this happen once. Without it, each later request for the list would schedule
    // another search.
    if (isDone && !contractor.finishedAccountSetup) {
      // Changed before the answer is built, so `contractorAnswer` gets the contractor with the new
      // flags.
      Object.assign(contractor, { finishedAccountSetup: true, is_marketplace_cleaner: true });
      sandbox.happenings.later(SEARCH, 20, { cleanerId: account.id, propertyId: UNSEEN_HOME });
    }
    return { data: { contractor: contractorAnswer(sandbox.world, account), detailedRequirements } };
  });

  // Returns a handler for one step, which can be passed directly as `press`. The step is replaced
  // as a whole, so the date and time of a scheduled call disappear when it completes.
  const complete = (kind: keyof Account['accountSetup']) => (account: Account) => {
    account.accountSetup[kind] = { status: 'completed' };
    const { contractor } = account;
    contractor.missingRequirements = contractor.missingRequirements.filter(({ requirement }) => requirement !== kind);
  };
  // The status is checked when the call is due, not when it was booked. Confirming and then
  // cancelling within the minute leaves 'canceled' in place, and after two confirmations the
  // second call finds 'completed' and does nothing.
  sandbox.happenings.define(CALL, ({ accountId }) => {
    const account = sandbox.world.accounts.find(({ id }) => id === accountId);
    if (account?.accountSetup.welcome_call.status === 'scheduled') complete('welcome_call')(account);
  });
  sandbox.webSite.add('/contractor/welcome-call', {
    title: 'Welcome Call',
    text: '<p>Tomorrow at 10:00 is free.</p>',
    button: {
      label: 'Confirm',
      press: (account, query) => {
        const isCancelled = query.get('scheduleType') === 'cancel';
        // The text of the page promises this time, so both have to change together.
        const time = at(1, '10:00', zone);
        account.accountSetup.welcome_call = isCancelled
          ? { status: 'canceled' }
          : { status: 'scheduled', expiration_date: monthDayOf(time, zone), time: clockOf(time, zone) };
        // The contractor's list has its own entry for the call, which gets the same values.
        // Nothing is found once the step has been completed and its entry removed.
        const missing = account.contractor.missingRequirements.find(({ requirement }) => requirement === 'welcome_call');
        if (missing) Object.assign(missing, account.accountSetup.welcome_call);
        // The call takes place after a minute, so that nobody has to wait a day to try the next step.
        if (!isCancelled) sandbox.happenings.later(CALL, 60, { accountId: account.id });
      },
      message: 'canProceed',
    },
  });
  sandbox.webSite.add('/cleaner/upload-id-form', {
    title: 'Your photo ID',
    fields: '<p><input type="file" accept="image/*"></p>',
    button: {
      label: 'Upload',
      // The photo ID isn't one of the `kinds`, so `complete` can't be used and the entry is
      // removed here.
      press: ({ contractor }) => {
        contractor.has_verified_id = true;
        contractor.missingRequirements = contractor.missingRequirements.filter(({ requirement }) => requirement !== 'photo_id');
      },
    },
  });
  sandbox.webSite.add('/contractors/training/covid-19', {
    title: 'COVID-19 Education and Safety Course',
    button: { label: 'Pass the course', press: complete('covid_course_quiz') },
  });
  for (const path of ['/marketplace-application/premium-badges/', '/marketplace-application/premium-badges/buy/']) {
    sandbox.webSite.add(path, {
      title: 'Premium Badges',
      button: {
        label: 'Get my badge',
        // The badge comes from the link: 'background-check' becomes 'BACKGROUND_CHECK', and is
        // also the default. It is the one badge that completes a setup step as well.
        press: (account, query) => {
          const badge = query.get('badge') ?? 'background-check';
          award(account, badge.toUpperCase().replaceAll('-', '_'));
          if (badge === 'background-check') complete('background_check')(account);
        },
      },
    });
  }
}

/**
 * Removes the old entry before adding the new one, so a badge that is already held is renewed for
 * 365 days instead of appearing twice. Deleting its status ends a 'PENDING' or 'REJECTED' state.
 */
function award({ contractor }: Account, name: string) {
  contractor.badges = [...contractor.badges.filter((held) => held !== name), name];
  const others = contractor.badgesInfo.filter(({ badgeType }) => badgeType.name !== name);
  contractor.badgesInfo = [...others, { badgeType: { name }, expires_at: utcText(Date.now() + 365 * DAY) }];
  delete contractor.badgesStatus[name];
}
