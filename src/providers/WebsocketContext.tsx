import { type ReactNode, useEffect } from 'react';
import { keepConfirmedEmail, refreshContractorQuietly } from '../actions/contractor';
import { useAppState } from '../hooks/useAppState';
import { connectEventSocket, type EventSocket } from '../platform/eventSocket';
import { useAppDispatch, useAppSelector } from '../reducers/store';
import { appEnv, websocketUrl } from '../utils/config';
import { readConfirmedEmail } from '../utils/confirmedEmail';
import { showSnackbar } from '../utils/snackbar';
import { t } from '../utils/translation';

const isAllowed = appEnv === 'production' ? /^(wss|https):/i.test(websocketUrl) : websocketUrl !== '';

let socket: EventSocket | undefined;

/** Returns the connection. It opens after the first log-in and stays open until the app closes, even if another cleaner logs in. */
function eventSocket() {
  if (isAllowed) socket ??= connectEventSocket(websocketUrl);
  return socket;
}

/** Listens for server events about the logged-in cleaner. */
export function WebsocketContext({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { encryptedUserId, emailConfirmed } = useAppSelector((state) => state.contractor);

  // The cleaner opens the confirmation link outside the app. In the background, the app may miss the event.
  useAppState({
    onAppStateActive: () => {
      if (encryptedUserId && !emailConfirmed) dispatch(refreshContractorQuietly());
    },
  });

  useEffect(() => {
    if (!encryptedUserId) return;
    return eventSocket()?.on(`email-confirmed:${encryptedUserId}`, (payload) => {
      const newEmail = readConfirmedEmail(payload);
      if (!newEmail) return;
      dispatch(keepConfirmedEmail(newEmail));
      showSnackbar({ type: 'success', message: t('emailAndPhoneConfirmationFlow.emailConfirmed') });
    });
  }, [encryptedUserId, dispatch]);

  return children;
}
