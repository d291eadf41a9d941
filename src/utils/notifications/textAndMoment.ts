import type { NotificationRecord } from '../../services/notifications';
import { dayjs } from '../date';
import { isFields } from './parsers';

/** Older notifications keep their text deeper. */
export const textOf = ({ data }: NotificationRecord) => String(data.body || (isFields(data.raw) && data.raw.body) || '');

/** Only the newer of the two times is converted to the phone's zone: the other one is shown as the platform wrote it. */
export function momentOf({ utc_created_at, created_at }: NotificationRecord) {
  if (utc_created_at) return dayjs.utc(utc_created_at).local();
  return created_at ? dayjs.utc(created_at) : dayjs();
}
