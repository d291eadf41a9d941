import { type ReactNode, useEffect } from 'react';
import { z } from 'zod';
import { connectEventSocket, type EventSocket } from '../platform/eventSocket';
import { updateEmailConfirmed } from '../reducers/contractor';
import { useAppDispatch, useAppSelector } from '../reducers/store';
import { appEnv, websocketUrl } from '../utils/config';
import { logError } from '../utils/logError';
import { showSnackbar } from '../utils/snackbar';
import { t } from '../utils/translation';

const isAllowed = appEnv === 'production' ? /^(wss|https):/i.test(websocketUrl) : websocketUrl !== '';

let socket: EventSocket | undefined;

/** One connection, from the first log-in to the end of the run, whoever is logged in. */
function eventSocket() {
  if (isAllowed) socket ??= connectEventSocket(websocketUrl);
  return socket;
}

const emailConfirmed = z.object({ newEmail: z.string().min(1) });

/** Listens for what the platform tells the logged-in cleaner. */
export function WebsocketContext({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const encryptedUserId = useAppSelector((state) => state.contractor.encryptedUserId);

  useEffect(() => {
    if (!encryptedUserId) return;
    return eventSocket()?.on(`email-confirmed:${encryptedUserId}`, (payload) => {
      const { data, error } = emailConfirmed.safeParse(payload);
      if (!data) return logError(error);
      dispatch(updateEmailConfirmed(data.newEmail));
      showSnackbar({ type: 'success', message: t('emailAndPhoneConfirmationFlow.emailConfirmed') });
    });
  }, [encryptedUserId, dispatch]);

  return children;
}
