/*
 * Declares the routes of the more options stack, from profile and reviews to payments and account
 * settings, and lists which of them hide the main tab bar. Three routes pass a `getId` made by
 * `oneFor`, and `routes` stores these in `screenIds` as soon as the module is loaded. The types of
 * their parameters are imported as types only, so that loading this table does not load the
 * screens.
 */
import type { ReviewRoute } from '../../screens/customers/CustomerReviewScreen/reviewForm';
import type { PriceChangeParams } from '../../screens/customers/PriceChangeScreen/params';
import type { ReplyParams } from '../../screens/profile/ReplyToReviewsScreen';
import { type NameOf, oneFor, routes } from './route';

export const moreOptionsRoutes = routes(
  { name: 'MoreOptionsScreen', screen: () => require('../../screens/settings/MoreOptionsScreen').MoreOptions },
  { name: 'PrivacyPolicyScreen', screen: () => require('../../screens/profile/PrivacyPolicyScreen').PrivacyPolicyScreen },
  { name: 'IntegrationsScreen', screen: () => require('../../screens/integrations/IntegrationsScreen').Integrations },
  { name: 'ReviewsScreen', screen: () => require('../../screens/profile/ReviewsScreen').Reviews },
  { name: 'ReviewFiltersScreen', screen: () => require('../../screens/profile/ReviewFiltersScreen').ReviewsFilters },
  { name: 'EditProfileScreen', screen: () => require('../../screens/profile/EditProfileScreen').EditProfile },
  { name: 'EditAccountScreen', screen: () => require('../../screens/settings/EditAccountScreen').Account },
  { name: 'DeleteAccountScreen', screen: () => require('../../screens/settings/DeleteAccountScreen').DeleteAccount },
  { name: 'InviteScreen', screen: () => require('../../screens/customers/InviteScreen').InviteScreen },
  { name: 'MarketplaceProfileScreen', screen: () => require('../../screens/profile/MarketplaceProfileScreen').Profile },
  { name: 'ModalExplanationScreen', screen: () => require('../../screens/profile/ModalExplanationScreen').ModalExplanation },
  { name: 'MarketplaceProfileTourScreen', screen: () => require('../../screens/profile/MarketplaceProfileTourScreen').Tour },
  { name: 'MyCustomersScreen', screen: () => require('../../screens/customers/MyCustomersScreen').MyCustomers },
  {
    name: 'PriceChangeScreen',
    // `oneFor` turns the array into a string, which joins its items with a comma: property 12 with
    // project type 3 gives '12,3'. Another project type of the same property therefore opens a
    // separate screen. A missing property leaves its place empty, as in ',3', instead of throwing.
    screen: () => require('../../screens/customers/PriceChangeScreen').PriceChangeRequest,
    getId: oneFor<PriceChangeParams>(({ property, projectTypeId }) => [property?.id, projectTypeId]),
  },
  {
    name: 'CustomerReviewScreen',
    // One screen per customer. Without a customer the id becomes the string 'undefined', so
    // openings without one count as the same screen.
    screen: () => require('../../screens/customers/CustomerReviewScreen').CustomerReview,
    getId: oneFor<ReviewRoute>(({ customer }) => customer?.id),
  },
  {
    name: 'ArdenicIntegrationOnboardingScreen',
    screen: () => require('../../screens/integrations/ArdenicIntegrationOnboardingScreen').ArdenicIntegrationOnboarding,
  },
  { name: 'PaymentsScreen', screen: () => require('../../screens/payments/PaymentsScreen').Payments },
  { name: 'AccountAddressScreen', screen: () => require('../../screens/settings/AccountAddressScreen').AccountAddress },
  {
    name: 'ReplyToReviewsScreen',
    // The screen can be opened with a whole review or just its id. Both forms give the same id: a
    // `review` with id 7 and a `reviewId` of 7 both become '7'. `reviewId` counts only if the
    // review or its id is missing.
    screen: () => require('../../screens/profile/ReplyToReviewsScreen').ReplyToReviews,
    getId: oneFor<ReplyParams>(({ review, reviewId }) => review?.id ?? reviewId),
  },
  {
    name: 'InviteCustomerToPayScreen',
    screen: () => require('../../screens/payments/InviteCustomerToPayScreen').InviteCustomerToPay,
  },
  {
    name: 'UploadBeforeAfterPhotosScreen',
    screen: () => require('../../screens/profile/UploadBeforeAfterPhotosScreen').UploadBeforeAfterPhotos,
  },
  {
    name: 'InstantPayoutsSettingsScreen',
    screen: () => require('../../screens/payments/InstantPayoutsSettingsScreen').InstantPayoutsSettings,
  },
);

/**
 * The compiler rejects names that are not in the table above, but does not notice a screen left
 * out. `MoreOptionsScreen`, `PrivacyPolicyScreen` and `IntegrationsScreen` are absent and so keep
 * the tab bar. A new route needs an entry here if it is to hide it.
 */
export const screensToNotRenderMainTabBar: readonly NameOf<typeof moreOptionsRoutes>[] = [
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
