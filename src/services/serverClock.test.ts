/*
 * Feeds `Date` headers to the clock correction and compares `now` with the expected time, while
 * the device's clock is held at noon.
 */
import { now } from '../utils/date';
import { answerRequests } from './answerRequests';
import { http } from './http';
import { followServerClock } from './serverClock';

followServerClock();

const noon = Date.parse('2024-05-01T12:00:00Z');

// The order matters, because the clock remembers earlier responses.
test.each([
  ['ignores a missing date', undefined, 0, '12:00:00'],
  ['ignores an invalid date', 'soon', 0, '12:00:00'],
  ['ignores another date format', '2024-05-01 15:00', 0, '12:00:00'],
  ['ignores the time of an unset clock', 'Thu, 01 Jan 1970 00:00:00 GMT', 0, '12:00:00'],
  ['ignores a time received after a sleep', 'Wed, 01 May 2024 11:00:00 GMT', 3600, '12:00:00'],
  ['ignores a delay of half a minute', 'Wed, 01 May 2024 11:59:30 GMT', 30, '12:00:00'],
  ['follows a time 40 minutes ahead', 'Wed, 01 May 2024 12:40:00 GMT', 0, '12:40:00'],
  ['ignores an old time from a cache', 'Wed, 01 May 2024 09:00:00 GMT', 0, '12:40:00'],
])('the clock %s: %s', async (_, date, secondsOnItsWay, expected) => {
  // The interceptor that sets `sentAt` is synchronous, so it reads this earlier time before the
  // clock moves to noon. With 3600 seconds the response exceeds the limit of 60 seconds and is
  // ignored; with 30 it is accepted, yet `now` must stay at noon.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(noon - secondsOnItsWay * 1000);
  answerRequests({ 'GET /home': { headers: date ? { date } : {} } });
  const answer = http.get('/home');
  clock.mockReturnValue(noon);
  await answer;
  expect(now().toISOString()).toBe(`2024-05-01T${expected}.000Z`);
  clock.mockRestore();
});
