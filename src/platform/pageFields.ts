const TYPED = 'fields: typed';
const EMPTY = 'fields: empty';

/**
 * Runs inside a web page that the app shows, and tells the app whether its fields hold something typed. Nobody can look into a frame of
 * another site: it counts as filled in once the cleaner has turned to it.
 */
export const fieldWatcher = `(() => {
  const app = window.ReactNativeWebView || { postMessage: (text) => parent.postMessage(text, '*') };
  const watched = new WeakSet();
  const typed = new Set();
  const watch = (page) => {
    if (watched.has(page)) return;
    watched.add(page);
    page.addEventListener('input', ({ target }) => { typed.add(target); tell(); }, true);
  };
  const isInFrame = (page) => {
    watch(page);
    return [...page.querySelectorAll('iframe')]
      .map((frame) => (frame.contentDocument ? isInFrame(frame.contentDocument) : page.activeElement === frame))
      .includes(true);
  };
  let last;
  const tell = () => {
    const isFilledIn = [...typed].some((field) => field.isConnected && (field.value || field.textContent));
    const state = isFilledIn || isInFrame(document) ? '${TYPED}' : '${EMPTY}';
    if (state !== last) app.postMessage(state);
    last = state;
  };
  tell();
  // A page that sends by itself empties its fields without a word.
  setInterval(tell, 500);
})(); true;`;

/** Nothing for what the page itself has to say. */
export const readFieldState = (message: string) => (message === TYPED ? true : message === EMPTY ? false : undefined);
