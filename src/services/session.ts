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
import { isAdminSession } from './requestDefaults';

/** In milliseconds. A refusal this soon after a renewal has another reason than an expired session. */
const JUST_NOW = 60_000;

type Session = {
  /** Values of the "Authorization" header, the newest last. */
  authorizations: unknown[];
  renewedAt: number;
  /** Renewal in flight, shared by all refused requests. */
  renewal?: Promise<string | undefined>;
};

/** Set from the end of a log-in until the log-out. */
let session: Session | undefined;

/** Authorizations of cleaners who have logged out. */
const over = new Set<unknown>();

deviceEvents.on('onLogout', () => {
  for (const authorization of session?.authorizations ?? []) over.add(authorization);
  session = undefined;
});

const currentAuthorization = () => http.defaults.headers.common.Authorization;

/** Starts a session at the end of a log-in. If the server ends it, the device logs in again by itself. */
export function openSession() {
  session = { authorizations: [currentAuthorization()], renewedAt: 0 };
}

/** Whether a request with this authorization belongs to a cleaner who has logged out. */
export const hasLoggedOut = (authorization: unknown) => over.has(authorization) && !session?.authorizations.includes(authorization);

/**
 * Renews the session after a response with status 401. Returns the authorization for a retry, or undefined if a retry wouldn't help. If the
 * server doesn't let the device in again, asks for the password or opens the log-in.
 */
export async function renewSession(refused: unknown): Promise<string | undefined> {
  if (!session?.authorizations.includes(refused)) return undefined;
  const current = currentAuthorization();
  // Another request has already renewed the session.
  if (refused !== current) return String(current);
  if (isWithin(JUST_NOW, session.renewedAt)) return undefined;
  session.renewal ??= renew(session);
  return session.renewal;
}

async function renew(own: Session): Promise<string | undefined> {
  try {
    // An administrator's device isn't registered for the cleaner's account.
    const token = isAdminSession() ? undefined : ((await logInAgain().catch(ignoreRefusal)) ?? (await askForPassword()));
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
  // Keep the form open, so that the cleaner can copy the text. The log-in opens with the first refusal after the form has closed.
  if (unsavedForms.areAny()) return;
  // Some drafts, e.g. of a job's times, don't count as unsaved forms.
  deviceEvents.emit('FormsCutOff');
  deviceEvents.emit('onLogout');
  showSnackbar({ type: 'info', message: t('hardwareAuthentication.reenterPassword') });
}

/** Client that doesn't retry: a request that is refused twice has failed. */
const secondTry = createClient();

/** Retries requests that were only refused because the server has ended the session. */
export function repeatInNewSession() {
  http.interceptors.response.use(undefined, async (error: unknown) => {
    const config = isAxiosError(error) && error.response?.status === 401 ? error.config : undefined;
    if (!config || config.isLogIn) throw error;
    const authorization = await renewSession(config.headers.Authorization).catch((cause) => {
      // The server hasn't checked the request itself, so it doesn't count as refused.
      throw AxiosError.from(cause, cause.code, config, cause.request, cause.response);
    });
    if (!authorization) throw error;
    config.headers.set('Authorization', authorization);
    return secondTry.request(config);
  });
}
