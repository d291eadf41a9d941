const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Returns the parts of a date in local time, as strings. */
export const SplitData = (date: Date) => ({
  day: twoDigits(date.getDate()),
  month: twoDigits(date.getMonth() + 1),
  year: String(date.getFullYear()),
});

/** Uses 3 a.m., because in some time zones midnight doesn't exist on the day when clocks change. */
export const getDataFromSeparatedString = (day: string, month: string, year: string) =>
  new Date(Number(year), Number(month) - 1, Number(day), 3);

export const parseObjectValuesToString = (values: Readonly<Record<string, unknown>>) =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [key, String(value)]));
