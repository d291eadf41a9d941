/**
 * The browser's Back does what the phone's button does: it closes a dialog, else goes to the screen before, and leaves the app only
 * from the first one. For that the history holds the page several times, all with one address. A browser passes over entries that a
 * page adds by itself, so they are added when the cleaner touches something; so many times one can go back without a touch between.
 */
const RESERVE = 10;

const listeners: (() => boolean)[] = [];
let place = placeOf(window.history.state);
let isLeaving = false;

export const backButton = {
  onPress(listener: () => boolean): () => void {
    listeners.push(listener);
    return () => {
      listeners.splice(listeners.indexOf(listener), 1);
    };
  },
};

// On the way down: buttons let no press through.
window.addEventListener('click', fillUp, true);

function fillUp() {
  while (place < RESERVE) {
    place += 1;
    window.history.pushState({ place }, '');
  }
}

window.addEventListener('popstate', ({ state }) => {
  const last = place;
  place = placeOf(state);
  if (isLeaving) leave();
  else if (place < last && !closeDialog() && !listeners.toReversed().some((goBack) => goBack())) leave();
});

/** To the app's first entry, and from there to the page before it. */
function leave() {
  isLeaving = place > 0;
  window.history.go(isLeaving ? -place : -1);
}

/** Dialogs close as with the Escape key; some only by their own buttons. */
function closeDialog(): boolean {
  const isOpen = document.querySelector('[role="dialog"]') !== null;
  if (isOpen) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return isOpen;
}

function placeOf(state: { place?: number } | null): number {
  return state?.place ?? 0;
}
