import { AppState } from 'react-native';
import { push } from '../../../platform/push';
import { updatePushToken } from '../../../services/auth';
import { pushProjectId } from '../../../utils/config';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';
import { themeColors } from '../../../utils/themeColors';
import { wait } from '../../../utils/timing';

/** Timeout in ms. The push service's requests have none, so on a bad connection the app would never open. */
const PATIENCE = 5000;

let stopTrying = () => {};
deviceEvents.on('onLogout', () => stopTrying());

/**
 * Registers this phone for push messages, unless the server already has its token. If the permission or the connection is missing, tries
 * again whenever the cleaner returns to the app.
 */
export async function registerPushToken(knownToken: string | null): Promise<void> {
  stopTrying();
  if (!push.isAvailable) return;
  let isOver = false;
  const registerIf = async (isAllowed: boolean) => {
    if (!isAllowed) return;
    const token = await push.token(pushProjectId);
    // After a log-out, the request would belong to the next session, and an administrator's phone could receive a cleaner's messages.
    if (isOver) return;
    const sending = token && token !== knownToken ? updatePushToken(token) : Promise.resolve();
    sending.then(stopTrying, logError);
  };
  const answer = await ask().catch(logError);
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') isGranted().then(registerIf).catch(logError);
  });
  stopTrying = () => {
    isOver = true;
    subscription.remove();
  };
  await Promise.race([registerIf(answer === true).catch(logError), wait(PATIENCE)]);
}

const isGranted = async () => (await push.permission()) === 'granted';

/** Returns whether the cleaner allows push messages. */
async function ask(): Promise<boolean> {
  push.prepareChannel(themeColors.main).catch(logError);
  return (await isGranted()) || (await push.requestPermission()) === 'granted';
}
