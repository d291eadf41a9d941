import { DAY, moment } from '../times';
import { createSuspension } from './account';
import { createAccountSetup } from './accountSetup';
import { createApplication, newApplication } from './application';
import { contractorRecord, type Person } from './contractor';
import { createHomeState } from './home';
import { createInstantBids } from './instantBids';
import { createNotificationSettings } from './notifications';
import { createPayoutAccount } from './payments/payoutAccount';
import { createProfile, firstScore } from './profile';

/** A log-in with all that is one cleaner's own. */
export const createAccount = (id: number, person: Person, password: string, isHost = false) => ({
  id,
  email: person.email,
  password,
  /** A host's log-in is right, but this app is for cleaners. */
  isHost,
  wantsMarketingMessages: false,
  contractor: contractorRecord(id, person),
  ...createApplication(),
  ...createProfile(),
  ...createSuspension(),
  ...createHomeState(),
  ...createPayoutAccount(),
  ...createInstantBids(),
  ...createNotificationSettings(),
  ...createAccountSetup(),
  /** Some offers have gone because the cleaner's service areas have changed. */
  hasUpdatedServiceAreas: false,
});

export type Account = ReturnType<typeof createAccount>;

/** The cleaner whom most of the world is about. */
export const DEMO_CLEANER = 7;

const maria = { firstName: 'Maria', lastName: 'Santos', email: 'cleaner@example.com', phone: '+13055550142' };
const ana = { firstName: 'Ana', lastName: 'Lopes', email: 'ana@example.com', phone: '+13055550143' };
const peter = { firstName: 'Peter', lastName: 'Host', email: 'host@example.com', phone: '+13055550144' };
const lucia = { firstName: 'Lucia', lastName: 'Romero', email: 'lucia@example.com', phone: '+13055550145' };
const tom = { firstName: 'Tom', lastName: 'Becker', email: 'tom@example.com', phone: '+13055550146' };
const grace = { firstName: 'Grace', lastName: 'Kim', email: 'grace@example.com', phone: '+13055550147' };

export const accounts = (): Account[] => [
  mayJoinArdenic(withBadges(bidsInstantly(createAccount(DEMO_CLEANER, maria, 'sandbox-demo'), { instant_bid_v2: 'variant' }))),
  bidsInstantly(createAccount(8, ana, 'sandbox-ana')),
  createAccount(9, peter, 'sandbox-host', true),
  outsideMarketplace(createAccount(10, lucia, 'sandbox-lucia')),
  withoutMarketplace(createAccount(11, tom, 'sandbox-tom')),
  atAccountSetUp(createAccount(12, grace, 'sandbox-grace')),
];

/** May let the platform bid for them; which form of the settings they see depends on their group. */
const bidsInstantly = (account: Account, abTestGroups = {}): Account => ({
  ...account,
  contractor: { ...account.contractor, canInstantBid: true, abTestGroups },
});

/** Is asked to join the sibling marketplace for move-out cleanings. */
const mayJoinArdenic = (account: Account): Account => ({
  ...account,
  contractor: { ...account.contractor, canOptInArdenic: true, shouldShowArdenic: true },
});

/** Holds one badge, has to renew another one, and waits for the other two. */
const withBadges = (account: Account): Account => ({
  ...account,
  contractor: {
    ...account.contractor,
    videoBioEnabled: true,
    badges: ['BONDING', 'LIABILITY_INSURANCE', 'COVID_19'],
    badgesInfo: [
      { badgeType: { name: 'BONDING' }, expires_at: moment(Date.now() + 200 * DAY) },
      { badgeType: { name: 'LIABILITY_INSURANCE' }, expires_at: moment(Date.now() - 20 * DAY) },
    ],
    badgesStatus: { BACKGROUND_CHECK: 'PENDING', LICENSE: 'REJECTED' },
  },
});

const notYet = { finishedAccountSetup: false, is_marketplace_cleaner: false, stripe_id: null, is_stripe_account_enabled: false };

/** Sees the marketplace's tab and may apply. */
function outsideMarketplace(account: Account): Account {
  return { ...account, ...newApplication(), ...firstScore(), contractor: { ...account.contractor, ...notYet, finishedApplication: false } };
}

/** Works for their own customers alone: payments are a tab. There is an address, but no payout account yet. */
function withoutMarketplace(account: Account): Account {
  return { ...outsideMarketplace(account), contractor: { ...outsideMarketplace(account).contractor, is_marketplace_visible: false } };
}

/** The application was approved: now the account is set up. */
const atAccountSetUp = (account: Account): Account => ({
  ...account,
  ...firstScore(),
  contractor: { ...account.contractor, ...notYet },
});
