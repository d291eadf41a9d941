import { clearCookies } from '../../../platform/cookies';
import { push } from '../../../platform/push';
import { keptDrafts } from '../../../utils/keptDrafts';
import { logError } from '../../../utils/logError';

/** What the phone itself holds of a cleaner who has left: messages in its tray, the log-in of the web site, and what was typed. */
export function clearPhone() {
  push.dismissAll().catch(logError);
  clearCookies();
  keptDrafts.forgetAll().catch(logError);
}
