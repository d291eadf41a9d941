import { storage } from '../platform/storage';
import { updates } from '../platform/updates';
import { checkForUpdates } from './checkForUpdates';

jest.mock('../platform/updates', () => ({ updates: { areOffered: true, download: jest.fn(async () => false) } }));

const now = 1_800_000_000;

test.each([
  ['nothing', null, true],
  ['a time 23 hours ago', now - 23 * 3600, false],
  ['a time a day and a second ago', now - 24 * 3600 - 1, true],
  ['what is no number', 'soon', true],
])('with %s stored as the last check', async (_, last, isDue) => {
  jest.spyOn(Date, 'now').mockReturnValue(now * 1000);
  jest.mocked(updates.download).mockClear();
  await (last === null ? storage.removeItem('lastUpdatePromptTimestamp') : storage.setItem('lastUpdatePromptTimestamp', String(last)));

  await checkForUpdates();

  expect(updates.download).toHaveBeenCalledTimes(isDue ? 1 : 0);
  expect(await storage.getItem('lastUpdatePromptTimestamp')).toBe(isDue ? String(now) : String(last));
});
