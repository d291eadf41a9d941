import type { NotificationRecord } from '../../services/notifications';
import { dayjs } from '../date';
import { fieldOf } from './parsers';

export const textOf = ({ data }: NotificationRecord) => String(fieldOf(data, 'body') || '');

/** Only the newer of the two times is converted to the phone's zone: the other one is shown as the platform wrote it. */
export function momentOf({ utc_created_at, created_at }: NotificationRecord) {
  if (utc_created_at) return dayjs.utc(utc_created_at).local();
  return created_at ? dayjs.utc(created_at) : dayjs();
}
