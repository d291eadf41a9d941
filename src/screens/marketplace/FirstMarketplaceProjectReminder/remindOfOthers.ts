import type { FirstProjectReminder } from '../../../services/reminders';
import { appEnv } from '../../../utils/config';
import { deviceEvents } from '../../../utils/deviceEvents';
import { navigate } from '../../../utils/navigation';

/** Of each customer the cleaner hears once, with a pause between them. A log-out ends it. */
export function remindOfOthers(reminders: FirstProjectReminder[], { customer }: FirstProjectReminder) {
  const left = reminders.filter((one) => one.customer.userId !== customer.userId);
  if (left.length === 0) return;
  const timer = setTimeout(
    () => {
      stop();
      navigate('FirstMarketplaceProjectReminder', { reminders: left });
    },
    appEnv === 'testing' || appEnv === 'automation' ? 0 : 2000,
  );
  const stop = deviceEvents.on('onLogout', () => {
    clearTimeout(timer);
    stop();
  });
}
