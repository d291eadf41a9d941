let isForOtherApp = false;

/** Has the browser ask before it closes the page or loads it anew, whenever something would be lost. Gives the way to stop that. */
export function askBeforeClosingWhile(wouldLose: () => boolean): () => void {
  const ask = (event: BeforeUnloadEvent) => {
    if (!isForOtherApp && wouldLose()) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}

/** The same for as long as something is on its way. */
export const askBeforeClosing = <Result>(work: Promise<Result>): Promise<Result> => work.finally(askBeforeClosingWhile(() => true));

/** A call or a mail leaves the page open, though the browser announces its end. */
export function openOtherApp(link: string) {
  isForOtherApp = true;
  window.location.assign(link);
  isForOtherApp = false;
}
