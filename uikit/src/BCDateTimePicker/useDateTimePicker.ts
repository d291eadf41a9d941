import { useState } from 'react';
import { type DateValue, getDaysInMonth, getInitialDateTimeWithTimezone } from '../date';
import { type Bounds, keepWithin, reaches } from './bounds';
import { addDays, startOfDay } from './days';

export type PickerOptions = Bounds & { timezone?: string; value?: DateValue | null };

export type DateTimePickerState = ReturnType<typeof useDateTimePicker>;

/** Manages the date being edited. With a time zone, all dates in the picker are shifted: the device shows them with that zone's time. */
export function useDateTimePicker({ minimumDate, maximumDate, timezone, value }: PickerOptions) {
  const readClock = () => getInitialDateTimeWithTimezone(undefined, timezone);
  const [now, setNow] = useState(readClock);
  const initialDate = getInitialDateTimeWithTimezone(value, timezone, now);
  const [editedDate, selectDate] = useDateFrom(initialDate);

  const bounds: Bounds = {
    minimumDate: minimumDate && getInitialDateTimeWithTimezone(minimumDate, timezone),
    maximumDate: maximumDate && getInitialDateTimeWithTimezone(maximumDate, timezone),
  };
  const activeDate = keepWithin(bounds, editedDate);
  const year = activeDate.getFullYear();
  const month = activeDate.getMonth();

  const selectTime = (hour: number, minutes: number) => selectDate(atTime(activeDate, hour, minutes));
  const moveTo = (newYear: number, newMonth: number) => {
    const day = Math.min(activeDate.getDate(), getDaysInMonth(newYear, newMonth));
    selectDate(atTime(new Date(newYear, newMonth, day), activeDate.getHours(), activeDate.getMinutes()));
  };

  return {
    activeDate,
    initialDate,
    bounds,
    /** Makes a picker without a value start at the current time. Called when it opens. */
    startFromNow: () => {
      const isUntouched = editedDate.getTime() === initialDate.getTime();
      if (isUntouched) setNow(readClock());
    },
    resetToInitialDate: () => selectDate(initialDate),

    isEnabledToSelectDate: (date: Date) => reaches(bounds, startOfDay(date), addDays(date, 1)),
    isEnabledToSelectMonth: (index: number) => reaches(bounds, new Date(year, index), new Date(year, index + 1)),
    isEnabledToSelectYear: (one: number) => reaches(bounds, new Date(one, 0), new Date(one + 1, 0)),

    /** Returns this day with the time of day that is being edited. */
    atActiveTime: (day: Date) => keepWithin(bounds, atTime(day, activeDate.getHours(), activeDate.getMinutes())),
    selectDate,
    selectHour: (hour: number) => selectTime(hour, activeDate.getMinutes()),
    selectMinutes: (minutes: number) => selectTime(activeDate.getHours(), minutes),
    selectAmPm: (half: 'AM' | 'PM') => selectTime((activeDate.getHours() % 12) + (half === 'PM' ? 12 : 0), activeDate.getMinutes()),
    selectMonth: (index: number) => moveTo(year, index),
    selectYear: (one: number) => moveTo(one, month),
    setNextMonth: () => moveTo(year, month + 1),
    setPreviousMonth: () => moveTo(year, month - 1),
    setNextYear: () => moveTo(year + 1, month),
    setPreviousYear: () => moveTo(year - 1, month),
  };
}

/** State for a date that is reset when `start` changes. */
export function useDateFrom(start: Date) {
  const [date, setDate] = useState(start);
  const [startTime, setStartTime] = useState(start.getTime());
  if (!Object.is(startTime, start.getTime())) {
    setStartTime(start.getTime());
    setDate(start);
  }
  return [date, setDate] as const;
}

const atTime = (date: Date, hour: number, minutes: number) => new Date(date.getFullYear(), date.getMonth(), date.getDate(), hour, minutes);
