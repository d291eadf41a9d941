import { clearCookies } from '../../../platform/cookies';
import { push } from '../../../platform/push';
import { logError } from '../../../utils/logError';

/** Dismisses the cleaner's push messages, and removes the cookies that log them in on the web site. */
export function clearPhone() {
  push.dismissAll().catch(logError);
  clearCookies();
}
