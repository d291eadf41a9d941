import { AppState } from 'react-native';
import { push } from '../platform/push';
import { updatePushToken } from '../services/auth';
import { pushProjectId } from '../utils/config';
import { deviceEvents } from '../utils/deviceEvents';
import { logError } from '../utils/logError';
import { themeColors } from '../utils/themeColors';

/** Undefined after a log-out and in an administrator's session, because this phone must not receive the cleaner's messages then. */
let session: { serverToken: string | null; isRegistered: boolean } | undefined;
deviceEvents.on('onLogout', () => {
  session = undefined;
});

/**
 * Registers this phone for push messages, unless the server already has its token. If the permission or the connection is missing, tries
 * again whenever the cleaner returns to the app.
 */
export async function registerPushToken(serverToken: string | null): Promise<void> {
  if (!push.isAvailable) return;
  push.prepareChannel(themeColors.main).catch(logError);
  await ask().catch(logError);
  session = { serverToken, isRegistered: false };
  // The push service may take long or not respond at all, so don't wait for the token.
  register();
}

/** Registers this phone again if another one has replaced its token. The server stores one token per cleaner. */
export async function renewPushToken(serverToken: string | null): Promise<void> {
  if (!session || session.serverToken === serverToken) return;
  session = { serverToken, isRegistered: false };
  await register();
}

AppState.addEventListener('change', (state) => {
  if (state === 'active') register();
});

async function register(): Promise<void> {
  const own = session;
  if (!own || own.isRegistered) return;
  try {
    if (!(await isGranted())) return;
    const token = await push.token(pushProjectId);
    // After a log-out, the request would belong to the next session.
    if (own !== session) return;
    const sending = token === own.serverToken ? Promise.resolve() : updatePushToken(token);
    sending.then(() => Object.assign(own, { serverToken: token, isRegistered: true }), logError);
  } catch (error) {
    logError(error);
  }
}

const isGranted = async () => (await push.permission()) === 'granted';

const ask = async () => (await isGranted()) || push.requestPermission();
