/*
 * Gives React Navigation the name and parameters of each screen, so that navigation calls are
 * checked at compile time. The names are derived from the route lists; Params adds parameters by
 * hand, and OtherScreens covers the remaining names. All of it is merged into the global
 * RootParamList, which the library's hooks use by default, so no screen has to import it. The
 * imports are type imports, which are erased, so listing a screen here neither loads it nor
 * creates an import cycle at run time.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ApplicationStepParams } from '../../screens/application/MarketplaceApplicationEditScreen';
import type { ApplicationListParams } from '../../screens/application/MarketplaceApplicationListScreen';
import type { PayoutAccountParams } from '../../screens/application/PayoutAccountScreen';
import type { FeedbackParams } from '../../screens/application/WelcomeCallFeedbackScreen/useWelcomeCallFeedback';
import type { AuthLoaderParams } from '../../screens/auth/AuthLoader/steps';
import type { LoginParams } from '../../screens/auth/LoginScreen';
import type { RecoveryLink } from '../../screens/auth/RecoverPasswordScreen/useRecoverySteps';
import type { SignUpParams } from '../../screens/auth/SignUpScreen';
import type { ReviewRoute } from '../../screens/customers/CustomerReviewScreen/reviewForm';
import type { CustomerTarget } from '../../screens/customers/MyCustomersScreen/useMyCustomers';
import type { PriceChangeParams } from '../../screens/customers/PriceChangeScreen/params';
import type { InviteCustomerParams } from '../../screens/home/InviteCustomerScreen';
import type { OnboardingParams } from '../../screens/home/OnboardingScreen';
import type { RulesReminderParams } from '../../screens/home/RulesReminder';
import type { WelcomeCallParams } from '../../screens/home/WelcomeCallScreen';
import type { TourParams } from '../../screens/instantBids/MarketplaceInstantBidsTourScreen';
import type { PhotosParams } from '../../screens/job/ChecklistAndInventoryPhotosScreen';
import type { ReportParams } from '../../screens/job/ChecklistAndInventoryScreen';
import type { CommentParams } from '../../screens/job/ChecklistItemCommentScreen';
import type { ChecklistParams } from '../../screens/job/ChecklistScreen';
import type { ChecklistPreviewParams } from '../../screens/marketplace/ChecklistPreview';
import type { FirstProjectParams } from '../../screens/marketplace/FirstMarketplaceProjectAcceptedScreen';
import type { CongratsParams } from '../../screens/marketplace/MarketplaceCongratsBidScreen';
import type { BiddingParams } from '../../screens/marketplace/MarketplaceOfferBiddingScreen';
import type { OfferDetailsParams } from '../../screens/marketplace/MarketplaceOfferDetailsScreen';
import type { MarketplaceParams } from '../../screens/marketplace/MarketplaceScreen';
import type { CameraFullscreenParams } from '../../screens/media/CameraFullscreenScreen/useCameraFullscreen';
import type { MultipleImageSelectorParams } from '../../screens/media/MultipleImageSelectorScreen';
import type { ConversationParams } from '../../screens/messages/ConversationScreen/useOpenChannel';
import type { InstantPayoutsSettingsParams } from '../../screens/payments/InstantPayoutsSettingsScreen/useInstantPayoutsSettings';
import type { PaymentsParams } from '../../screens/payments/PaymentsScreen';
import type { BeforeAfterPhoto } from '../../screens/profile/EditProfileScreen/usePhotosOfMyWork';
import type { Explanation } from '../../screens/profile/ModalExplanationScreen';
import type { ReplyParams } from '../../screens/profile/ReplyToReviewsScreen';
import type { AssociatedCleaningParams } from '../../screens/projects/AssociatedCleaningDetailsScreen';
import type { RequestDetailsParams } from '../../screens/projects/PaymentRequestDetailsScreen/useNotifiedAssignment';
import type { ProjectDetailsParams } from '../../screens/projects/ProjectDetailsScreen/routeProject';
import type { ProblemCreationParams } from '../../screens/projects/ProjectProblemCreationScreen';
import type { ProblemParams } from '../../screens/projects/ProjectProblemDetailsScreen';
import type { ProblemsParams } from '../../screens/projects/ProjectProblemsScreen/useProblems';
import type { ProjectsParams } from '../../screens/projects/ProjectsScreen/useScreenParams';
import type { ArdenicOffer } from '../../services/ardenic';
import type { FirstProjectReminder } from '../../services/reminders';
import type { PreparedImage } from '../../utils/media/processImage';
import type { fullModalGroups } from './fullModals';
import type { loginRoutes } from './login';
import type { TabName, tabStacks } from './tabs';

/**
 * The union of the route names in the log-in, the full modals and the tabs. The lists must keep
 * their names as literals: a single string would absorb the others, and the union would no longer
 * tell which screens exist.
 */
type ScreenName =
  | (typeof loginRoutes)[number]['name']
  | (typeof fullModalGroups)[number]['routes'][number]['name']
  | (typeof tabStacks)[TabName]['routes'][number]['name'];

/** Parameters of the screens; those not listed here take none. With `undefined`, they are optional. */
type Params = {
  ABTestInterceptorScreen: { abTest?: string } | undefined;
  /**
   * Without undefined in its type, this screen can't be opened without its offer.
   */
  ArdenicPageInfoCard: { offer: ArdenicOffer };
  AssociatedCleaningDetailsScreen: AssociatedCleaningParams;
  /**
   * After a log-out event, Router opens it with isLogout: true.
   */
  AuthLoader: AuthLoaderParams | undefined;
  CalendarScreen: ProjectsParams | undefined;
  CameraFullscreenScreen: CameraFullscreenParams;
  ChecklistAddItemScreen: { propertyAlias?: string | null } | undefined;
  ChecklistAndInventoryPhotosScreen: PhotosParams;
  ChecklistAndInventoryScreen: ReportParams;
  ChecklistItemCommentScreen: CommentParams;
  ChecklistPreviewScreen: ChecklistPreviewParams;
  ChecklistScreen: ChecklistParams | undefined;
  ConversationScreen: ConversationParams | undefined;
  CustomerReviewScreen: ReviewRoute;
  EditProfileScreen: { beforeAfterPhoto?: BeforeAfterPhoto } | undefined;
  EditProjectInfoScreen: { propertyAlias?: string | null } | undefined;
  /**
   * Null is allowed besides a missing key, so a caller can pass on a value that may be empty. Ids
   * are numbers here, whereas those from a link are text.
   */
  EditProjectScreen: { propertyAlias?: string | null; projectId?: number | null; assignmentId?: number | null } | undefined;
  FirstMarketplaceProjectAcceptedScreen: FirstProjectParams | undefined;
  FirstMarketplaceProjectReminder: { reminders?: FirstProjectReminder[] } | undefined;
  /**
   * A link to the sign-up or the password recovery opens it without parameters if the cleaner is
   * logged in.
   */
  HomeScreen: { showBenefitsModal?: boolean } | undefined;
  InstantPayoutsSettingsScreen: InstantPayoutsSettingsParams | undefined;
  InviteCustomerScreen: InviteCustomerParams | undefined;
  LoginScreen: LoginParams | undefined;
  MarketplaceApplicationEditScreen: ApplicationStepParams | undefined;
  MarketplaceApplicationListScreen: ApplicationListParams | undefined;
  MarketplaceCongratsBidScreen: CongratsParams | undefined;
  MarketplaceInstantBidsTourScreen: TourParams | undefined;
  MarketplaceOfferBiddingScreen: BiddingParams | undefined;
  MarketplaceOfferDetailsScreen: OfferDetailsParams | undefined;
  MarketplaceScreen: MarketplaceParams | undefined;
  /**
   * A link's query gives text: messages?idToOpen=9 leads to '9', not 9. parseLink drops the id
   * unless it is all digits.
   */
  MessengerScreen: { idToOpen?: string } | undefined;
  ModalExplanationScreen: Explanation | undefined;
  MultipleImageSelectorScreen: MultipleImageSelectorParams | undefined;
  MyCustomersScreen: CustomerTarget | undefined;
  NotificationsScreen: { link?: string } | undefined;
  NotificationsSettingsScreen: { initial?: boolean } | undefined;
  OnboardingScreen: OnboardingParams | undefined;
  PaymentRequestDetailsScreen: RequestDetailsParams | undefined;
  PaymentsMoreStackSoloScreen: PaymentsParams | undefined;
  /**
   * PaymentsMoreStackSoloScreen shares this type, so a new parameter reaches both routes.
   */
  PaymentsScreen: PaymentsParams | undefined;
  PayoutAccountScreen: PayoutAccountParams | undefined;
  PriceChangeScreen: PriceChangeParams;
  ProjectCleaningImagesScreen: { projectTypeName?: string; imagesSelected?: PreparedImage[] } | undefined;
  /**
   * May open without a project's id: parseLink removes a projectId from a link unless it consists
   * of digits.
   */
  ProjectDetailsScreen: ProjectDetailsParams | undefined;
  ProjectProblemCreationScreen: ProblemCreationParams;
  ProjectProblemDetailsScreen: ProblemParams;
  ProjectProblemsScreen: ProblemsParams;
  /**
   * The link recoverpassword?token=abc gives token: 'abc' and deeplink: true.
   */
  RecoverPasswordScreen: RecoveryLink | undefined;
  ReplyToReviewsScreen: ReplyParams | undefined;
  RulesReminder: RulesReminderParams | undefined;
  SignUpScreen: SignUpParams | undefined;
  WelcomeCallFeedbackScreen: FeedbackParams | undefined;
  WelcomeCallScreen: WelcomeCallParams | undefined;
};

/**
 * TermsAndConditionsScreen, for example, is a route without an entry in Params, so it gets
 * undefined here. A route renamed in its list but not in Params ends up here too, and then takes
 * no parameters.
 */
type OtherScreens = Record<Exclude<ScreenName, keyof Params>, undefined>;

/** Navigators are opened with one of their screens. Its parameters may come from a push message or link, and hold anything. */
type Navigators = Record<'LoggedStack' | TabName, object | undefined>;

/**
 * Augmenting the global scope needs a module, which the imports make of this code.
 */
declare global {
  namespace ReactNavigation {
    // An interface can't extend types that disagree about a property, so Exclude above has to keep
    // the listed screens out of OtherScreens. For the same reason, a screen can't have the name of
    // a tab's navigator.
    interface RootParamList extends Params, OtherScreens, Navigators {
      /**
       * Takes a nested screen with its parameters, as in replace('AuthStack', { screen:
       * 'LoginScreen' }). Only names in Params fit, so a log-in screen opened this way needs an
       * entry there, even if it takes no parameters.
       */
      AuthStack: NavigatorScreenParams<Params>;
    }
  }
}
