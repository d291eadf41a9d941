let isForOtherApp = false;

/** Makes the browser ask before it closes or reloads the page while `wouldLose` returns true. Returns a function that stops this. */
export function askBeforeClosingWhile(wouldLose: () => boolean): () => void {
  const ask = (event: BeforeUnloadEvent) => {
    if (!isForOtherApp && wouldLose()) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}

/** Makes the browser ask while `work` is pending. */
export const askBeforeClosing = <Result>(work: Promise<Result>): Promise<Result> => work.finally(askBeforeClosingWhile(() => true));

/** In milliseconds. On a slow connection, the page stays this long while the next one loads. */
const CLOSING_TIME = 30_000;
let closing: Promise<void> | undefined;

// Must run before other modules need it, see `index.web.ts`.
window.addEventListener('beforeunload', () => {
  if (!isForOtherApp) closing = new Promise((resolve) => setTimeout(resolve, CLOSING_TIME));
});

/**
 * Rejects with the error of a lost request, but not before a page that is being closed or reloaded is gone. Safari then lets all requests
 * fail, and the app would store them as failed, although the server may have processed them.
 */
export async function failUnlessClosing(error: unknown): Promise<never> {
  await closing;
  throw error;
}

/** Opens a call or an e-mail. The page stays open, although the browser fires `beforeunload`. */
export function openOtherApp(link: string) {
  isForOtherApp = true;
  window.location.assign(link);
  isForOtherApp = false;
}
