/*
 * Describes the cleaner's record in the store and translates the server's answer into it. Two
 * tables pair state fields with server fields; the state type, the initial state and the
 * translation are all derived from them, so a plain field needs just one new row. Fields that need
 * a conversion, such as createdAt, or that don't come with the record are written out by hand in
 * ContractorState and initialContractor. contractorFromServer reads the tables first and then adds
 * the converted fields, which therefore win over a table row of the same name, as
 * isStripeAccountEnabled does.
 */
import dayjs, { type Dayjs } from 'dayjs';
import type { SentCode } from '../components/CodeInput/sentCode';
import type { ContractorAnswer, VerifiedInvitation, WorkPhoto } from '../services/contractor';
import type { InstantBidsSettings } from '../services/instantBids';
import type { RequestedProfile } from '../utils/requestedProfile';
import { initialValues, readAnswer, type ServerFields, type Stored, yesOrNo } from './serverFields';

/**
 * Each key is a state field. Its row starts with the field's name in the server's answer, followed
 * by the value before the record is loaded. Some rows have a third value, which can differ from
 * the second: emailConfirmed has false, then true. Server names aren't uniform, some with
 * underscores and some in camel case, so copy them exactly; firstDayOfWeek even reads
 * usesMondayFirstWeekday. `satisfies` checks the rows against ContractorAnswer but keeps their
 * precise types, from which Stored derives the field types.
 */
const fields = {
  id: ['id', ''],
  userId: ['user_id', ''],
  encryptedUserId: ['encrypted_user_id', ''],
  firstName: ['first_name', '', ''],
  lastName: ['last_name', '', ''],
  email: ['email', ''],
  projectsCount: ['projects_completed', 0],
  imageUrl: ['image_full_url', ''],
  isMarketplaceCleaner: ['is_marketplace_cleaner', false],
  hasVerifiedId: ['has_verified_id', false],
  stripeId: ['stripe_id', null],
  hasPendingProfileChanges: ['has_pending_profile_changes', ''],
  localeCode: ['locale_code', ''],
  rating: ['rating', 0],
  badges: ['badges', [], []],
  badgesInfo: ['badgesInfo', undefined],
  badgesStatus: ['badgesStatus', undefined],
  isStripeAccountEnabled: ['is_stripe_account_enabled', undefined],
  reviewsNumber: ['reviewsNumber', 0],
  businessName: ['business_name', undefined],
  website: ['website', undefined],
  isMarketplaceVisible: ['is_marketplace_visible', false],
  shortBio: ['short_bio', ''],
  streetAddress: ['street_address', ''],
  country: ['country', ''],
  state: ['state', ''],
  city: ['city', undefined],
  latitude: ['latitude', null],
  longitude: ['longitude', null],
  hasTips: ['has_tips', false],
  canInstantBid: ['canInstantBid', false],
  areInstantBidsEnabled: ['areInstantBidsEnabled', false],
  allRequirements: ['allRequirements', null],
  missingRequirements: ['missingRequirements', [], []],
  finishedApplication: ['finishedApplication', false],
  finishedAccountSetup: ['finishedAccountSetup', false],
  phoneNumber: ['phoneNumber', ''],
  isBannedFromMarketplace: ['isBannedFromMarketplace', false],
  emailConfirmed: ['emailConfirmed', false, true],
  phoneConfirmed: ['phoneConfirmed', false, true],
  shouldShowArdenic: ['shouldShowArdenic', false, true],
  canOptInArdenic: ['canOptInArdenic', false, false],
  contractorCurrency: ['contractorCurrency', '', 'USD'],
  shouldSeeSalesTaxWarning: ['shouldSeeSalesTaxWarning', false],
  salesTaxEnabledAt: ['salesTaxEnabledAt', null],
  shouldSeePriceChangePromotionDialog: ['shouldSeePriceChangePromotionDialog', false],
  isSuperCleaner: ['isSuperCleaner', false],
  isRotamintIntegratedContractor: ['isRotamintIntegratedContractor', false],
  canEditPersonalInformation: ['canEditPersonalInformation', true, true],
  autoBidMessageEnabled: ['autoBidMessageEnabled', false, true],
  autoBidMessage: ['autoBidMessage', '', ''],
  facebook: ['facebook', '', ''],
  instagram: ['instagram', '', ''],
  tiktok: ['tiktok', '', ''],
  twitter: ['twitter', '', ''],
  expoPushToken: ['expoPushToken', null],
  currentStripeExpressMigrationRound: ['currentStripeExpressMigrationRound', null, null],
  stripeType: ['stripeType', null, null],
  usesMilitaryTime: ['usesMilitaryTime', false],
  firstDayOfWeek: ['usesMondayFirstWeekday', 'su'],
  usesMiles: ['usesMiles', 'mi'],
  chatMemberInfo: ['chatMemberInfo', null],
  welcomeCallFeedback: ['welcomeCallFeedback', null],
  abTestGroups: ['abTestGroups', {}, {}],
  videoBioUrl: ['videoBioUrl', null],
  videoBioStatus: ['videoBioStatus', null],
  videoBioRejectionReason: ['videoBioRejectionReason', null],
  videoBioEnabled: ['videoBioEnabled', false],
  allNotificationsDisabled: ['all_notifications_disabled', false],
  isAcceptingWelcomeCallFeedback: ['isAcceptingWelcomeCallFeedback', false],
  serviceAreas: ['service_areas', [], []],
  requiresTosAcceptance: ['requires_tos_acceptance', false],
} satisfies ServerFields<ContractorAnswer>;

/**
 * The survey data can be missing from an answer, and the table below needs the type of the object
 * itself. contractorFromServer reads an empty object in that case.
 */
type SurveyAnswer = NonNullable<ContractorAnswer['survey_data']>;

/** Attributes of the cleaner for the survey service. */
const surveyFields = {
  signupDays: ['signup_days', ''],
  completedMarketplaceProjects: ['completed_marketplace_projects', ''],
  completedNonMarketplaceProjects: ['completed_non_marketplace_projects', ''],
  incompleteExpiredProjects: ['incomplete_expired_projects', ''],
  incompleteNonExpiredProjects: ['incomplete_non_expired_projects', ''],
  isCleaner: ['is_cleaner', true],
} satisfies ServerFields<SurveyAnswer>;

/** The call that lifts a suspension. Its fields are null until it is loaded, and false if the server sends none. */
type SuspensionCall = Record<'scheduledDate' | 'scheduledTime' | 'phoneNumber', string | false | null>;

/**
 * Filled from two sides. Loading the record gives only isSuspended and suspensionId; the optional
 * fields come from the marketplace suspension actions, one action for each.
 */
type SuspensionInfo = {
  /**
   * Undefined if the loaded record has no suspensionInfo, so test for truth instead of comparing
   * with false.
   */
  isSuspended: boolean | undefined;
  /**
   * Null before the first load, and undefined if the loaded record has no suspensionInfo.
   */
  suspensionId: number | null | undefined;
  status?: string | null;
  /**
   * Null only at the start. The action for the banner stores false if it gets no value.
   */
  hideCongratulationBanner?: 'initial' | 'hide' | false | null;
  callInfo?: SuspensionCall;
};

/** The logged-in cleaner. */
export type ContractorState = Stored<ContractorAnswer, typeof fields> & {
  /**
   * A formatted string until the record is loaded, a Dayjs object afterwards. Wrap it in dayjs()
   * before calling date methods, which works for both.
   */
  createdAt: Dayjs | string;
  suspensionInfo: SuspensionInfo;
  /**
   * Has its own table because the server nests these values in survey_data.
   */
  survicateData: Stored<SurveyAnswer, typeof surveyFields>;
  arePaymentsDisabled: boolean;
  /**
   * From here on, the fields aren't part of the server's record, so loading it again leaves them
   * alone. The exception is requestedProfile, which setProfile clears once no changes are pending.
   */
  verifyCodeData: VerifiedInvitation | null;
  completedCovidCourseSection: boolean;
  shouldSeeAccountSetupCongrats: boolean;
  /**
   * Changes together with aggredToPhotosOfMyWorkTerms, in one action, so the agreement belongs to
   * this application.
   */
  marketplaceApplicationId: number | null;
  aggredToPhotosOfMyWorkTerms: boolean;
  photosOfMyWork: WorkPhoto[];
  /** Changes that wait for review, if they were made on this device. */
  requestedProfile: RequestedProfile | null;
  /**
   * Null until the settings have been stored for the first time.
   */
  instantBidsSettings: InstantBidsSettings | null;
  /** Last code that was sent to confirm the phone number, until the cleaner enters it. */
  awaitedPhoneCode?: SentCode;
};

/**
 * State before anyone's record is loaded. createdAt is the time when this module was first
 * evaluated, so it is only a placeholder and says nothing about the account. The call details
 * start as null, meaning not loaded, where false would mean that the server sent none.
 */
export const initialContractor: ContractorState = {
  ...initialValues(fields),
  createdAt: dayjs().format(),
  suspensionInfo: {
    isSuspended: false,
    suspensionId: null,
    status: null,
    hideCongratulationBanner: null,
    callInfo: { scheduledDate: null, scheduledTime: null, phoneNumber: null },
  },
  survicateData: initialValues(surveyFields),
  arePaymentsDisabled: false,
  verifyCodeData: null,
  completedCovidCourseSection: false,
  shouldSeeAccountSetupCongrats: false,
  marketplaceApplicationId: null,
  aggredToPhotosOfMyWorkTerms: false,
  photosOfMyWork: [],
  requestedProfile: null,
  instantBidsSettings: null,
};

/** Returns the fields that are replaced each time the cleaner's record is loaded. */
export const contractorFromServer = (answer: ContractorAnswer) => ({
  ...readAnswer(answer, fields),
  isStripeAccountEnabled: yesOrNo(answer.is_stripe_account_enabled),
  createdAt: dayjs(answer.created_at),
  suspensionInfo: { isSuspended: answer.suspensionInfo?.is_suspended, suspensionId: answer.suspensionInfo?.suspensionId },
  survicateData: readAnswer(answer.survey_data ?? {}, surveyFields),
});
