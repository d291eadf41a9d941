import { formatDateToDisplay, type TimeFormat } from '../../date';
import type { Bounds } from '../bounds';
import { addDays, daysBetween } from '../days';

export type WheelEntry<Value> = { label: string; value: Value };

/** An array, or an object that creates entries on request, because a wheel renders only a few of them. */
export type WheelEntries<Value> = { readonly length: number; at: (index: number) => WheelEntry<Value> | undefined };

export type DateWindow = { first: Date; length: number };

const usualLength = 60;
const daysBefore = 30;

/** Returns the days of the date wheel: all between two bounds, otherwise 60 days that start or end at a close bound. */
export function dateWindow(activeDate: Date, { minimumDate, maximumDate }: Bounds): DateWindow {
  const isNear = (bound: Date) => Math.abs(daysBetween(bound, activeDate)) <= daysBefore;

  if (minimumDate && maximumDate) return { first: minimumDate, length: Math.max(daysBetween(minimumDate, maximumDate) + 1, 1) };
  if (minimumDate && isNear(minimumDate)) return { first: minimumDate, length: usualLength };
  if (maximumDate && isNear(maximumDate)) return { first: addDays(maximumDate, 1 - usualLength), length: usualLength };
  return { first: addDays(activeDate, -daysBefore), length: usualLength };
}

export const dateEntries = ({ first, length }: DateWindow, locale: string): WheelEntries<Date> => ({
  length,
  at: (index) => {
    const day = addDays(first, index);
    return { label: formatDateToDisplay(locale, false, day).date, value: day };
  },
});

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** On a 12-hour clock, each label occurs twice. */
export const hourEntries = (format: TimeFormat): WheelEntry<number>[] =>
  Array.from({ length: 24 }, (_, hour) => ({ label: twoDigits(format === '24h' ? hour : hour % 12 || 12), value: hour }));

export const minuteEntries: WheelEntry<number>[] = Array.from({ length: 60 }, (_, minute) => ({ label: twoDigits(minute), value: minute }));

export const halfDayEntries: WheelEntry<'AM' | 'PM'>[] = [
  { label: 'AM', value: 'AM' },
  { label: 'PM', value: 'PM' },
];
