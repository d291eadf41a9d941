import { loadMarketplaceApplication } from '../../../actions/application';
import { setContractorProfile } from '../../../actions/contractor';
import { getCustomers } from '../../../actions/customers';
import { getAllProjectTypes } from '../../../actions/projectTypes';
import { registerPushToken } from '../../../actions/pushToken';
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
import { fetchIdentifyData } from '../../../services/contractor';
import { setSessionHeaders } from '../../../services/requestDefaults';
import { openSession } from '../../../services/session';
import { logError } from '../../../utils/logError';
import { clearPhone } from './clearPhone';
import { type AuthLoaderParams, isAutomatic, loadContractor, minimumVersionCheck, sessionLogin } from './steps';
import { useKeepAccount } from './useKeepAccount';
import { useTermsOfServiceModal } from './useTermsOfServiceModal';

/** Returns a function that logs in and opens the app. It stops if a step fails or a newer log-in starts. */
export function useLogIn(params: AuthLoaderParams) {
  const dispatch = useAppDispatch();
  const { adminSession, adminId } = useAdminSession().authState;
  const { identifyUserToSegment } = useContractor();
  const keepAccount = useKeepAccount(params);
  const { showTermsOfServiceModal } = useTermsOfServiceModal();
  const { setParsedNotification } = useParsedNotification();

  /** Removes the previous cleaner's cookies and notifications, including a tapped one that hasn't been opened. */
  const forgetLastCleaner = () => {
    clearPhone();
    // The browser's other tabs would let the previous cleaner continue in the new session.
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
    const loading = loadContractor(params);
    // The app may open first. After a log-out, a late response must not be linked to the next cleaner's events.
    const identifyData = fetchIdentifyData().then((traits) => (isNewest() ? traits : null), logError);
    const contractor = await loading;
    if (!isNewest()) return;

    identifyUserToSegment(contractor.user_id, identifyData);
    const isOther = await keepAccount(contractor);
    await dispatch(setContractorProfile(contractor));
    // Must follow the record, because a thunk belongs to the cleaner in the store.
    dispatch(getCustomers());
    // After a sign-up, keep the invitation, because the home screen shows the host who sent it.
    if (!params.onboarding) dispatch(setVerifyCodeData(null));
    if (!adminSession && contractor.has_accepted_terms_of_service === false && contractor.phoneConfirmed === true)
      showTermsOfServiceModal();

    await dispatch(getAccountSuspensionCallStatus());
    // An administrator must not receive the cleaner's push messages.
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

/** Loads the app's code while the server responds, if the log-in will probably succeed. After a failure, the log-in loads it again. */
async function loadAppEarly(params: AuthLoaderParams) {
  if (!isAutomatic(params) || (await secureStorage.getItem('email'))) await loggedStack.load();
}
