import { HOUR, utcText } from '../../times';
import type { World } from '../../world';
import { DEMO_CLEANER } from '../accounts';
import type { Notification, Told } from './index';

/** Fills the demo cleaner's inbox with notifications of every type, about existing records. */
export function addPastNotifications(world: World) {
  world.notifications = everythingTold(world).map((data, i) => told(i, data));
}

/** Returns many notifications for performance tests: `sandbox.world.notifications = manyNotifications(1_000)`. */
export const manyNotifications = (count: number): Notification[] =>
  Array.from({ length: count }, (_, i) =>
    told(i, {
      notificationType: 'TippingCleaners',
      css_class: 'fas fa-dollar-sign',
      body: `<b>Noah Fischer</b> has sent you tip ${i + 1}.`,
    }),
  );

/** The first three notifications and every fifth one are unread. The higher the position, the older the notification. */
function told(position: number, data: Told): Notification {
  const time = utcText(Date.now() - (0.2 + position * 3 + position ** 2 / 4) * HOUR);
  return {
    id: `notification-past-${position + 1}`,
    cleanerId: DEMO_CLEANER,
    data,
    read_at: position < 3 || position % 5 === 0 ? null : time,
    created_at: time,
    utc_created_at: time,
  };
}

function everythingTold({ projects, offers, conversations }: World): Told[] {
  const own = projects.filter(({ cleanerId, deletedAt, teammate }) => cleanerId === DEMO_CLEANER && !deletedAt && !teammate);
  const offered = own.filter(({ assignmentId, start }) => !assignmentId && Date.parse(start) > Date.now());
  const withdrawn = projects.find(({ deletedAt, assignmentId }) => deletedAt && !assignmentId);
  const [next, later] = own.filter(({ assignmentId, start }) => assignmentId && Date.parse(start) > Date.now());
  const request = (label: string) => ({
    assignmentId: own.find(({ paymentRequests }) => paymentRequests.some(({ status }) => status?.label === label))?.assignmentId,
  });
  const job = { project: next?.id, assignment_id: next?.assignmentId };
  const requests = { offers: offered.slice(0, 2).map(({ offerId }) => offerId), projects: offered.slice(0, 2).map(({ id }) => id) };
  const offer = (outcome: string | null, hasBid = true) => ({
    offer_id: offers.find((one) => one.cleanerId === DEMO_CLEANER && one.outcome === outcome && Boolean(one.bid) === hasBid)?.id,
  });
  const [chat] = conversations;
  const conversation = { channelExternalId: chat?.id, userId: chat?.members.find((id) => id !== DEMO_CLEANER + 1000) };

  const about = (css_class: string, notificationType: string, body: string, more = {}): Told => ({
    notificationType,
    css_class,
    body,
    ...more,
  });
  const star = 'fas fa-star';
  const calendar = 'fas fa-calendar-day';
  const warning = 'fas fa-exclamation-triangle';
  const people = 'fas fa-users';
  const money = 'fas fa-dollar-sign';
  const info = 'far fa-info-circle';
  return [
    about(calendar, 'NewProjectsNotification', '<b>Olivia Bennett</b> has new projects for you.', requests),
    about(money, 'TippingCleaners', '<b>Noah Fischer</b> has sent you a tip. Thank you for your work!'),
    about(star, 'News', 'New in Zelmo: see what your customers read about you.', { link: '/news' }),
    { css_class: info, body: 'Keep your calendar up to date, so that customers find you.' },
    about('fas fa-alarm-clock', 'UpcomingProject', 'Your project <b>starts soon</b>.', job),
    about('fas fa-pencil', 'ProjectChanged', '<b>Olivia Bennett</b> has changed a project. Please read her new notes.', job),
    about('fas fa-times-circle circle gray', 'ProjectCancelled', 'A project was canceled.'),
    about(people, 'MarketplaceOfferReceived', 'There is a <b>new customer</b> in your area.', offer(null, false)),
    about('fas fa-handshake', 'BidDetails', 'Your bid was accepted. Congratulations!', offer('accepted')),
    about(info, 'LoseBidNotification', 'Another cleaner was chosen. See how to win the next time.', offer('lost')),
    about('fas fa-clock circle', 'BidExpiredNotification', 'Your bid has expired without an answer.', offer(null)),
    about('fas fa-badge-dollar', 'CleanerPaymentReceived', '<b>Olivia Bennett</b> has paid you.'),
    about(money, 'NewPayoutNotification', 'A payout is on its way to your bank.'),
    about('fas fa-credit-card', 'CleanerPaymentReverted', 'A payment was reverted. We are asking the customer to pay again.'),
    about('fas fa-check', 'CleanerReimbursementAccepted', 'Your reimbursement request was accepted.', request('accepted')),
    about(warning, 'CleanerReimbursementRejected', 'Your reimbursement request was rejected.', request('rejected')),
    about('fas fa-alarm-plus', 'MarkProjectAsCompletedReminder', 'Have you finished? Mark your project as completed to get paid.', job),
    about(calendar, 'ProjectsAvailableNotification', 'There are projects that you can take.', requests),
    about('fas fa-pencil', 'ManyProjectsChanged', 'Several of your projects have changed.', {
      assignments: [next?.assignmentId, later?.assignmentId],
    }),
    about(calendar, 'GhostProject', 'A project was taken back before you had answered.', { project_offer_id: withdrawn?.offerId }),
    about('fas fa-comments-alt', 'UnreadMessagesPushNotification', 'You have unread messages.', conversation),
    about('fas fa-comments-alt', 'UnreadMessagesEmail', 'You have unread messages from a customer.', conversation),
    about('fas fa-comments-alt', 'ItercomMessageNotification', 'Our support team has answered you.'),
    about(
      people,
      'FirstMarketplaceProjectStartsSoonNotification',
      'Your first project for a new customer starts soon. Say hello!',
      conversation,
    ),
    about('fas fa-user-friends', 'NewCustomerConnection', 'You have a new customer: <b>Amelia Clark</b>.'),
    about('fas fa-user-friends', 'NewCustomerConnectionByInvite', '<b>Yuki Tanaka</b> has accepted your invitation.'),
    about('fas fa-user-friends', 'ContractorConnectedToNewCustomer', 'You now work for <b>Amelia Clark</b>.'),
    about(money, 'PriceChangedPushNotification', 'The price of a project has changed.'),
    about(money, 'PriceChangeRequestAccepted', '<b>Olivia Bennett</b> pays your new price.', { customerId: 301 }),
    about(money, 'PriceChangeRequestRejected', '<b>Noah Fischer</b> keeps the price as it is.', { customerId: 302 }),
    about(star, 'ReviewFirstMarketplaceProjectNotification', 'How was your first project for a new customer?', job),
    about(
      'fas fa-alarm-clock',
      'UpcomingFirstMarketplaceProjectNotification',
      'Get ready for your first project with a new customer.',
      job,
    ),
    about(people, 'MarketplaceNewCustomerAlert', 'A customer near you looks for a cleaner.', offer(null, false)),
    about('fas fa-clock circle', 'PendingNewCustomerRequestReminder', 'A customer still waits for your bid.', offer(null, false)),
    about('fas fa-clock circle', 'PendingProjectOffers', 'You have offers to answer.'),
    about(people, 'MarketplaceOffersScreenNotification', 'See the newest offers in your area.'),
    about('fas fa-award', 'CongratulateTopTierCleanerNotification', 'You are one of our <b>top cleaners</b>!'),
    about('fas fa-siren-on', 'InstantBidForm', 'Let us bid for you: set up your <b>Instant Bids</b>.'),
    about(info, 'MarketplaceProfile', 'A complete profile wins more customers.'),
    about(star, 'VideoBioStatusNotification', 'Your video bio was reviewed.'),
    about(info, 'ContractorIntegration', 'Your integrations were updated.'),
    about(info, 'StripeExpressMigrationRoundOne', 'Payouts become easier. Update your account.'),
    about(info, 'StripeExpressMigrationRoundTwo', 'Please update your payout account this week.'),
    about(warning, 'StripeExpressMigrationRoundThree', 'Please update your payout account <b>today</b>.'),
    about('fas fa-badge-dollar', 'CleanerInstantPayoutReceived', 'Your instant payout has arrived.'),
    about('fas fa-badge-dollar', 'CleanerInstantPayoutEnabled', 'You can now get your money <b>at once</b>.'),
    about(money, 'CleaningBonusReceived', 'You got a bonus for a cleaning.'),
    about(money, 'CleaningBonusReceivedNoStripe', 'A bonus waits for you. Set up your payout account to get it.'),
    about('fas fa-user-slash', 'AccountSuspended', 'Your Marketplace account was paused. Talk to us.'),
    about('fa fa-exclamation-triangle', 'MandatoryRequirementsRemainingNotification', 'Something is still missing before you can bid.'),
    about('fa fa-file-text-o', 'MandatoryPhotoIdNotification', 'Please upload your photo ID.'),
    about(info, 'MandatoryWelcomeCallNotification', 'Choose a time for your welcome call.'),
    about(warning, 'MissedWelcomeCallNotification', 'You have missed your welcome call. Choose another time.'),
    about('fas fa-pencil', 'SendApplicationRevisionCorrectionNotification', 'Please change something in your Marketplace application.'),
    about('fas fa-clock circle', 'ReminderMarketplaceApplicationNotification', 'Finish your Marketplace application.'),
    about('fas fa-clock circle', 'PendingReferenceReminderNotification', 'One of your references has not answered yet.'),
    about('fas fa-check', 'ReferenceReceivedNotification', 'One of your references has answered.'),
    about(people, 'OldMarketplaceOffersNotification', 'There were offers for you last week. Join the Marketplace!'),
    about(info, 'Tip', 'Read how to <a href="https://example.com/photos">take better photos</a> of your work.', {
      link: 'https://example.com/photos',
    }),
  ];
}
