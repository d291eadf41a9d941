import { launchLink } from '../utils/launchLink';
import { followDeviceLocale } from '../utils/locale';
import { currentScreen, navigate, navigationRef, type RouteName, type ScreenParams, type StackName } from '../utils/navigation';

type Target = { stack: StackName | 'LoginStack'; screen: RouteName; flags: ScreenParams };

const deeplink = { deeplink: true };
const fromDeepLink = { fromDeepLink: true };

/** By the path of the link. */
const targets: Readonly<Record<string, Target>> = {
  home: { stack: 'HomeStack', screen: 'HomeScreen', flags: deeplink },
  projects: { stack: 'ProjectsStack', screen: 'CalendarScreen', flags: fromDeepLink },
  projectdetails: { stack: 'ProjectsStack', screen: 'ProjectDetailsScreen', flags: fromDeepLink },
  messages: { stack: 'MessagesStack', screen: 'MessengerScreen', flags: {} },
  marketplace: { stack: 'MarketplaceStack', screen: 'MarketplaceScreen', flags: deeplink },
  reviewapplication: { stack: 'MarketplaceStack', screen: 'MarketplaceApplicationListScreen', flags: deeplink },
  welcomecallfeedback: { stack: 'MarketplaceStack', screen: 'WelcomeCallFeedbackScreen', flags: deeplink },
  options: { stack: 'MoreOptionsStack', screen: 'MoreOptionsScreen', flags: deeplink },
  mycustomers: { stack: 'MoreOptionsStack', screen: 'MyCustomersScreen', flags: deeplink },
  myreviews: { stack: 'MoreOptionsStack', screen: 'ReviewsScreen', flags: deeplink },
  reviewspecific: { stack: 'MoreOptionsStack', screen: 'ReplyToReviewsScreen', flags: deeplink },
  instant_payouts: { stack: 'MoreOptionsStack', screen: 'InstantPayoutsSettingsScreen', flags: deeplink },
  recoverpassword: { stack: 'LoginStack', screen: 'RecoverPasswordScreen', flags: deeplink },
  signup: { stack: 'LoginStack', screen: 'LoginScreen', flags: deeplink },
};

/** Ids from a link become part of the paths of authenticated requests, so only digits are accepted. */
const ids = ['projectId', 'itemId', 'reviewId', 'idToOpen'];

/** Invitation code of the last link that had one. */
let lastInvitation: string | undefined;

/** Keeps a half-filled sign-up open, unless the link has a new invitation code. */
const staysAtSignUp = (inviteCode?: string) => currentScreen === 'SignUpScreen' && (!inviteCode || inviteCode === lastInvitation);

/** Opens the screen for a link, or the log-in if the cleaner isn't logged in. Returns whether the link was handled. */
export function handleDeepLink(url: string | null | undefined, isLoggedIn = false, isLaunchLink = false): boolean {
  const { path, query } = parseLink(url ?? '');
  const target = Object.hasOwn(targets, path) ? targets[path] : undefined;
  if (!target) return false;
  const { stack, screen, flags } = target;
  if (!isLoggedIn && screen !== 'RecoverPasswordScreen' && staysAtSignUp(query.inviteCode)) return true;

  if (stack !== 'LoginStack') {
    if (isLoggedIn) navigate({ stack, screen }, { ...query, ...flags });
    else if (isLaunchLink) return false;
    else navigate('LoginScreen');
  } else if (isLoggedIn) {
    navigate({ stack: 'HomeStack', screen: 'HomeScreen' });
  } else {
    lastInvitation = query.inviteCode ?? lastInvitation;
    followDeviceLocale();
    navigate(screen, { ...query, ...(query.inviteCode && { initialState: 'INVITATION_CODE' }), ...flags });
  }
  return true;
}

/** Handles a link that arrives while the app runs. During a log-in, the link waits for the result. */
export function followLink(url: string, isLoggedIn: boolean): void {
  if (navigationRef.current?.getCurrentRoute()?.name === 'AuthLoader') launchLink.replace(url);
  else handleDeepLink(url, isLoggedIn);
}

/** Handles the link that launched the app, once. A link to a screen of the logged-in app waits for the log-in. */
export async function followLaunchLink(isLoggedIn: boolean): Promise<void> {
  if (handleDeepLink(await launchLink.read(), isLoggedIn, true)) launchLink.use();
}

/** Returns a link's path, without the leading slash, and its query. For Android, "home" in "scheme://home" is the host, not the path. */
export function parseLink(url: string): { path: string; query: Record<string, string> } {
  const [address = '', search = ''] = url.split('#')[0]?.split(/\?(.*)/s) ?? [];
  const isWeb = /^https?:/i.test(address);
  const [, hostAndPath = ''] = address.split(/:\/\/\/?(.*)/s);
  const path = (isWeb ? hostAndPath.replace(/^[^/]*\/?/, '') : hostAndPath).replace(/^\//, '');
  const query = Object.fromEntries(new URLSearchParams(search));
  for (const id of ids) if (query[id] && !/^\d+$/.test(query[id])) delete query[id];
  return { path, query };
}
