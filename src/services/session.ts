import { AxiosError, isAxiosError } from 'axios';
import { deviceEvents } from '../utils/deviceEvents';
import { askForPassword } from '../utils/passwordQuestion';
import { isFoundWrong } from '../utils/requestError';
import { showSnackbar } from '../utils/snackbar';
import { isWithin } from '../utils/timing';
import { t } from '../utils/translation';
import { unsavedForms } from '../utils/unsavedForm';
import { logInAgain } from './auth';
import { createClient, http } from './http';

/** What is refused so soon after a renewal isn't refused because the session has ended. */
const JUST_NOW = 60_000;

type Session = {
  /** What has stood in the "Authorization" header, the newest last. */
  authorizations: unknown[];
  renewedAt: number;
  /** Under way: all that was refused meanwhile waits for the same one. */
  renewal?: Promise<string | undefined>;
};

/** From the end of a log-in to the log-out. */
let session: Session | undefined;

/** The authorizations of those who have logged out. */
const over = new Set<unknown>();

deviceEvents.on('onLogout', () => {
  for (const authorization of session?.authorizations ?? []) over.add(authorization);
  session = undefined;
});

const currentAuthorization = () => http.defaults.headers.common.Authorization;

/** The log-in is through: from now on the device logs in again by itself when the platform ends the session. */
export function openSession() {
  session = { authorizations: [currentAuthorization()], renewedAt: 0 };
}

/** Whether nobody waits any more for what was asked with this authorization. */
export const hasLoggedOut = (authorization: unknown) => over.has(authorization) && !session?.authorizations.includes(authorization);

/**
 * For what was refused with the status 401: gives the authorization with which to ask once more.
 * Nothing where that wouldn't help. When the device isn't let in again, the cleaner has to log in, and the log-in opens.
 */
export async function renewSession(refused: unknown): Promise<string | undefined> {
  if (!session?.authorizations.includes(refused)) return undefined;
  const current = currentAuthorization();
  if (refused !== current) return String(current);
  if (isWithin(JUST_NOW, session.renewedAt)) return undefined;
  session.renewal ??= renew(session);
  return session.renewal;
}

async function renew(own: Session): Promise<string | undefined> {
  try {
    // An administrator has logged in on a device that the account doesn't know.
    const isAdmin = Boolean(http.defaults.headers.common['Admin-Id']);
    const token = isAdmin ? undefined : ((await logInAgain().catch(ignoreRefusal)) ?? (await askForPassword()));
    if (own !== session) return undefined;
    if (!token) return openLogIn();
    const authorization = `Bearer ${token}`;
    http.defaults.headers.common.Authorization = authorization;
    own.authorizations.push(authorization);
    own.renewedAt = Date.now();
    return authorization;
  } finally {
    own.renewal = undefined;
  }
}

function ignoreRefusal(error: unknown): undefined {
  if (!isFoundWrong(error)) throw error;
}

function openLogIn(): undefined {
  // Who doesn't log in right there can still copy what they have typed: the log-in waits for the form to close.
  if (unsavedForms.areAny()) return;
  deviceEvents.emit('FormsCutOff');
  deviceEvents.emit('onLogout');
  showSnackbar({ type: 'info', message: t('hardwareAuthentication.reenterPassword') });
}

/** It doesn't try again: what is refused a second time is refused. */
const secondTry = createClient();

/** Sends once more what was refused only because the platform has ended the session. */
export function repeatInNewSession() {
  http.interceptors.response.use(undefined, async (error: unknown) => {
    const config = isAxiosError(error) && error.response?.status === 401 ? error.config : undefined;
    if (!config || config.isLogIn) throw error;
    const authorization = await renewSession(config.headers.Authorization).catch((cause) => {
      // Nobody has looked at the request itself: it isn't refused.
      throw AxiosError.from(cause, cause.code, config, cause.request, cause.response);
    });
    if (!authorization) throw error;
    config.headers.set('Authorization', authorization);
    return secondTry.request(config);
  });
}
