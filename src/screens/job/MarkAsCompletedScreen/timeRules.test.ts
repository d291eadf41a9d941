import { dayjs } from '../../../utils/date';
import { t } from '../../../utils/translation';
import { futureTimeError, validateHourlyProject } from './timeRules';

const start = dayjs('2024-05-01T10:00:00Z');
const limits = { minHourlyAssignmentDuration: 30, maxHourlyAssignmentDuration: 60 };

test.each([
  [0, limits, 'The time you finished cannot be earlier than the time you started the project.'],
  [30, limits, 'Your project should have at least 30 minutes of duration.'],
  [31, limits, undefined],
  [60, limits, undefined],
  [61, limits, 'Please review the times entered and try again.'],
  [600, { minHourlyAssignmentDuration: null, maxHourlyAssignmentDuration: null }, undefined],
])('a job of %d minutes with the limits %j gets the message "%s"', (minutes, bounds, message) => {
  const project = { ...bounds, startedAt: start.toISOString(), finishedAt: start.add(minutes, 'minute') };
  expect(validateHourlyProject(project, t)?.message).toBe(message);
});

test.each([
  ['2024-05-01T23:30:00Z', ''],
  ['2024-05-01T23:31:00Z', 'Please select a time in the past.'],
  // Still the same day in Miami, but the next day in London.
  ['2024-05-02T01:00:00Z', 'Please select a time in the past.'],
  ['2024-05-02T05:00:00Z', 'Please select a date in the past.'],
])('the time %s gets the message "%s"', (time, message) => {
  jest.useFakeTimers({ now: new Date('2024-05-01T23:30:20Z') });
  // The property's time zone, and an unknown one, for which the device's is used.
  for (const zone of ['America/New_York', 'Nowhere/Land']) expect(futureTimeError(time, zone, t)).toBe(message);
  jest.useRealTimers();
});
