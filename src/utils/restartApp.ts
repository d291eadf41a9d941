import { updates } from '../platform/updates';
import { deviceEvents } from './deviceEvents';
import { keptDrafts } from './keptDrafts';
import { logError } from './logError';
import { unsavedForms } from './unsavedForm';

/** Restarts the app with the downloaded version. Drafts on the device survive that; the cleaner is asked about other unsaved changes. */
export const restartApp = () => unsavedForms.leaveForLogIn(() => void restart().catch(logError));

async function restart() {
  // The forms get no other signal that they are about to close.
  deviceEvents.emit('FormsCutOff');
  await keptDrafts.areWritten();
  unsavedForms.letAllGo();
  await updates.restart();
}
