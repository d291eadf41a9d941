import { push } from '../../../platform/push';
import { updatePushToken } from '../../../services/auth';
import { pushProjectId } from '../../../utils/config';
import { logError } from '../../../utils/logError';
import { themeColors } from '../../../utils/themeColors';
import { wait } from '../../../utils/timing';

/** The push service's requests have no time limit: on a bad connection the app would never open. */
const PATIENCE = 5000;

/** Lets the platform send push messages to this phone, unless it can already. */
export async function registerPushToken(knownToken: string | null): Promise<void> {
  if (!push.isAvailable || !(await isAllowed().catch(logError))) return;
  const registration = push.token(pushProjectId).then((token) => {
    if (token && token !== knownToken) updatePushToken(token).catch(logError);
  }, logError);
  await Promise.race([registration, wait(PATIENCE)]);
}

/** False when the cleaner wants no messages. */
async function isAllowed(): Promise<boolean> {
  push.prepareChannel(themeColors.main).catch(logError);
  return (await push.permission()) === 'granted' || (await push.requestPermission()) === 'granted';
}
