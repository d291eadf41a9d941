import { loadMarketplaceApplication } from '../../../actions/application';
import { setContractorProfile } from '../../../actions/contractor';
import { getCustomers } from '../../../actions/customers';
import { getAllProjectTypes } from '../../../actions/projectTypes';
import { getAllLanguagesServerTranslation } from '../../../actions/serverTranslation';
import { getAccountSuspensionCallStatus } from '../../../actions/suspension';
import { useAdminSession } from '../../../hooks/useAdminSession';
import { useContractor } from '../../../hooks/useContractor';
import { useParsedNotification } from '../../../hooks/useParsedNotification';
import { loggedStack } from '../../../navigation/loggedStack';
import { otherTabs } from '../../../platform/otherTabs';
import { secureStorage } from '../../../platform/secureStorage';
import { setVerifyCodeData } from '../../../reducers/contractor';
import { updateIsLoggedIn } from '../../../reducers/navigation';
import { forgetNotifications } from '../../../reducers/notification';
import { useAppDispatch } from '../../../reducers/store';
import { setSessionHeaders } from '../../../services/requestDefaults';
import { openSession } from '../../../services/session';
import { logError } from '../../../utils/logError';
import { clearPhone } from './clearPhone';
import { registerPushToken } from './pushToken';
import { type AuthLoaderParams, isAutomatic, loadContractor, minimumVersionCheck, sessionLogin } from './steps';
import { useKeepAccount } from './useKeepAccount';
import { useTermsOfServiceModal } from './useTermsOfServiceModal';

/** The way into the app, one step after another. A step that fails ends it, and so does a newer log-in. */
export function useLogIn(params: AuthLoaderParams) {
  const dispatch = useAppDispatch();
  const { adminSession, adminId } = useAdminSession().authState;
  const { identifyUserToSegment } = useContractor();
  const keepAccount = useKeepAccount(params);
  const { showTermsOfServiceModal } = useTermsOfServiceModal();
  const { setParsedNotification } = useParsedNotification();

  /** What has come for the last cleaner, and what they have tapped, is none of the next one's business. */
  const forgetLastCleaner = () => {
    clearPhone();
    // There the last one would go on in the next one's session.
    otherTabs.tellLogOut();
    setParsedNotification(null);
    dispatch(forgetNotifications());
  };

  return async (isNewest: () => boolean) => {
    loadAppEarly(params).catch(() => {});
    await minimumVersionCheck();
    const authorization = params.accessToken || (await sessionLogin(params));
    if (!isNewest()) return;
    setSessionHeaders(authorization, adminSession ? adminId : null);
    const contractor = await loadContractor(params);

    await identifyUserToSegment(contractor.user_id);
    const isOther = await keepAccount(contractor);
    dispatch(getCustomers());
    await dispatch(setContractorProfile(contractor));
    // After a sign-up the home screen tells which host the cleaner works with now.
    if (!params.onboarding) dispatch(setVerifyCodeData(null));
    if (contractor.has_accepted_terms_of_service === false && contractor.phoneConfirmed === true) showTermsOfServiceModal();

    await dispatch(getAccountSuspensionCallStatus());
    // The cleaner's push messages are none of an administrator's business.
    if (!adminSession) await registerPushToken(contractor.expoPushToken);
    await loggedStack.load();
    if (!isNewest()) return;
    if (isOther) forgetLastCleaner();
    openSession();
    dispatch(updateIsLoggedIn(true));

    dispatch(getAllProjectTypes());
    dispatch(getAllLanguagesServerTranslation());
    dispatch(loadMarketplaceApplication()).catch(logError);
  };
}

/** On its way while the platform answers, for whom it will probably let in. Should it fail, the log-in asks for it again at its end. */
async function loadAppEarly(params: AuthLoaderParams) {
  if (!isAutomatic(params) || (await secureStorage.getItem('email'))) await loggedStack.load();
}
