/*
 * Follows links through handleDeepLink and followLaunchLink with a fake navigator, and reads the
 * destination from the action it dispatches. The navigator ref and its ready flag are set once for
 * all tests. The tests also share the module state of deepLinks, and the last one leaves the
 * sign-up as the current screen, so a logged-out case added after it would start there.
 */
import { isReadyRef, navigationRef, setCurrentNavigationState } from '../utils/navigation';
import { followLaunchLink, handleDeepLink } from './deepLinks';

// Jest moves this above the imports, so followLaunchLink gets this link instead of one from the
// device.
jest.mock('../platform/links', () => ({ links: { launchLink: async () => 'zelmo-cleaner://mycustomers', forgetLaunchLink: jest.fn() } }));

const dispatch = jest.fn();
isReadyRef.current = true;
navigationRef.current = { dispatch, getRootState: () => undefined } as unknown as typeof navigationRef.current;

/** Returns what the link opened: the route and its parameters, or a tab's stack, its screen and the screen's parameters. */
function opened(url: string, isLoggedIn: boolean, isLaunchLink = false) {
  dispatch.mockClear();
  handleDeepLink(url, isLoggedIn, isLaunchLink);
  // Without a dispatch there is no payload, and the result is [undefined, undefined].
  const { name, params } = dispatch.mock.calls[0]?.[0].payload ?? {};
  return params?.screen ? [name, params.screen, params.params] : [name, params];
}

const deeplink = { deeplink: true };
const fromDeepLink = { fromDeepLink: true };

// The encoded ../accept-project/7 isn't all digits, so projectId is dropped and the screen opens
// with its flag alone. Paths match exactly, so Home and home/ open nothing, and constructor isn't
// an own key of the targets.
test.each([
  ['home?x=1', ['HomeStack', 'HomeScreen', { x: '1', ...deeplink }]],
  ['projects', ['ProjectsStack', 'CalendarScreen', fromDeepLink]],
  ['projectdetails?projectId=5', ['ProjectsStack', 'ProjectDetailsScreen', { projectId: '5', ...fromDeepLink }]],
  ['projectdetails?projectId=..%2Faccept-project%2F7', ['ProjectsStack', 'ProjectDetailsScreen', fromDeepLink]],
  ['messages?idToOpen=9', ['MessagesStack', 'MessengerScreen', { idToOpen: '9' }]],
  ['marketplace', ['MarketplaceStack', 'MarketplaceScreen', deeplink]],
  ['reviewapplication', ['MarketplaceStack', 'MarketplaceApplicationListScreen', deeplink]],
  ['welcomecallfeedback', ['MarketplaceStack', 'WelcomeCallFeedbackScreen', deeplink]],
  ['options', ['MoreOptionsStack', 'MoreOptionsScreen', deeplink]],
  ['mycustomers', ['MoreOptionsStack', 'MyCustomersScreen', deeplink]],
  ['myreviews', ['MoreOptionsStack', 'ReviewsScreen', deeplink]],
  ['reviewspecific', ['MoreOptionsStack', 'ReplyToReviewsScreen', deeplink]],
  ['instant_payouts', ['MoreOptionsStack', 'InstantPayoutsSettingsScreen', deeplink]],
  ['recoverpassword?token=1', ['HomeStack', 'HomeScreen', undefined]],
  ['signup', ['HomeStack', 'HomeScreen', undefined]],
  ['Home', [undefined, undefined]],
  ['home/', [undefined, undefined]],
  ['constructor', [undefined, undefined]],
])('handles %s when logged in', (link, target) => {
  // The host in the app's scheme and the path of a web address must give the same target.
  expect(opened(`zelmo-cleaner://${link}`, true)).toEqual(target);
  expect(opened(`https://app.example.com/${link}`, true)).toEqual(target);
});

// A link to a screen of the logged-in app opens the log-in, but as the launch link it opens
// nothing and waits.
test.each([
  ['signup?inviteCode=123456', false, ['LoginScreen', { inviteCode: '123456', initialState: 'INVITATION_CODE', ...deeplink }]],
  ['signup', true, ['LoginScreen', deeplink]],
  ['recoverpassword?token=abc', true, ['RecoverPasswordScreen', { token: 'abc', ...deeplink }]],
  ['mycustomers', false, ['LoginScreen', undefined]],
  ['mycustomers', true, [undefined, undefined]],
])('handles %s when logged out (launch link: %s)', (link, isLaunchLink, target) => {
  expect(opened(`zelmo-cleaner://${link}`, false, isLaunchLink)).toEqual(target);
});

test('handles the link that launched the app only once, after the log-in', async () => {
  dispatch.mockClear();
  await followLaunchLink(false);
  expect(dispatch).toHaveBeenCalledTimes(0);
  await followLaunchLink(true);
  await followLaunchLink(true);
  expect(dispatch).toHaveBeenCalledTimes(1);
});

// The first link is remembered with 123456. The same code, or none, leaves the sign-up open;
// 654321 differs, so the log-in opens with it.
test('keeps an open sign-up unless the link has another invitation code', () => {
  const [first, other] = ['zelmo-cleaner://signup?inviteCode=123456', 'zelmo-cleaner://signup?inviteCode=654321'];
  opened(first, false);
  setCurrentNavigationState({ routes: [{ name: 'SignUpScreen' }] });
  for (const link of [first, 'zelmo-cleaner://signup', 'zelmo-cleaner://mycustomers'])
    expect(opened(link, false)).toEqual([undefined, undefined]);
  expect(opened(other, false)).toEqual(['LoginScreen', expect.objectContaining({ inviteCode: '654321' })]);
});
