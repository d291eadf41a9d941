import { DAY, utcText } from '../times';
import { createSuspensionCall } from './account';
import { createAccountSetup } from './accountSetup';
import { createApplication, newApplication } from './application';
import { contractorRecord, type Person } from './contractor';
import { createHomeState } from './home';
import { createInstantBids } from './instantBids';
import { createNotificationSettings } from './notifications';
import { createPayoutAccount } from './payments/payoutAccount';
import { createProfile, firstScore } from './profile';

/** Returns a log-in with the records that belong to one cleaner. */
export const createAccount = (id: number, person: Person, password: string, isHost = false) => ({
  id,
  email: person.email,
  password,
  /** Whether the log-in is valid but belongs to a host, who can't use this app. */
  isHost,
  wantsMarketingMessages: false,
  contractor: contractorRecord(id, person),
  ...createApplication(),
  ...createProfile(),
  ...createSuspensionCall(),
  ...createHomeState(),
  ...createPayoutAccount(),
  ...createInstantBids(),
  ...createNotificationSettings(),
  ...createAccountSetup(),
  /** Whether offers were removed because the cleaner's service areas changed. */
  hasUpdatedServiceAreas: false,
});

export type Account = ReturnType<typeof createAccount>;

/** Id of the cleaner that most of the sandbox's data is about. */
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
  mayApply(createAccount(10, lucia, 'sandbox-lucia')),
  withoutMarketplaceTab(createAccount(11, tom, 'sandbox-tom')),
  atAccountSetUp(createAccount(12, grace, 'sandbox-grace')),
];

/** May use Instant Bids. The A/B test group decides which version of the settings appears. */
const bidsInstantly = (account: Account, abTestGroups = {}): Account => ({
  ...account,
  contractor: { ...account.contractor, canInstantBid: true, abTestGroups },
});

/** Is invited to join Ardenic, the sibling marketplace for move-out cleanings. */
const mayJoinArdenic = (account: Account): Account => ({
  ...account,
  contractor: { ...account.contractor, canOptInArdenic: true, shouldShowArdenic: true },
});

/** Has badges in every state: valid, expired, pending and rejected. */
const withBadges = (account: Account): Account => ({
  ...account,
  contractor: {
    ...account.contractor,
    videoBioEnabled: true,
    badges: ['BONDING', 'LIABILITY_INSURANCE', 'COVID_19'],
    badgesInfo: [
      { badgeType: { name: 'BONDING' }, expires_at: utcText(Date.now() + 200 * DAY) },
      { badgeType: { name: 'LIABILITY_INSURANCE' }, expires_at: utcText(Date.now() - 20 * DAY) },
    ],
    badgesStatus: { BACKGROUND_CHECK: 'PENDING', LICENSE: 'REJECTED' },
  },
});

const notYet = { finishedAccountSetup: false, is_marketplace_cleaner: false, stripe_id: null, is_stripe_account_enabled: false };

/** Isn't in the marketplace yet, but sees its tab and may apply. */
function mayApply(account: Account): Account {
  return { ...account, ...newApplication(), ...firstScore(), contractor: { ...account.contractor, ...notYet, finishedApplication: false } };
}

/** Works only for their own customers, and has a payments tab instead of the marketplace tab. */
function withoutMarketplaceTab(account: Account): Account {
  return { ...mayApply(account), contractor: { ...mayApply(account).contractor, is_marketplace_visible: false } };
}

/** The application was approved, and the account has to be set up. */
const atAccountSetUp = (account: Account): Account => ({
  ...account,
  ...firstScore(),
  contractor: { ...account.contractor, ...notYet },
});
