import { useEffect, useEffectEvent } from 'react';
import { keepLeftCaptures } from '../../../actions/keepLocalCopy';
import { fetchNotifications } from '../../../actions/notifications';
import { updateUnreadOffersCount } from '../../../actions/offers';
import { setCleanerProfile } from '../../../actions/profile';
import { keepUnsavedWork } from '../../../actions/unsavedWork';
import { sendUnsentMedia } from '../../../actions/unsentMedia';
import { useAdminSession } from '../../../hooks/useAdminSession';
import { useChat } from '../../../hooks/useChat';
import { useDeviceEvent } from '../../../hooks/useDeviceEvent';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../reducers/store';
import { updateUser } from '../../../services/support';
import { keptDrafts } from '../../../utils/keptDrafts';
import { logError } from '../../../utils/logError';

/**
 * Starts the work of a session, e.g. the chat and the upload of unsent photos. Runs after each log-in, and again if the home screen
 * remounts, so each step must tolerate repetition.
 */
export function useSession() {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const { connectUserToStream } = useChat();
  const { id, email, firstName, lastName } = useAppSelector((state) => state.contractor);
  const sendUnsent = () => dispatch(sendUnsentMedia()).catch(logError);
  useMountEffect(() => {
    connectUserToStream();
    dispatch(setCleanerProfile());
    dispatch(updateUnreadOffersCount());
    dispatch(fetchNotifications());
    updateUser(email, `${firstName} ${lastName}`);
    sendUnsent();
    keepLeftCaptures().catch(logError);
    keptDrafts.begin(id).catch(logError);
    return keepUnsavedWork(store);
  });
  useDeviceEvent('MediaLeftUnsent', sendUnsent);
  useKeepEmail(email);
}

/** Stores a newly confirmed e-mail address, because the next start logs in with the stored one. */
function useKeepEmail(email: string) {
  const { adminSession } = useAdminSession().authState;
  const { hardwareAuthState, mergeHardwareAuthState } = useHardwareAuthContext();
  const keep = useEffectEvent(() => {
    if (email && !adminSession && email !== hardwareAuthState.email) mergeHardwareAuthState({ email });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only has to run when the address changes
  useEffect(() => keep(), [email]);
}
