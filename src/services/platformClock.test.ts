/*
 * Sends one request per row and checks what `now` returns once the answer's `date` header has been
 * seen. The phone's clock is mocked: it stands before noon by the travel time when the request
 * leaves, and at noon when the answer arrives.
 */
import { now } from '../utils/date';
import { answerRequests } from './answerRequests';
import { http } from './http';
import { followPlatformClock } from './platformClock';

followPlatformClock();

const noon = Date.parse('2024-05-01T12:00:00Z');

// The order matters, because the clock remembers earlier responses.
test.each([
  ['no time, as a browser may hide it', undefined, 0, '12:00:00'],
  ['what is no time', 'soon', 0, '12:00:00'],
  ['a time in another form', '2024-05-01 15:00', 0, '12:00:00'],
  ['the time of a clock that was never set', 'Thu, 01 Jan 1970 00:00:00 GMT', 0, '12:00:00'],
  ['the right time, after half a minute on its way', 'Wed, 01 May 2024 11:59:30 GMT', 30, '12:00:00'],
  ['a time over which the phone has slept', 'Wed, 01 May 2024 11:59:40 GMT', 3600, '12:00:00'],
  ['a time 40 minutes ahead', 'Wed, 01 May 2024 12:40:00 GMT', 0, '12:40:00'],
  ['an old time, from a cache', 'Wed, 01 May 2024 09:00:00 GMT', 0, '12:40:00'],
])('when an answer tells %s: %s', async (_, date, secondsOnItsWay, expected) => {
  // With 3600 seconds the request leaves at 11:00, far beyond the allowed minute, so its date is
  // ignored.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(noon - secondsOnItsWay * 1000);
  answerRequests({ 'GET /home': { headers: date ? { date } : {} } });
  const answer = http.get('/home');
  // The request interceptor is synchronous, so `sentAt` is already taken when the clock moves on.
  clock.mockReturnValue(noon);
  await answer;
  expect(now().toISOString()).toBe(`2024-05-01T${expected}.000Z`);
  clock.mockRestore();
});
