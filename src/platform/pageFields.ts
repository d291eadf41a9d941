const TYPED = 'fields: typed';
const EMPTY = 'fields: empty';

/**
 * Script for web pages inside the app. It reports whether their fields contain typed text. It can't read frames from other sites, so they
 * count as filled in while they have the focus.
 */
export const fieldWatcher = `(() => {
  const app = window.ReactNativeWebView || (window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(text, '*') });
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
  // When a page empties its fields by script, there is no event.
  setInterval(tell, 500);
})(); true;`;

/** Returns undefined for the page's own messages. */
export const readFieldState = (message: string) => (message === TYPED ? true : message === EMPTY ? false : undefined);
