/*
 * Declares the routes of the marketplace stack and, beside them, which of its screens go without
 * the main tab bar. `tabs.ts` joins the two into one entry. Building the table also registers the
 * `getId` of the application edit route in `screenIds`. The parameter type comes in through
 * `import type`, which vanishes at runtime, so the screen's module still loads only on demand.
 */
import type { ApplicationStepParams } from '../../screens/application/MarketplaceApplicationEditScreen';
import { type NameOf, oneFor, routes } from './route';

export const marketplaceRoutes = routes(
  { name: 'MarketplaceScreen', screen: () => require('../../screens/marketplace/MarketplaceScreen').Marketplace },
  { name: 'PayoutAccountScreen', screen: () => require('../../screens/application/PayoutAccountScreen').PayoutAccount },
  { name: 'BackgroundCheckScreen', screen: () => require('../../screens/application/BackgroundCheckScreen').BackgroundCheck },
  { name: 'InstantBidsScreen', screen: () => require('../../screens/instantBids/InstantBidsScreen').InstantBids },
  { name: 'InstantBidsSettingsScreen', screen: () => require('../../screens/instantBids/InstantBidsSettingsScreen').InstantBids },
  { name: 'InviteCustomerScreen', screen: () => require('../../screens/home/InviteCustomerScreen').InviteCustomer },
  {
    name: 'MarketplaceApplicationEditScreen',
    // The id is the `type` parameter as a string, so each application step gets a screen of its
    // own. Without a `type`, the id is the string 'undefined', which such openings share.
    screen: () => require('../../screens/application/MarketplaceApplicationEditScreen').MarketplaceApplicationEdit,
    getId: oneFor<ApplicationStepParams>('type'),
  },
  {
    name: 'MarketplaceApplicationListScreen',
    screen: () => require('../../screens/application/MarketplaceApplicationListScreen').MarketplaceApplicationList,
  },
  {
    name: 'MarketplaceInstantBidsTourScreen',
    screen: () => require('../../screens/instantBids/MarketplaceInstantBidsTourScreen').InstantBidsTour,
  },
  { name: 'ArdenicPageInfoCard', screen: () => require('../../screens/marketplace/ArdenicPageInfoCard').ArdenicPageInfoCard },
  { name: 'TermsAndConditionsScreen', screen: () => require('../../screens/application/TermsAndConditionsScreen').TermsAndConditions },
  { name: 'WelcomeCallFeedbackScreen', screen: () => require('../../screens/application/WelcomeCallFeedbackScreen').WelcomeCallFeedback },
  { name: 'InstantBidsNewScreen', screen: () => require('../../screens/instantBids/InstantBidsNewScreen').InstantBidsNew },
  {
    name: 'MarketplaceCongratsBidScreen',
    // `gestureEnabled: false` turns off only the swipe back; other ways of leaving the screen are
    // unaffected.
    screen: () => require('../../screens/marketplace/MarketplaceCongratsBidScreen').MarketplaceCongratsBidScreen,
    options: { gestureEnabled: false },
  },
);

/**
 * `NameOf` limits the entries to names in the table above, so a misspelled or renamed route fails
 * to compile. A forgotten one does not: a new screen keeps the tab bar until it is added here. At
 * present `MarketplaceScreen` and `ArdenicPageInfoCard` keep it.
 */
export const screensToNotRenderMainTabBar: readonly NameOf<typeof marketplaceRoutes>[] = [
  'BackgroundCheckScreen',
  'InviteCustomerScreen',
  'MarketplaceApplicationEditScreen',
  'MarketplaceApplicationListScreen',
  'MarketplaceInstantBidsTourScreen',
  'PayoutAccountScreen',
  'TermsAndConditionsScreen',
  'InstantBidsScreen',
  'WelcomeCallFeedbackScreen',
  'InstantBidsSettingsScreen',
  'InstantBidsNewScreen',
  'MarketplaceCongratsBidScreen',
];
