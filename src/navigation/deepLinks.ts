import { launchLink } from '../utils/launchLink';
import { currentScreen, navigate, navigationRef, type RouteName, type ScreenParams, type StackName } from '../utils/navigation';

type Target = { stack: StackName | 'LoginStack'; screen: RouteName; flags: ScreenParams };

const deeplink = { deeplink: true };
const fromDeepLink = { fromDeepLink: true };

/** The places that a link can name. */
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

/** Ids of a link go into the paths of signed-in requests: one that isn't made of digits is dropped. */
const ids = ['projectId', 'itemId', 'reviewId', 'idToOpen'];

/** The invitation whose link was followed last. */
let lastInvitation: string | undefined;

/** The sign-up may be half-filled: only another invitation leads away from it. */
const staysAtSignUp = (inviteCode?: string) => currentScreen === 'SignUpScreen' && (!inviteCode || inviteCode === lastInvitation);

/** Opens the place that a link names, or the log-in for somebody who isn't logged in. Gives whether the link has led somewhere. */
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
    navigate(screen, { ...query, ...(query.inviteCode && { initialState: 'INVITATION_CODE' }), ...flags });
  }
  return true;
}

/** Follows a link that arrives while the app runs. During a log-in it waits: nobody knows yet where it may lead. */
export function followLink(url: string, isLoggedIn: boolean): void {
  if (navigationRef.current?.getCurrentRoute()?.name === 'AuthLoader') launchLink.replace(url);
  else handleDeepLink(url, isLoggedIn);
}

/** Follows the link that launched the app: once, and one to a screen of the logged-in app not before the log-in. */
export async function followLaunchLink(isLoggedIn: boolean): Promise<void> {
  if (handleDeepLink(await launchLink.read(), isLoggedIn, true)) launchLink.use();
}

/** A link's path without slashes, and what stands behind its "?". The phone reads "scheme://home" as a host without a path. */
export function parseLink(url: string): { path: string; query: Record<string, string> } {
  const [address = '', search = ''] = url.split('#')[0]?.split(/\?(.*)/s) ?? [];
  const isWeb = /^https?:/i.test(address);
  const [, hostAndPath = ''] = address.split(/:\/\/\/?(.*)/s);
  const path = (isWeb ? hostAndPath.replace(/^[^/]*\/?/, '') : hostAndPath).replace(/^\//, '');
  const query = Object.fromEntries(new URLSearchParams(search));
  for (const id of ids) if (query[id] && !/^\d+$/.test(query[id])) delete query[id];
  return { path, query };
}
