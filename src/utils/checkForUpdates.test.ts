/*
 * Runs the update check with a fixed clock and a mocked download, then checks whether a download
 * was tried and which time is left in storage.
 */
import { storage } from '../platform/storage';
import { updates } from '../platform/updates';
import { checkForUpdates } from './checkForUpdates';

// `download` resolves to false, so a due check ends before the alert and the restart.
jest.mock('../platform/updates', () => ({ updates: { areOffered: true, download: jest.fn(async () => false) } }));

const now = 1_800_000_000;

test.each([
  ['runs the first time', null, true],
  ['is skipped 23 hours after the last one', now - 23 * 3600, false],
  ['runs a day and a second after the last one', now - 24 * 3600 - 1, true],
  ['runs if the stored time is invalid', 'soon', true],
])('the update check %s', async (_, last, isDue) => {
  jest.spyOn(Date, 'now').mockReturnValue(now * 1000);
  jest.mocked(updates.download).mockClear();
  await (last === null ? storage.removeItem('lastUpdatePromptTimestamp') : storage.setItem('lastUpdatePromptTimestamp', String(last)));

  await checkForUpdates();

  expect(updates.download).toHaveBeenCalledTimes(isDue ? 1 : 0);
  // A skipped check must leave the stored time as it was, or the next check would keep moving
  // away.
  expect(await storage.getItem('lastUpdatePromptTimestamp')).toBe(isDue ? String(now) : String(last));
});
