/**
 * The browser's back button works like Android's: it closes a dialog or returns to the previous screen, and leaves the app only from the
 * first one. For this, the history contains the page several times, always with the same URL. Browsers skip entries that a page adds by
 * itself, so they are added when the cleaner clicks or types. This is how often the cleaner can then go back without another click.
 */
const RESERVE = 10;

/** In a wide window, the app runs in a frame that starts again with each reload. The history of the surrounding page stays. */
const page = window.frameElement ? window.parent : window;

const listeners: (() => boolean)[] = [];
let place = placeOf(page.history.state);
let isLeaving = false;

export const backButton = {
  onPress(listener: () => boolean): () => void {
    listeners.push(listener);
    return () => {
      listeners.splice(listeners.indexOf(listener), 1);
    };
  },
};

// Listen in the capture phase, because buttons stop the event. Listen to keys too, because a cleaner may type without clicking.
window.addEventListener('click', fillUp, true);
window.addEventListener('keydown', fillUp, true);

function fillUp() {
  while (place < RESERVE) {
    place += 1;
    page.history.pushState({ place }, '');
  }
}

// Assign the handler instead of adding it, so that a reloaded frame replaces the handler of the previous one.
page.onpopstate = ({ state }) => {
  const last = place;
  place = placeOf(state);
  if (isLeaving) leave();
  else if (place < last && !closeDialog() && ![...listeners].reverse().some((goBack) => goBack())) leave();
};

/** Goes to the app's first history entry, and from there to the page before it. */
function leave() {
  isLeaving = place > 0;
  page.history.go(isLeaving ? -place : -1);
}

/** Closes a dialog like the Escape key, which some dialogs ignore. An alert is above all others. Returns whether a dialog was open. */
function closeDialog(): boolean {
  const alert = [...document.querySelectorAll('dialog[open]')].at(-1);
  const isOpen = alert !== undefined || document.querySelector('[role="dialog"]') !== null;
  if (alert) alert.dispatchEvent(new Event('cancel', { cancelable: true }));
  else if (isOpen) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return isOpen;
}

function placeOf(state: { place?: number } | null): number {
  return state?.place ?? 0;
}
