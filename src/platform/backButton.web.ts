/**
 * The browser's Back does what the phone's button does: it closes a dialog, else goes to the screen before, and leaves the app only
 * from the first one. For that the history holds the page several times, all with one address. A browser passes over entries that a
 * page adds by itself, so they are added when the cleaner touches something; so many times one can go back without a touch between.
 */
const RESERVE = 10;

/** On a wide window the app runs in a frame, which begins anew with each reload; the history of the page around it goes on. */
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

// On the way down: buttons let no press through. Who has only typed hasn't clicked.
window.addEventListener('click', fillUp, true);
window.addEventListener('keydown', fillUp, true);

function fillUp() {
  while (place < RESERVE) {
    place += 1;
    page.history.pushState({ place }, '');
  }
}

// A frame that is loaded anew takes the place of the one before.
page.onpopstate = ({ state }) => {
  const last = place;
  place = placeOf(state);
  if (isLeaving) leave();
  else if (place < last && !closeDialog() && !listeners.toReversed().some((goBack) => goBack())) leave();
};

/** To the app's first entry, and from there to the page before it. */
function leave() {
  isLeaving = place > 0;
  page.history.go(isLeaving ? -place : -1);
}

/** Dialogs close as with the Escape key; some only by their own buttons. An alert lies over all others. */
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
