import { push } from '../../../platform/push';
import { updatePushToken } from '../../../services/auth';
import { pushProjectId } from '../../../utils/config';
import { logError } from '../../../utils/logError';
import { themeColors } from '../../../utils/themeColors';

/** Lets the platform send push messages to this phone, unless it can already. */
export async function registerPushToken(knownToken: string | null): Promise<void> {
  if (!push.isAvailable) return;
  const token = await registerForPushNotifAndGetPushToken().catch(logError);
  if (token && token !== knownToken) updatePushToken(token).catch(logError);
}

/** Nothing when the cleaner wants no messages. */
async function registerForPushNotifAndGetPushToken(): Promise<string | undefined> {
  push.prepareChannel(themeColors.main).catch(logError);
  const isAllowed = (await push.permission()) === 'granted' || (await push.requestPermission()) === 'granted';
  return isAllowed ? push.token(pushProjectId) : undefined;
}
