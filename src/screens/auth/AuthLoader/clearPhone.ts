import { clearCookies } from '../../../platform/cookies';
import { push } from '../../../platform/push';
import { logError } from '../../../utils/logError';

/** What the phone itself holds of a cleaner who has left: messages in its tray, and the log-in of the web site. */
export function clearPhone() {
  push.dismissAll().catch(logError);
  clearCookies();
}
