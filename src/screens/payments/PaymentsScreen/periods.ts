import { dayjs } from '../../../utils/date';
import type { Translate } from '../../../utils/translation';

const labels = {
  currentMonth: 'dropdown.currentMonthCapitalized',
  lastMonth: 'dropdown.lastMonthCapitalized',
  yearToDate: 'dropdown.yearToDateCapitalized',
  lastYear: 'dropdown.lastYearCapitalized',
  all: 'dropdown.allTimeCapitalized',
  custom: 'dropdown.customDateRange',
};

export type Period = keyof typeof labels;

export const periodOptions = (t: Translate) =>
  Object.entries(labels).map(([value, label]) => ({ label: t(label), value: value as Period }));

/** Returns the dates of a custom period in the device's time zone. The server knows those of the other periods. */
export const rangeParams = (period: Period | undefined, start?: Date | null, end?: Date | null) =>
  period === 'custom' && start && end ? { date_end: day(end), date_start: day(start) } : {};

const day = (date: Date) => dayjs(date).format('YYYY-MM-DD');
