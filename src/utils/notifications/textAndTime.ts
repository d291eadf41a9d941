import type { NotificationRecord } from '../../services/notifications';
import { dayjs } from '../date';
import { fieldOf } from './parsers';

export const textOf = ({ data }: NotificationRecord) => String(fieldOf(data, 'body') || '');

/** Only `utc_created_at` is converted to the device's time zone. `created_at` is shown as the server sent it. */
export function sentTimeOf({ utc_created_at, created_at }: NotificationRecord) {
  if (utc_created_at) return dayjs.utc(utc_created_at).local();
  return created_at ? dayjs.utc(created_at) : dayjs();
}
