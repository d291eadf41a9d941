export type Bounds = { minimumDate?: Date; maximumDate?: Date };

export function keepWithin({ minimumDate, maximumDate }: Bounds, date: Date) {
  if (minimumDate && date < minimumDate) return minimumDate;
  return maximumDate && date > maximumDate ? maximumDate : date;
}

/** Whether any moment from `start` until just before `end` can be chosen. */
export const reaches = ({ minimumDate, maximumDate }: Bounds, start: Date, end: Date) =>
  !(minimumDate && end <= minimumDate) && !(maximumDate && start > maximumDate);
