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
const ChatParser: ParserKind = (fields) => {
  const { userId, channelExternalId } = fields;
  return userId || channelExternalId ? conversation(fields) : messenger(fields);
};
const conversation = leadsTo('LoggedStack', 'ConversationScreen', ({ userId, channelExternalId }) => ({ userId, channelExternalId }));
const messenger = leadsTo('MessagesStack', 'MessengerScreen');
const CleanerPaymentHistoryParser = leadsTo('MoreOptionsStack', 'PaymentsScreen', () => ({ tab: HISTORY_SCREEN }));
const CleanerPaymentRequestDetailsParser = leadsTo('ProjectsStack', 'PaymentRequestDetailsScreen', ({ assignmentId }) => ({
  assignmentId,
}));
const CleanerScheduledPaymentParser = leadsTo('MoreOptionsStack', 'PaymentsScreen', () => ({ tab: SCHEDULE_SCREEN }));
const ContractorConnectedToNewCustomerParser = leadsTo('MoreOptionsStack', 'MyCustomersScreen');
const GenericParser = leadsTo('LoggedStack', 'NotificationsScreen', ({ link }) => ({ link }));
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
const ViewMessengerContactsScreenNotificationParser = leadsTo('MessagesStack', 'MessengerScreen', ({ threadId }) => ({
  threadId: threadId || null,
}));
const ViewProjectsScreenNotificationParser = leadsTo('ProjectsStack', 'CalendarScreen', ({ offers, projects, notificationType }) => ({
  offerIds: offers,
  projectIds: projects,
  tabToShow: 'REQUESTS',
  notificationType,
  isFromParser: true,
}));

const parsers: Readonly<Record<string, ParserKind>> = {
  NewProjectsNotification: ViewProjectsScreenNotificationParser,
  PendingProjectOffers: MarketplaceOffersScreenParser,
  ProjectsAvailableNotification: ViewProjectsScreenNotificationParser,
  ManyProjectsChanged: ManyProjectsChangedParser,
  MarkProjectAsCompletedReminder: ViewAcceptedProjectsScreenNotificationParser,
  UpcomingProject: ViewAcceptedProjectsScreenNotificationParser,
  ProjectChanged: ViewAcceptedProjectsScreenNotificationParser,
  ReviewFirstMarketplaceProjectNotification: ViewAcceptedProjectsScreenNotificationParser,
  UpcomingFirstMarketplaceProjectNotification: ViewAcceptedProjectsScreenNotificationParser,
  MarketplaceNewCustomerAlert: MarketplaceRequestsScreenNotificationParser,
  PendingNewCustomerRequestReminder: MarketplaceRequestsScreenNotificationParser,
  NewCustomerConnection: ViewMessengerContactsScreenNotificationParser,
  PriceChangedPushNotification: ViewMessengerContactsScreenNotificationParser,
  NewCustomerConnectionByInvite: ViewMessengerContactsScreenNotificationParser,
  FirstMarketplaceProjectStartsSoonNotification: ChatParser,
  UnreadMessagesPushNotification: ChatParser,
  UnreadMessagesEmail: ChatParser,
  // The server spells it like this.
  ItercomMessageNotification: IntercomMessageParser,
  PriceChangeRequestRejected: PriceChangeRequestNotificationParser,
  PriceChangeRequestAccepted: PriceChangeRequestNotificationParser,
  MarketplaceOffersScreenNotification: MarketplaceOffersScreenParser,
  MarketplaceOfferReceived: MarketplaceOfferDetailsScreenParser,
  ContractorIntegration: IntegrationsScreenParser,
  GhostProject: GhostProjectNotificationParser,
  TippingCleaners: CleanerPaymentHistoryParser,
  StripeExpressMigrationRoundOne: StripeExpressMigrationParser,
  StripeExpressMigrationRoundTwo: StripeExpressMigrationParser,
  StripeExpressMigrationRoundThree: StripeExpressMigrationParser,
  VideoBioStatusNotification: VideoBioStatusParser,
  CleanerPaymentReceived: CleanerPaymentHistoryParser,
  CleanerInstantPayoutReceived: CleanerPaymentHistoryParser,
  CleanerPaymentReverted: CleanerPaymentHistoryParser,
  NewPayoutNotification: CleanerScheduledPaymentParser,
  CleaningBonusReceived: CleanerPaymentHistoryParser,
  CleaningBonusReceivedNoStripe: CleanerPaymentHistoryParser,
  InstantBidForm: InstantBidFormParser,
  MarketplaceProfile: MarketplaceProfileParser,
  AccountSuspended: AccountSuspendedParser,
  BidDetails: MarketplaceOfferDetailsScreenParser,
  CongratulateTopTierCleanerNotification: MarketplaceOffersScreenParser,
  ContractorConnectedToNewCustomer: ContractorConnectedToNewCustomerParser,
  LoseBidNotification: MarketplaceOfferDetailsScreenParser,
  BidExpiredNotification: MarketplaceOfferDetailsScreenParser,
  MandatoryRequirementsRemainingNotification: MarketplaceOffersScreenParser,
  MandatoryPhotoIdNotification: MissingPhotoIDParser,
  MandatoryWelcomeCallNotification: ApplicationWelcomeCallParser,
  MissedWelcomeCallNotification: MarketplaceOffersScreenParser,
  SendApplicationRevisionCorrectionNotification: MarketplaceApplicationScreenParser,
  ReminderMarketplaceApplicationNotification: MarketplaceApplicationScreenParser,
  PendingReferenceReminderNotification: MarketplaceApplicationScreenParser,
  OldMarketplaceOffersNotification: MarketplaceApplicationScreenParser,
  ReferenceReceivedNotification: MarketplaceApplicationScreenParser,
  CleanerInstantPayoutEnabled: InstantPayoutSettingsParser,
  CleanerReimbursementAccepted: CleanerPaymentRequestDetailsParser,
  CleanerReimbursementRejected: CleanerPaymentRequestDetailsParser,
};

type Parsable = { id?: unknown; created_at?: unknown; read_at?: unknown; data: NotificationFields | null };

export const NotificationParserFactory = {
  getNotificationParserList: () => parsers,

  /** Returns the parser for a notification. Older notifications have their fields under `raw`. */
  create({ id, created_at, read_at, ...notification }: Parsable): NotificationParser {
    const data = notification.data ?? {};
    const raw = isFields(data.raw) ? data.raw : undefined;
    const source = data.notificationType ? data : (raw ?? data);
    const type = String(source.notificationType ?? '');
    const fields = { ...source, id: raw ? data.id : id, created_at, wasRead: !raw && Boolean(read_at) };
    return (Object.hasOwn(parsers, type) ? (parsers[type] ?? GenericParser) : GenericParser)(fields);
  },
};

/** Returns a field of a notification. Older ones have it under `raw`. */
export const fieldOf = (data: NotificationFields | null, name: string) =>
  data?.[name] || (isFields(data?.raw) ? data.raw[name] : undefined);

export const isFields = (value: unknown): value is NotificationFields => typeof value === 'object' && value !== null;
