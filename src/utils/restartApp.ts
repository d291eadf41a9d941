import { updates } from '../platform/updates';
import { deviceEvents } from './deviceEvents';
import { keptDrafts } from './keptDrafts';
import { logError } from './logError';
import { unsavedForms } from './unsavedForm';

/** Starts the app again, on the version that was downloaded. Typed forms outlive that; the cleaner is asked about what doesn't. */
export const restartApp = () => unsavedForms.leaveForLogIn(() => void restart().catch(logError));

async function restart() {
  // The phone doesn't tell that the screens are about to end.
  deviceEvents.emit('FormsCutOff');
  await keptDrafts.areWritten();
  unsavedForms.letAllGo();
  await updates.restart();
}
