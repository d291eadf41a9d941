import { placeholder, routes } from './route';

export const moreOptionsRoutes = routes(
  { name: 'MoreOptionsScreen', screen: () => require('../../screens/customers/MoreOptionsScreen').MoreOptionsScreen },
  { name: 'PrivacyPolicyScreen', screen: placeholder },
  { name: 'IntegrationsScreen', screen: () => require('../../screens/integrations/IntegrationsScreen').Integrations },
  { name: 'ReviewsScreen', screen: placeholder },
  { name: 'ReviewFiltersScreen', screen: placeholder },
  { name: 'EditProfileScreen', screen: placeholder },
  { name: 'EditAccountScreen', screen: placeholder },
  { name: 'DeleteAccountScreen', screen: placeholder },
  { name: 'InviteScreen', screen: () => require('../../screens/customers/InviteScreen').InviteScreen },
  { name: 'MarketplaceProfileScreen', screen: placeholder },
  { name: 'ModalExplanationScreen', screen: placeholder },
  { name: 'MarketplaceProfileTourScreen', screen: placeholder },
  { name: 'MyCustomersScreen', screen: placeholder },
  { name: 'PriceChangeScreen', screen: placeholder },
  { name: 'CustomerReviewScreen', screen: placeholder },
  {
    name: 'ArdenicIntegrationOnboardingScreen',
    screen: () => require('../../screens/integrations/ArdenicIntegrationOnboardingScreen').ArdenicIntegrationOnboarding,
  },
  { name: 'PaymentsScreen', screen: () => require('../../screens/payments/PaymentsScreen').Payments },
  { name: 'AccountAddressScreen', screen: placeholder },
  { name: 'ReplyToReviewsScreen', screen: placeholder },
  {
    name: 'InviteCustomerToPayScreen',
    screen: () => require('../../screens/payments/InviteCustomerToPayScreen').InviteCustomerToPay,
  },
  { name: 'UploadBeforeAfterPhotosScreen', screen: placeholder },
  {
    name: 'InstantPayoutsSettingsScreen',
    screen: () => require('../../screens/payments/InstantPayoutsSettingsScreen').InstantPayoutsSettings,
  },
);

/** While one of these shows, the main tab bar hides. */
export const screensToNotRenderMainTabBar: string[] = [
  'CustomerReviewScreen',
  'EditProfileScreen',
  'InviteScreen',
  'MarketplaceProfileScreen',
  'MarketplaceProfileTourScreen',
  'ModalExplanationScreen',
  'ArdenicIntegrationOnboardingScreen',
  'MyCustomersScreen',
  'ReviewsScreen',
  'PriceChangeScreen',
  'ReviewFiltersScreen',
  'EditAccountScreen',
  'ReplyToReviewsScreen',
  'PaymentsScreen',
  'AccountAddressScreen',
  'InviteCustomerToPayScreen',
  'DeleteAccountScreen',
  'UploadBeforeAfterPhotosScreen',
  'InstantPayoutsSettingsScreen',
];
