export { type DateFormats, formatDateToDisplay, getPreferredTimeFormatByLocale, type TimeFormat } from './display';
export { getDaysInMonth, getMonthsLong, getMonthsShort, getWeekDaysInitials } from './names';
export { offsetIn } from './offset';
export { type DateValue, fixDateTimeWithTimezone, getInitialDateTimeWithTimezone } from './timezone';
