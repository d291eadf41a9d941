import { placeholder, routes } from './route';

export const homeRoutes = routes(
  { name: 'HomeScreen', screen: () => require('../../screens/home/HomeScreen').HomeScreen },
  { name: 'OnboardingScreen', screen: placeholder },
  { name: 'InviteCustomerScreen', screen: placeholder },
  { name: 'SupportScreen', screen: placeholder },
);

/** While one of these shows, the main tab bar hides. */
export const screensToNotRenderMainTabBar: string[] = ['InviteCustomerScreen', 'OnboardingScreen'];
