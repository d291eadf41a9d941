/*
 * Tries to download a new bundle if the time in storage, in seconds, is more than a day old, and
 * restarts the app only if the user agrees.
 */
import { showAlert } from '../platform/alert';
import { storage } from '../platform/storage';
import { updates } from '../platform/updates';
import { appEnv } from './config';
import { logError } from './logError';
import { restartApp } from './restartApp';
import { t } from './translation';

const storageKey = 'lastUpdatePromptTimestamp';
const DAY = 24 * 60 * 60;

/** Checks for a new JavaScript bundle once a day, and offers to restart the app with it. */
export async function checkForUpdates() {
  if (appEnv === 'automation' || !updates.areOffered) return;
  try {
    const now = Math.floor(Date.now() / 1000);
    // A missing entry gives 0, and so does "soon", through NaN. Both make the check due.
    const last = Number(await storage.getItem(storageKey)) || 0;
    if (now - DAY <= last) return;
    // Stored before the download, so that a failed download or a declined restart also counts as
    // the day's check.
    storage.setItem(storageKey, String(now)).catch(logError);

    if (!(await updates.download())) return;
    const text = (name: string) => t(`checkForUpdatesFlow.newVersionAvailable.${name}`);
    const answer = await showAlert({
      title: text('title'),
      message: text('description'),
      buttons: [
        { id: 'later', label: text('declineOption') },
        { id: 'restart', label: text('confirmOption') },
      ],
    });
    if (answer === 'restart') restartApp();
  } catch (error) {
    logError(error);
  }
}
