/*
 * Maps the type of a notification to the screen it opens, the data it makes stale and whether the
 * inbox lists it. The parsers at the top are built once and only translate server fields into
 * screen parameters; the `effects` table ties them to types. `create` picks the record that holds
 * the fields, looks up its type through `effectsOf` and hands the fields to the parser found, or
 * to the inbox parser if there is none. The same lookup tells `ignoreNotification` what to hide,
 * so one table entry settles both questions for a type.
 */
import { ABTest } from '../abTests';
import type { RouteName, ScreenParams, ScreenRoute, StackName } from '../navigation';
import { HISTORY_SCREEN, SCHEDULE_SCREEN } from '../payments';

/** The fields of a notification, as the server names them. */
export type NotificationFields = Readonly<Record<string, unknown>>;

/** The screen that a notification opens, and its parameters. */
export type NotificationParser = { getRoute: () => ScreenRoute; getArguments: () => ScreenParams };

/** Returns the screen for a notification with these fields. */
type ParserKind = (fields: NotificationFields) => NotificationParser;

/** Returns a parser that always opens the same screen, with parameters from the notification's fields. */
const leadsTo =
  (stack: StackName, screen: RouteName, params: (fields: NotificationFields) => ScreenParams = () => ({})): ParserKind =>
  (fields) => ({ getRoute: () => ({ stack, screen }), getArguments: () => params(fields) });

const AccountSuspendedParser = leadsTo('LoggedStack', 'WelcomeCallScreen', () => ({ isFromSuspendedUser: true }));
const ApplicationWelcomeCallParser = leadsTo('MarketplaceStack', 'MarketplaceScreen', () => ({ openWelcomeCallModal: true }));
/**
 * Chooses between two screens by the fields, which `leadsTo` alone can't do. A `channelExternalId`
 * of 'c1' without a `userId` opens the conversation; if both are missing, empty or zero, the list
 * of the messenger opens instead. `conversation` and `messenger` are declared further down, which
 * works because this body runs only when a notification is parsed, after the module has loaded.
 */
const ChatParser: ParserKind = (fields) => {
  const { userId, channelExternalId } = fields;
  return userId || channelExternalId ? conversation(fields) : messenger(fields);
};
/**
 * Passes both keys on even if just one has a value; the other is then undefined.
 */
const conversation = leadsTo('LoggedStack', 'ConversationScreen', ({ userId, channelExternalId }) => ({ userId, channelExternalId }));
const messenger = leadsTo('MessagesStack', 'MessengerScreen');
const CleanerPaymentHistoryParser = leadsTo('MoreOptionsStack', 'PaymentsScreen', () => ({ tab: HISTORY_SCREEN }));
/**
 * This type spells the field `assignmentId`, while the project types use `assignment_id`. Fields
 * are `unknown`, so a wrong spelling compiles and simply yields undefined.
 */
const CleanerPaymentRequestDetailsParser = leadsTo('ProjectsStack', 'PaymentRequestDetailsScreen', ({ assignmentId }) => ({
  assignmentId,
}));
const CleanerScheduledPaymentParser = leadsTo('MoreOptionsStack', 'PaymentsScreen', () => ({ tab: SCHEDULE_SCREEN }));
const ContractorConnectedToNewCustomerParser = leadsTo('MoreOptionsStack', 'MyCustomersScreen');
/**
 * Fallback of `create`, for unknown types as well as for listed ones without `opens`. Only `link`
 * is passed on, and it is undefined if the notification has none.
 */
const GenericParser = leadsTo('LoggedStack', 'NotificationsScreen', ({ link }) => ({ link }));
/**
 * Gives no `projectId`, so `isSameProject` in the navigation compares such a screen with others by
 * `itemId`.
 */
const GhostProjectNotificationParser = leadsTo('ProjectsStack', 'ProjectDetailsScreen', ({ project_offer_id }) => ({
  itemId: project_offer_id,
  isGhostProject: true,
}));
const InstantBidFormParser = leadsTo('LoggedStack', 'ABTestInterceptorScreen', () => ({ abTest: ABTest.INSTANT_BIDS_V2, extraParams: {} }));
const InstantPayoutSettingsParser = leadsTo('MoreOptionsStack', 'PaymentsScreen', () => ({ shouldOpenInstantPayoutsEnabledModal: true }));
const IntegrationsScreenParser = leadsTo('MoreOptionsStack', 'IntegrationsScreen');
const IntercomMessageParser = leadsTo('HomeStack', 'SupportScreen');
const ManyProjectsChangedParser = leadsTo('ProjectsStack', 'CalendarScreen', ({ assignments }) => ({
  assignmentIds: assignments,
  tabToShow: 'ACCEPTED',
}));
const MarketplaceApplicationScreenParser = leadsTo('MarketplaceStack', 'MarketplaceApplicationListScreen');
const MarketplaceOfferDetailsScreenParser = leadsTo('LoggedStack', 'MarketplaceOfferDetailsScreen', ({ offer_id }) => ({
  requestId: offer_id,
  load: true,
}));
const MarketplaceOffersScreenParser = leadsTo('MarketplaceStack', 'MarketplaceScreen');
const MarketplaceProfileParser = leadsTo('MoreOptionsStack', 'MarketplaceProfileScreen');
/**
 * Without an `offer_id` the key `requestId` is left out altogether instead of being undefined: an
 * offer 77 gives `{ requestId: 77, refresh: true }`, none gives `{ refresh: true }`.
 */
const MarketplaceRequestsScreenNotificationParser = leadsTo('MarketplaceStack', 'MarketplaceScreen', ({ offer_id }) => ({
  ...(offer_id ? { requestId: offer_id } : {}),
  refresh: true,
}));
const MissingPhotoIDParser = leadsTo('MarketplaceStack', 'MarketplaceApplicationListScreen', () => ({ goToProfileStep: true }));
const PriceChangeRequestNotificationParser = leadsTo('MoreOptionsStack', 'MyCustomersScreen', ({ priceChangeRequestId, customerId }) => ({
  priceChangeRequestId,
  customerId,
}));
const StripeExpressMigrationParser = leadsTo('HomeStack', 'HomeScreen', () => ({ showBenefitsModal: true }));
const VideoBioStatusParser = leadsTo('MoreOptionsStack', 'MarketplaceProfileScreen');
/**
 * Passes two ids, because the navigation compares open projects by `projectId` if both screens
 * have one and by `itemId` otherwise. With `project` 5 and `assignment_id` 9, the screen gets
 * `projectId` 5 and `itemId` 9.
 */
const ViewAcceptedProjectsScreenNotificationParser = leadsTo(
  'ProjectsStack',
  'ProjectDetailsScreen',
  ({ project, assignment_id, shouldOpenKeyNestScreen }) => ({
    isAssignment: true,
    projectId: project,
    itemId: assignment_id,
    shouldOpenKeyNestScreen,
  }),
);
/**
 * A missing, empty or zero `threadId` becomes null, so the screen's parameters contain an explicit
 * null rather than undefined.
 */
const ViewMessengerContactsScreenNotificationParser = leadsTo('MessagesStack', 'MessengerScreen', ({ threadId }) => ({
  threadId: threadId || null,
}));
/**
 * Several types share this parser, so it passes the `notificationType` on for the screen to tell
 * them apart. `offers` and `projects` keep the form in which they arrive, and either may be
 * undefined.
 */
const ViewProjectsScreenNotificationParser = leadsTo('ProjectsStack', 'CalendarScreen', ({ offers, projects, notificationType }) => ({
  offerIds: offers,
  projectIds: projects,
  tabToShow: 'REQUESTS',
  notificationType,
  isFromParser: true,
}));

/** What a notification does. */
type Effects = {
  /** The screen that a tap opens. Default: the inbox. */
  opens?: ParserKind;
  /** What reloads when the message arrives: the listeners to an event, the open job, or the customers. */
  reloads?: ('ReloadList' | 'ProjectsChanged' | 'RefreshOffersAndBids' | 'RefreshHomeInfo' | 'job' | 'customers')[];
  /** Whether the cleaner's record has changed. */
  changesCleaner?: true;
  /** Whether the inbox doesn't list it, because the app shows it elsewhere. */
  isHidden?: true;
};

/**
 * Keys must match the server's type names exactly, including odd spellings; as they are plain
 * strings, the compiler doesn't notice a wrong one, and its notifications would just open the
 * inbox. The doubled backslashes in the last keys stand for single ones. The table reads the
 * parsers while the module loads, so each must be declared above it.
 */
const effects: Readonly<Record<string, Effects>> = {
  NewProjectsNotification: { opens: ViewProjectsScreenNotificationParser, reloads: ['ReloadList', 'RefreshHomeInfo', 'job'] },
  PendingProjectOffers: { opens: MarketplaceOffersScreenParser },
  ProjectsAvailableNotification: { opens: ViewProjectsScreenNotificationParser, reloads: ['RefreshHomeInfo', 'job'] },
  ManyProjectsChanged: { opens: ManyProjectsChangedParser, reloads: ['ProjectsChanged', 'RefreshHomeInfo', 'job'] },
  MarkProjectAsCompletedReminder: { opens: ViewAcceptedProjectsScreenNotificationParser, reloads: ['RefreshHomeInfo', 'job'] },
  UpcomingProject: { opens: ViewAcceptedProjectsScreenNotificationParser, reloads: ['RefreshHomeInfo', 'job'] },
  ProjectChanged: { opens: ViewAcceptedProjectsScreenNotificationParser, reloads: ['ProjectsChanged', 'RefreshHomeInfo', 'job'] },
  ReviewFirstMarketplaceProjectNotification: { opens: ViewAcceptedProjectsScreenNotificationParser, reloads: ['RefreshHomeInfo', 'job'] },
  UpcomingFirstMarketplaceProjectNotification: { opens: ViewAcceptedProjectsScreenNotificationParser, reloads: ['RefreshHomeInfo', 'job'] },
  MarketplaceNewCustomerAlert: { opens: MarketplaceRequestsScreenNotificationParser, reloads: ['RefreshOffersAndBids'] },
  PendingNewCustomerRequestReminder: { opens: MarketplaceRequestsScreenNotificationParser, reloads: ['RefreshOffersAndBids'] },
  NewCustomerConnection: { opens: ViewMessengerContactsScreenNotificationParser },
  // New prices also apply to future projects.
  PriceChangedPushNotification: { opens: ViewMessengerContactsScreenNotificationParser, reloads: ['ProjectsChanged', 'job', 'customers'] },
  NewCustomerConnectionByInvite: { opens: ViewMessengerContactsScreenNotificationParser },
  FirstMarketplaceProjectStartsSoonNotification: { opens: ChatParser },
  UnreadMessagesPushNotification: { opens: ChatParser, isHidden: true },
  UnreadMessagesEmail: { opens: ChatParser, isHidden: true },
  // The server spells it like this.
  ItercomMessageNotification: { opens: IntercomMessageParser, isHidden: true },
  PriceChangeRequestRejected: { opens: PriceChangeRequestNotificationParser, reloads: ['customers'] },
  PriceChangeRequestAccepted: { opens: PriceChangeRequestNotificationParser, reloads: ['ProjectsChanged', 'job', 'customers'] },
  MarketplaceOffersScreenNotification: { opens: MarketplaceOffersScreenParser, reloads: ['RefreshOffersAndBids'] },
  MarketplaceOfferReceived: { opens: MarketplaceOfferDetailsScreenParser, reloads: ['RefreshOffersAndBids'] },
  ContractorIntegration: { opens: IntegrationsScreenParser },
  GhostProject: { opens: GhostProjectNotificationParser, reloads: ['RefreshHomeInfo', 'job'] },
  TippingCleaners: { opens: CleanerPaymentHistoryParser, reloads: ['RefreshHomeInfo'] },
  StripeExpressMigrationRoundOne: { opens: StripeExpressMigrationParser },
  StripeExpressMigrationRoundTwo: { opens: StripeExpressMigrationParser },
  StripeExpressMigrationRoundThree: { opens: StripeExpressMigrationParser },
  VideoBioStatusNotification: { opens: VideoBioStatusParser },
  CleanerPaymentReceived: { opens: CleanerPaymentHistoryParser, reloads: ['RefreshHomeInfo'] },
  CleanerInstantPayoutReceived: { opens: CleanerPaymentHistoryParser, reloads: ['RefreshHomeInfo'] },
  CleanerPaymentReverted: { opens: CleanerPaymentHistoryParser, reloads: ['RefreshHomeInfo'] },
  NewPayoutNotification: { opens: CleanerScheduledPaymentParser, reloads: ['RefreshHomeInfo'] },
  CleaningBonusReceived: { opens: CleanerPaymentHistoryParser, reloads: ['RefreshHomeInfo'] },
  CleaningBonusReceivedNoStripe: { opens: CleanerPaymentHistoryParser, reloads: ['RefreshHomeInfo'] },
  InstantBidForm: { opens: InstantBidFormParser },
  MarketplaceProfile: { opens: MarketplaceProfileParser },
  AccountSuspended: { opens: AccountSuspendedParser, changesCleaner: true },
  BidDetails: { opens: MarketplaceOfferDetailsScreenParser, reloads: ['RefreshOffersAndBids'] },
  CongratulateTopTierCleanerNotification: { opens: MarketplaceOffersScreenParser },
  ContractorConnectedToNewCustomer: { opens: ContractorConnectedToNewCustomerParser },
  LoseBidNotification: { opens: MarketplaceOfferDetailsScreenParser, reloads: ['RefreshOffersAndBids'] },
  BidExpiredNotification: { opens: MarketplaceOfferDetailsScreenParser, reloads: ['RefreshOffersAndBids'] },
  MandatoryRequirementsRemainingNotification: { opens: MarketplaceOffersScreenParser },
  MandatoryPhotoIdNotification: { opens: MissingPhotoIDParser },
  MandatoryWelcomeCallNotification: { opens: ApplicationWelcomeCallParser },
  MissedWelcomeCallNotification: { opens: MarketplaceOffersScreenParser },
  SendApplicationRevisionCorrectionNotification: { opens: MarketplaceApplicationScreenParser },
  ReminderMarketplaceApplicationNotification: { opens: MarketplaceApplicationScreenParser },
  PendingReferenceReminderNotification: { opens: MarketplaceApplicationScreenParser },
  OldMarketplaceOffersNotification: { opens: MarketplaceApplicationScreenParser },
  ReferenceReceivedNotification: { opens: MarketplaceApplicationScreenParser },
  CleanerInstantPayoutEnabled: { opens: InstantPayoutSettingsParser, reloads: ['RefreshHomeInfo'] },
  CleanerReimbursementAccepted: { opens: CleanerPaymentRequestDetailsParser, reloads: ['RefreshHomeInfo', 'job'] },
  CleanerReimbursementRejected: { opens: CleanerPaymentRequestDetailsParser, reloads: ['RefreshHomeInfo', 'job'] },
  ProjectCancelled: { reloads: ['ReloadList', 'job'] },
  EmailConfirmedPushNotification: { changesCleaner: true, isHidden: true },
  // The server cancels the customer's projects, too.
  'App\\Notifications\\ContractorRemovedFromCustomer': { reloads: ['ReloadList', 'job'], isHidden: true },
  'App\\Notifications\\UnreadMessagesEmail': { isHidden: true },
};

/**
 * `Object.hasOwn` keeps names such as 'constructor' from finding members that every object
 * inherits, which would return a function in place of effects. Unknown types give an empty object,
 * so callers can read any effect without a check: the notification is listed, reloads nothing and
 * opens the inbox.
 */
export const effectsOf = (type: string): Effects => (Object.hasOwn(effects, type) && effects[type]) || {};

type Parsable = { id?: unknown; created_at?: unknown; read_at?: unknown; data: NotificationFields | null };

export const NotificationParserFactory = {
  // Leaves out types without `opens`, such as `ProjectCancelled`, so a type that is absent here
  // may still be known to `effectsOf`. Each call builds a new object, and changing it doesn't
  // affect the table.
  getNotificationParserList: (): Record<string, ParserKind> =>
    Object.fromEntries(Object.entries(effects).flatMap(([type, { opens }]) => (opens ? [[type, opens]] : []))),

  /** Returns the parser for a notification. Older notifications have their fields under `raw`. */
  create({ id, created_at, read_at, ...notification }: Parsable): NotificationParser {
    // With null `data` the type ends up as an empty string, which the table doesn't contain, so
    // the inbox opens.
    const data = notification.data ?? {};
    const raw = isFields(data.raw) ? data.raw : undefined;
    // A type in `data` itself wins over one under `raw`: `BidDetails` beside a raw `GhostProject`
    // opens the offer. Otherwise `raw` replaces `data` as a whole; the two are never merged, so
    // fields next to `raw` don't reach the parser.
    const source = data.notificationType ? data : (raw ?? data);
    const type = String(source.notificationType ?? '');
    // The spread comes first, so that these three values override fields of the same name in the
    // source. If there is a `raw` record, the id comes from `data` and `wasRead` is false whatever
    // `read_at` says.
    const fields = { ...source, id: raw ? data.id : id, created_at, wasRead: !raw && Boolean(read_at) };
    // The parser keeps these fields and works out the parameters anew on each call of
    // `getArguments`.
    return (effectsOf(type).opens ?? GenericParser)(fields);
  },
};

/** Returns a field of a notification. Older ones have it under `raw`. */
export const fieldOf = (data: NotificationFields | null, name: string) =>
  data?.[name] || (isFields(data?.raw) ? data.raw[name] : undefined);

/**
 * Null needs its own check, because `typeof null` is 'object' too. Arrays pass: an empty `[]`
 * counts as a record in which every field is undefined.
 */
export const isFields = (value: unknown): value is NotificationFields => typeof value === 'object' && value !== null;
