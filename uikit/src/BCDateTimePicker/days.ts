/** Functions for calendar days in the device's time zone. Daylight saving time doesn't affect the results. */

export const startOfDay = (date: Date) => addDays(date, 0);

export const addDays = (date: Date, days: number) => new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

export const daysBetween = (from: Date, to: Date) => dayNumber(to) - dayNumber(from);

const dayNumber = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / 86_400_000;
