/*
 * Keeps the logged-in cleaner's record in the store: the actions that change it and the reducer
 * that applies them. setProfile brings in a whole server answer, translated by
 * contractorFromServer, while the other actions change only some fields. An action has a case of
 * its own if its payload has to be renamed, picked apart or completed before it fits the state.
 * The others name their payload keys like the state fields and share one matcher, which hands the
 * payload over as it is. Reducers get an Immer draft, so cases may assign to the state, also
 * inside the nested suspensionInfo.
 */
import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { SentCode } from '../components/CodeInput/sentCode';
import type {
  ChatMember,
  ContractorAnswer,
  ServiceArea,
  SuspensionCallAnswer,
  VerifiedInvitation,
  VideoBio,
  WorkPhoto,
} from '../services/contractor';
import type { InstantBidsSettings } from '../services/instantBids';
import type { RequestedProfile } from '../utils/requestedProfile';
import { type ContractorState, contractorFromServer, initialContractor } from './contractorRecord';
import { replaceFields } from './replaceFields';

export type { ContractorState } from './contractorRecord';

/**
 * Picked from the state, so that names and types match the stored fields. addressOf lists the same
 * keys by hand, so a key added here has to be added there too.
 */
type Address = Pick<ContractorState, 'streetAddress' | 'city' | 'state' | 'country' | 'latitude' | 'longitude'>;
/** `photoUrl` is missing if the picture didn't change. */
type ProfileInfo = Address & Pick<ContractorState, 'firstName' | 'lastName' | 'facebook'> & { photoUrl?: string };
/**
 * Without a phoneNumber, the reducer stores an empty string. The language isn't picked from the
 * state because it is stored under another name, localeCode.
 */
type AccountInfo = Pick<ContractorState, 'email' | 'usesMiles' | 'usesMilitaryTime' | 'firstDayOfWeek'> & {
  phoneNumber?: string;
  language: string;
};

/**
 * Carries the answer with the server's own field names. The translation happens in the reducer.
 */
export const setProfile = createAction('SET_PROFILE', (profileInfo: ContractorAnswer) => ({ payload: { profileInfo } }));
export const updateProfile = createAction('UPDATE_PROFILE', (profileInfo: ProfileInfo) => ({ payload: { profileInfo } }));
export const updateAccount = createAction('UPDATE_ACCOUNT', (accountInfo: AccountInfo) => ({ payload: { accountInfo } }));
export const updateAddress = createAction('UPDATE_ADDRESS', (address: Address) => ({ payload: { address } }));
export const updateABTestGroup = createAction<{ abTestName: string; abTestGroup: string }>('UPDATE_AB_TEST_GROUP');
export const updateCompletedCovidCourseSection = createAction('UPDATE_COMPLETED_COVID_COURSE_SECTION');
export const hidePriceChangePromotionDialog = createAction('HIDE_PRICE_CHANGE_PROMOTION_DIALOG');
export const setVideoBioData = createAction('SET_VIDEO_BIO', (videoBioData: VideoBio) => ({ payload: { videoBioData } }));
export const updatePhoneConfirmed = createAction('UPDATE_PHONE_CONFIRMED', (confirmed: boolean) => ({ payload: { confirmed } }));
/**
 * With just an address, the email counts as confirmed. Pass false for one that still has to be
 * confirmed.
 */
export const updateEmailConfirmed = createAction('UPDATE_EMAIL_CONFIRMED', (email: string, confirmed = true) => ({
  payload: { email, confirmed },
}));
export const updateStatusMarketplaceSuspension = createAction('UPDATE_STATUS_MARKETPLACE_SUSPENSION', (status: string | null) => ({
  payload: { status },
}));
/**
 * Takes only call_info out of the answer. It may be missing, and the reducer then stores false for
 * each detail of the call.
 */
export const updateCallInfoMarketplaceSuspension = createAction(
  'UPDATE_CALL_INFO_MARKETPLACE_SUSPENSION',
  ({ call_info }: SuspensionCallAnswer) => ({ payload: { callInfo: call_info } }),
);
/**
 * Without an argument, false is stored, which differs from the null that the state starts with.
 */
export const updateHideCongratulationsBannerMarketplaceSuspension = createAction(
  'UPDATE_HIDE_CONGRATULATIONS_BANNER_MARKETPLACE_SUSPENSION',
  (hideCongratulationBanner?: 'initial' | 'hide' | false) => ({ payload: { hideCongratulationBanner } }),
);
export const updateAgreedToPhotosOfMyWorkTerms = createAction<{ marketplaceApplicationId: number | null; agreedToTerms: boolean }>(
  'UPDATE_AGREED_TO_PHOTOS_OF_MY_WORK_TERMS',
);
export const setInstantBidsSettings = createAction('SET_INSTANT_BIDS_DATA', (instantBidsSettingsData: InstantBidsSettings) => ({
  payload: { instantBidsSettingsData },
}));

/**
 * This action and those below it, up to isFieldUpdate, wrap their argument under the exact name of
 * a state field. That key alone decides which field changes, so it must be renamed together with
 * the field.
 */
export const updatePendingProfileChanges = createAction('UPDATE_PENDING_PROFILE_CHANGES', (hasPendingProfileChanges: boolean) => ({
  payload: { hasPendingProfileChanges },
}));
export const updatePhoneNumber = createAction('UPDATE_PHONE_NUMBER', (phoneNumber: string) => ({ payload: { phoneNumber } }));
export const updateAwaitedPhoneCode = createAction('UPDATE_AWAITED_PHONE_CODE', (awaitedPhoneCode?: SentCode) => ({
  payload: { awaitedPhoneCode },
}));
export const updateShouldSeeAccountSetupCongrats = createAction(
  'UPDATE_SHOULD_SEE_ACCOUNT_SETUP_CONGRATS',
  (shouldSeeAccountSetupCongrats: boolean) => ({ payload: { shouldSeeAccountSetupCongrats } }),
);
export const updateCanInstantBid = createAction('UPDATE_CAN_INSTANT_BID', (canInstantBid: boolean) => ({ payload: { canInstantBid } }));
export const updateAreInstantBidsEnabled = createAction('UPDATE_ARE_INSTANT_BIDS_ENABLED', (areInstantBidsEnabled: boolean) => ({
  payload: { areInstantBidsEnabled },
}));
export const updateCanOptInArdenic = createAction('UPDATE_CAN_OPT_IN_ARDENIC', (canOptInArdenic: boolean) => ({
  payload: { canOptInArdenic },
}));
export const updateIsRotamintIntegrated = createAction('UPDATE_IS_ROTAMINT_INTEGRATED', (isRotamintIntegratedContractor: boolean) => ({
  payload: { isRotamintIntegratedContractor },
}));
export const updateIsAcceptingWelcomeCallFeedback = createAction(
  'UPDATE_IS_ACCEPTING_WELCOME_CALL_FEEDBACK',
  (isAcceptingWelcomeCallFeedback: boolean) => ({ payload: { isAcceptingWelcomeCallFeedback } }),
);
export const setVerifyCodeData = createAction('SET_VERIFY_CODE_DATA', (verifyCodeData: VerifiedInvitation | null) => ({
  payload: { verifyCodeData },
}));
/**
 * Changes the status alone. setVideoBioData replaces the URL and the rejection reason along with
 * it.
 */
export const updateUserVideoBioStatus = createAction('UPDATE_VIDEO_BIO_STATUS', (videoBioStatus: string | null) => ({
  payload: { videoBioStatus },
}));
export const setPhotosOfMyWork = createAction('SET_PHOTOS_OF_MY_WORK', (photosOfMyWork: WorkPhoto[]) => ({ payload: { photosOfMyWork } }));
export const setRequestedProfile = createAction('SET_REQUESTED_PROFILE', (requestedProfile: RequestedProfile | null) => ({
  payload: { requestedProfile },
}));
export const updateStreamInfo = createAction('UPDATE_STREAM_INFO', (chatMemberInfo: ChatMember) => ({ payload: { chatMemberInfo } }));
export const updateAllNotificationDisabled = createAction('UPDATE_ALL_NOTIFICATIONS_DISABLED', (allNotificationsDisabled: boolean) => ({
  payload: { allNotificationsDisabled },
}));
export const updateServiceAreas = createAction('UPDATE_SERVICE_AREAS', (serviceAreas: ServiceArea[]) => ({ payload: { serviceAreas } }));
export const updateRequiresTosAcceptance = createAction('UPDATE_REQUIRES_TOS_ACCEPTANCE', (requiresTosAcceptance: boolean) => ({
  payload: { requiresTosAcceptance },
}));

/**
 * Actions whose payload can go into the state unchanged. Add one only if each of its payload keys
 * is a field of ContractorState. updatePhoneConfirmed can't be here, for example: its key is
 * `confirmed`, but the field is phoneConfirmed.
 */
const isFieldUpdate = isAnyOf(
  updatePendingProfileChanges,
  updatePhoneNumber,
  updateAwaitedPhoneCode,
  updateShouldSeeAccountSetupCongrats,
  updateCanInstantBid,
  updateAreInstantBidsEnabled,
  updateCanOptInArdenic,
  updateIsRotamintIntegrated,
  updateIsAcceptingWelcomeCallFeedback,
  setVerifyCodeData,
  updateUserVideoBioStatus,
  setPhotosOfMyWork,
  setRequestedProfile,
  updateStreamInfo,
  updateAllNotificationDisabled,
  updateServiceAreas,
  updateRequiresTosAcceptance,
);

/**
 * Redux Toolkit wants each addCase before the first addMatcher, so new cases belong above the last
 * statement.
 */
export const contractor = createReducer(initialContractor, (on) => {
  on.addCase(setProfile, (state, { payload: { profileInfo } }) => {
    // Fields that contractorFromServer doesn't return, such as photosOfMyWork or verifyCodeData,
    // outlast a reload of the record.
    replaceFields(state, contractorFromServer(profileInfo));
    // Once the server reports no pending changes, the copy made on this device has nothing left to
    // wait for. While changes are pending it is kept, because the answer doesn't contain it.
    if (!profileInfo.has_pending_profile_changes) state.requestedProfile = null;
  });
  on.addCase(updateProfile, (state, { payload: { profileInfo } }) => {
    // The default applies only if photoUrl is undefined, and then the current picture stays. An
    // empty string would replace it.
    const { firstName, lastName, facebook, photoUrl = state.imageUrl } = profileInfo;
    // addressOf picks the address out of profileInfo. Spreading profileInfo itself would also put
    // photoUrl into the state, which has no such field.
    replaceFields(state, { firstName, lastName, facebook, imageUrl: photoUrl, ...addressOf(profileInfo) });
  });
  on.addCase(updateAccount, (state, { payload: { accountInfo } }) => {
    const { phoneNumber = '', email, language, usesMiles, usesMilitaryTime, firstDayOfWeek } = accountInfo;
    replaceFields(state, { phoneNumber, email, localeCode: language, usesMiles, usesMilitaryTime, firstDayOfWeek });
  });
  // Goes through addressOf, so that extra keys on the caller's object don't reach the state.
  on.addCase(updateAddress, (state, { payload }) => replaceFields(state, addressOf(payload.address)));
  // Adds the group or replaces the one stored for the same test. With { a: '1' } stored, test b
  // and group 2 give { a: '1', b: '2' }.
  on.addCase(updateABTestGroup, (state, { payload }) => {
    // The server sends an empty record as `[]`, so a new object is needed.
    state.abTestGroups = { ...state.abTestGroups, [payload.abTestName]: payload.abTestGroup };
  });
  // Goes one way: no action here sets it back to false, and setProfile doesn't touch it.
  on.addCase(updateCompletedCovidCourseSection, (state) => {
    state.completedCovidCourseSection = true;
  });
  // Hides the dialog at once, without a server answer. The field is also part of the server's
  // record, so the next setProfile decides anew.
  on.addCase(hidePriceChangePromotionDialog, (state) => {
    state.shouldSeePriceChangePromotionDialog = false;
  });
  on.addCase(setVideoBioData, (state, { payload }) => {
    // Picks three fields by name, so that anything else in the answer stays out of the state.
    const { videoBioUrl, videoBioStatus, videoBioRejectionReason } = payload.videoBioData;
    replaceFields(state, { videoBioUrl, videoBioStatus, videoBioRejectionReason });
  });
  on.addCase(updatePhoneConfirmed, (state, { payload }) => {
    state.phoneConfirmed = payload.confirmed;
  });
  // Sets both fields in one step, so the flag describes the address that is stored with it.
  on.addCase(updateEmailConfirmed, (state, { payload }) => {
    state.email = payload.email;
    state.emailConfirmed = payload.confirmed;
  });
  on.addCase(updateStatusMarketplaceSuspension, (state, { payload }) => {
    state.suspensionInfo.status = payload.status;
  });
  // Taking suspensionInfo out of the state still gives a draft, so assigning to its property is
  // recorded. Assigning to the variable itself would change nothing.
  on.addCase(updateCallInfoMarketplaceSuspension, ({ suspensionInfo }, { payload: { callInfo } }) => {
    // Builds the whole object, so it also works if there was no callInfo before. A detail that is
    // null or missing becomes false, which tells "loaded, but none" from the initial null. An
    // answer with only a scheduled_date gives that date, false and false.
    suspensionInfo.callInfo = {
      scheduledDate: callInfo?.scheduled_date ?? false,
      scheduledTime: callInfo?.scheduled_time ?? false,
      phoneNumber: callInfo?.phone_number ?? false,
    };
  });
  on.addCase(updateHideCongratulationsBannerMarketplaceSuspension, (state, { payload }) => {
    state.suspensionInfo.hideCongratulationBanner = payload.hideCongratulationBanner ?? false;
  });
  on.addCase(updateAgreedToPhotosOfMyWorkTerms, (state, { payload }) => {
    state.marketplaceApplicationId = payload.marketplaceApplicationId;
    state.aggredToPhotosOfMyWorkTerms = payload.agreedToTerms;
  });
  // Needs its own case because the payload key ends in Data and the state field doesn't.
  on.addCase(setInstantBidsSettings, (state, { payload }) => {
    state.instantBidsSettings = payload.instantBidsSettingsData;
  });
  // None of the actions with a case above is in isFieldUpdate, so an action is handled once.
  on.addMatcher(isFieldUpdate, (state, { payload }) => replaceFields(state, payload));
});

/**
 * Copies exactly the address keys, whatever else the object holds. ProfileInfo can be passed too,
 * since it includes an Address.
 */
const addressOf = ({ streetAddress, city, state, country, latitude, longitude }: Address): Address => ({
  streetAddress,
  city,
  state,
  country,
  latitude,
  longitude,
});
