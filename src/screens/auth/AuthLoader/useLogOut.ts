/*
 * Logs out in a fixed order: chat first, then the stored account or the session, then the local
 * data, and last the login screen and the store. Each awaited step has its own catch, so a failure
 * is logged and the clearing after it still runs.
 */
import { useAdminSession } from '../../../hooks/useAdminSession';
import { useChat } from '../../../hooks/useChat';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { device } from '../../../platform/device';
import { otherTabs } from '../../../platform/otherTabs';
import { resetStore } from '../../../reducers/rootReducer';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { endSession, forgetTokens } from '../../../services/auth';
import { clearSessionHeaders } from '../../../services/requestDefaults';
import { logError } from '../../../utils/logError';
import { queryClient } from '../../../utils/queryClient';
import { clearPhone } from './clearPhone';

/** Returns a function that logs out, even if the server can't be reached. */
export function useLogOut(showLogin: () => void) {
  const dispatch = useAppDispatch();
  const accountDeleted = useAppSelector((state) => state.navigation.accountDeleted);
  const { forgetAccount } = useHardwareAuthContext();
  const { disconnectUser } = useChat();
  const { adminSession } = useAdminSession().authState;

  return async () => {
    await disconnectUser().catch(logError);
    if (accountDeleted) await forgetAccount().catch(logError);
    // An admin session leaves the phone's own session unchanged.
    else await (adminSession ? forgetTokens() : endSession()).catch(logError);
    // Cleared only after the step above has settled, so that a request it sends can still use the
    // session headers. After a failure they are cleared as well.
    clearSessionHeaders();
    await device.renewId().catch(logError);
    clearPhone();
    otherTabs.tellLogOut();
    queryClient.clear();
    showLogin();
    dispatch(resetStore());
  };
}
