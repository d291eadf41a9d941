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

/** Opens a call or an e-mail. The page stays open, although the browser fires `beforeunload`. */
export function openOtherApp(link: string) {
  isForOtherApp = true;
  window.location.assign(link);
  isForOtherApp = false;
}

const startedAt = Date.now();

/**
 * Whether `time`, a value of `Date.now()`, is between the request for this page and its start. Safari then lets all requests of the previous
 * page fail, maybe some milliseconds early. In a wide window, the app runs in a frame of the page, but may also be reloaded alone.
 */
export function wasDuringReload(time: number): boolean {
  const [load] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  const page = window.frameElement && load?.type !== 'reload' ? window.parent : window;
  return time > page.performance.timeOrigin - 1000 && time < startedAt;
}
