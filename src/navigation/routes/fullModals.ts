/*
 * Defines the tabs and the routes that open full-screen above them, in groups that share a
 * transition. Each route names its screen and gives a function that requires the module, so a
 * screen's code is evaluated when it is first asked for, not when the list is. Options are set at
 * two levels: a group has the transition and the defaults, and a route adds its own, such as a
 * visible header. The literal route names also feed the navigation types.
 */
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import type { ChecklistPreviewParams } from '../../screens/marketplace/ChecklistPreview';
import type { BiddingParams } from '../../screens/marketplace/MarketplaceOfferBiddingScreen';
import type { OfferDetailsParams } from '../../screens/marketplace/MarketplaceOfferDetailsScreen';
import { defaultScreenOptions } from '../constants';
import { oneFor, routes } from './route';

/**
 * The satisfies operator checks the keys but keeps the exact type. The groups enable the swipe
 * that closes a screen, and this turns it off for one route.
 */
const fixed = { gestureEnabled: false } satisfies StackNavigationOptions;
/**
 * The groups hide the header, so a route that needs it has to say so.
 */
const withHeader = { gestureEnabled: false, headerShown: true } satisfies StackNavigationOptions;
/**
 * defaultScreenOptions has neither gestureEnabled nor headerShown, so both stay as set by
 * withHeader. If it gains one, that value wins here, because it is spread last.
 */
const settings = { ...withHeader, ...defaultScreenOptions } satisfies StackNavigationOptions;
/**
 * No room for the status bar is added above the header.
 */
const settingsAtTop = { ...settings, headerStatusBarHeight: 0 } satisfies StackNavigationOptions;

const tabs = routes({ name: 'MainTabNavigator', screen: () => require('../MainTabNavigator').MainTabNavigator });

/**
 * A card without options, like WelcomeCallScreen, keeps the group's swipe.
 */
const cards = routes(
  {
    name: 'TermsAndConditionsScreen',
    screen: () => require('../../screens/home/TermsAndConditionsScreen').TermsAndConditions,
    options: fixed,
  },
  { name: 'RulesReminder', screen: () => require('../../screens/home/RulesReminder').RulesReminder, options: fixed },
  {
    name: 'FirstMarketplaceProjectReminder',
    screen: () => require('../../screens/marketplace/FirstMarketplaceProjectReminder').FirstMarketplaceProjectReminder,
    options: fixed,
  },
  { name: 'WelcomeCallScreen', screen: () => require('../../screens/home/WelcomeCallScreen').WelcomeCall },
  {
    name: 'MultipleImageSelectorScreen',
    screen: () => require('../../screens/media/MultipleImageSelectorScreen').MultipleImageSelector,
    options: fixed,
  },
  { name: 'ConversationScreen', screen: () => require('../../screens/messages/ConversationScreen').Conversation, options: fixed },
  {
    name: 'MarketplaceOfferDetailsScreen',
    // React Navigation tells instances of one screen apart by getId. Offer details and the
    // checklist preview go by requestId, bidding by offerId.
    screen: () => require('../../screens/marketplace/MarketplaceOfferDetailsScreen').MarketplaceOfferDetails,
    options: withHeader,
    getId: oneFor<OfferDetailsParams>('requestId'),
  },
  {
    name: 'MarketplaceOfferBiddingScreen',
    screen: () => require('../../screens/marketplace/MarketplaceOfferBiddingScreen').MarketplaceOfferBidding,
    options: fixed,
    getId: oneFor<BiddingParams>('offerId'),
  },
  {
    name: 'ChecklistPreviewScreen',
    screen: () => require('../../screens/marketplace/ChecklistPreview').ChecklistPreview,
    options: withHeader,
    getId: oneFor<ChecklistPreviewParams>('requestId'),
  },
  {
    name: 'NotificationsScreen',
    screen: () => require('../../screens/notifications/NotificationsScreen').Notifications,
    options: settings,
  },
  {
    name: 'NotificationsSettingsScreen',
    screen: () => require('../../screens/notifications/NotificationsSettingsScreen').NotificationsSettings,
    options: settings,
  },
  {
    name: 'NotificationScheduleScreen',
    screen: () => require('../../screens/notifications/NotificationScheduleScreen').NotificationSchedule,
    options: settings,
  },
  {
    name: 'NotificationSettingsTeammatesAndBidsScreen',
    // Four routes take their screens from this module, which require evaluates once.
    screen: () => require('../../screens/notifications/NotificationCategoryScreens').TeammatesAndBids,
    options: settings,
  },
  {
    name: 'NotificationSettingsProjectsScreen',
    screen: () => require('../../screens/notifications/NotificationCategoryScreens').Projects,
    options: settings,
  },
  {
    name: 'NotificationSettingsMessagesScreen',
    screen: () => require('../../screens/notifications/NotificationCategoryScreens').Messages,
    options: settings,
  },
  {
    name: 'NotificationSettingsUserFeedbackScreen',
    screen: () => require('../../screens/notifications/NotificationCategoryScreens').UserFeedback,
    options: settings,
  },
  {
    name: 'MarketingMessagesScreen',
    screen: () => require('../../screens/notifications/MarketingMessagesScreen').MarketingMessages,
    options: settingsAtTop,
  },
  {
    name: 'RotamintIntegrationWizardScreen',
    screen: () => require('../../screens/integrations/RotamintIntegrationWizardScreen').RotamintIntegrationWizard,
    options: settingsAtTop,
  },
);

const bottomSheets = routes(
  {
    name: 'CameraFullscreenScreen',
    screen: () => require('../../screens/media/CameraFullscreenScreen').CameraFullscreen,
    options: fixed,
  },
  {
    name: 'PriceChangePromotionScreen',
    // Its group has no header styles, so the height of 60 in cardOptions doesn't apply to this
    // header.
    screen: () => require('../../screens/integrations/PriceChangePromotionScreen').PriceChangePromotion,
    options: withHeader,
  },
  {
    name: 'UpdatedTermsAndConditionsModalScreen',
    screen: () => require('../../screens/application/UpdatedTermsAndConditionsModalScreen').UpdatedTermsAndConditionsModal,
    options: fixed,
  },
);

/**
 * A group of its own, because a transparent modal leaves the screen below visible.
 */
const transparent = routes({
  name: 'ABTestInterceptorScreen',
  screen: () => require('../../screens/instantBids/ABTestInterceptor').ABTestInterceptor,
});

/**
 * Shared by the tabs and the cards. The preset comes first, so the keys after it win over its own.
 * With satisfies, 'modal' and 'center' stay literals; widened to string, they wouldn't fit the
 * options.
 */
const cardOptions = {
  ...TransitionPresets.ModalPresentationIOS,
  presentation: 'modal',
  headerShown: false,
  gestureEnabled: true,
  cardOverlayEnabled: true,
  headerStyle: { shadowColor: 'transparent', height: 60 },
  headerTitleAlign: 'center',
  headerBackButtonDisplayMode: 'minimal',
} satisfies StackNavigationOptions;

/** The tabs and the full-screen flows above them, grouped by transition. */
export const fullModalGroups = [
  { name: 'tabs', routes: tabs, options: cardOptions },
  { name: 'cards', routes: cards, options: cardOptions },
  {
    name: 'sheets',
    routes: bottomSheets,
    options: {
      ...TransitionPresets.BottomSheetAndroid,
      presentation: 'modal',
      headerShown: false,
      gestureEnabled: true,
      cardOverlayEnabled: true,
    },
  },
  {
    name: 'transparent',
    routes: transparent,
    options: { ...TransitionPresets.BottomSheetAndroid, presentation: 'transparentModal', headerShown: false, gestureEnabled: true },
  },
] satisfies { name: string; routes: readonly unknown[]; options: StackNavigationOptions }[];
