/*
 * Lists the screens of the home stack, each loaded when its function is called.
 */
import { type NameOf, routes } from './route';

export const homeRoutes = routes(
  { name: 'HomeScreen', screen: () => require('../../screens/home/HomeScreen').HomeScreen },
  { name: 'OnboardingScreen', screen: () => require('../../screens/home/OnboardingScreen').Onboarding },
  { name: 'InviteCustomerScreen', screen: () => require('../../screens/home/InviteCustomerScreen').InviteCustomer },
  { name: 'SupportScreen', screen: () => require('../../screens/home/SupportScreen').Support },
);

/**
 * Typed by the names in homeRoutes, so a misspelt or removed screen fails to compile.
 */
export const screensToNotRenderMainTabBar: readonly NameOf<typeof homeRoutes>[] = ['InviteCustomerScreen', 'OnboardingScreen'];
