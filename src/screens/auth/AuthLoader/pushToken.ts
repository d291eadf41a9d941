import { AppState } from 'react-native';
import { push } from '../../../platform/push';
import { updatePushToken } from '../../../services/auth';
import { pushProjectId } from '../../../utils/config';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';
import { themeColors } from '../../../utils/themeColors';
import { wait } from '../../../utils/timing';

/** The push service's requests have no time limit: on a bad connection the app would never open. */
const PATIENCE = 5000;

let stopTrying = () => {};
deviceEvents.on('onLogout', () => stopTrying());

/**
 * Lets the platform send push messages to this phone, unless it can already. Where the cleaner allows them only later, in the phone's
 * settings, or the connection was missing, that is made up for when they come back to the app.
 */
export async function registerPushToken(knownToken: string | null): Promise<void> {
  stopTrying();
  if (!push.isAvailable) return;
  let isOver = false;
  const registerIf = async (isAllowed: boolean) => {
    if (!isAllowed) return;
    const token = await push.token(pushProjectId);
    // An administrator who has come since would get the messages of the cleaner they look after.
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

/** False when the cleaner wants no messages. */
async function ask(): Promise<boolean> {
  push.prepareChannel(themeColors.main).catch(logError);
  return (await isGranted()) || (await push.requestPermission()) === 'granted';
}
