/*
 * Checks, through the factory, which stack, screen and parameters a notification's fields lead to,
 * including the cases that fall back to the inbox.
 */
import { NotificationParserFactory } from './parsers';

/**
 * Flattens the parser's answers into the `[stack, screen, parameters]` shape of the expected rows.
 */
const opened = (data: Record<string, unknown>) => {
  const parser = NotificationParserFactory.create({ id: 1, data });
  return [parser.getRoute().stack, parser.getRoute().screen, parser.getArguments()];
};

// The `constructor` row guards against inherited property names passing for known types.
test.each([
  [{ notificationType: 'BidDetails', offer_id: 77 }, ['LoggedStack', 'MarketplaceOfferDetailsScreen', { requestId: 77, load: true }]],
  [
    { raw: { notificationType: 'UpcomingProject', project: 5, assignment_id: 9 } },
    ['ProjectsStack', 'ProjectDetailsScreen', { isAssignment: true, projectId: 5, itemId: 9 }],
  ],
  [
    { notificationType: 'BidDetails', offer_id: 1, raw: { notificationType: 'GhostProject' } },
    ['LoggedStack', 'MarketplaceOfferDetailsScreen', { requestId: 1, load: true }],
  ],
  [
    { notificationType: 'ProjectCancelled', link: 'https://zelmo.example' },
    ['LoggedStack', 'NotificationsScreen', { link: 'https://zelmo.example' }],
  ],
  [{ notificationType: 'constructor' }, ['LoggedStack', 'NotificationsScreen', {}]],
  [
    { notificationType: 'UnreadMessagesPushNotification', channelExternalId: 'c1' },
    ['LoggedStack', 'ConversationScreen', { channelExternalId: 'c1' }],
  ],
  [{ notificationType: 'UnreadMessagesPushNotification' }, ['MessagesStack', 'MessengerScreen', {}]],
  [{ notificationType: 'MarketplaceNewCustomerAlert' }, ['MarketplaceStack', 'MarketplaceScreen', { refresh: true }]],
  [{ notificationType: 'NewCustomerConnection' }, ['MessagesStack', 'MessengerScreen', { threadId: null }]],
])('%j opens its screen', (data, route) => {
  // `toEqual` ignores keys whose value is undefined, so rows leave out absent fields, such as
  // `userId` beside 'c1'. Null must still match, as in `threadId: null`.
  expect(opened(data)).toEqual(route);
});
