import { type ReactNode, useEffect } from 'react';
import { z } from 'zod';
import { connectEventSocket } from '../platform/eventSocket';
import { updateEmailConfirmed } from '../reducers/contractor';
import { useAppDispatch, useAppSelector } from '../reducers/store';
import { appEnv, websocketUrl } from '../utils/config';
import { logError } from '../utils/logError';
import { showSnackbar } from '../utils/snackbar';
import { t } from '../utils/translation';

const isAllowed = appEnv === 'production' ? /^(wss|https):/i.test(websocketUrl) : websocketUrl !== '';

/** One connection for the app's whole run, whoever is logged in. */
const socket = isAllowed ? connectEventSocket(websocketUrl) : undefined;

const emailConfirmed = z.object({ newEmail: z.string().min(1) });

/** Listens for what the platform tells the logged-in cleaner. */
export function WebsocketContext({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const encryptedUserId = useAppSelector((state) => state.contractor.encryptedUserId);

  useEffect(() => {
    if (!encryptedUserId) return;
    return socket?.on(`email-confirmed:${encryptedUserId}`, (payload) => {
      const { data, error } = emailConfirmed.safeParse(payload);
      if (!data) return logError(error);
      dispatch(updateEmailConfirmed(data.newEmail));
      showSnackbar({ type: 'success', message: t('emailAndPhoneConfirmationFlow.emailConfirmed') });
    });
  }, [encryptedUserId, dispatch]);

  return children;
}
