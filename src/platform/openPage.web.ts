let isForOtherApp = false;

/** Has the browser ask before it closes the page, for as long as something is on its way that would be lost. */
export function askBeforeClosing<Result>(work: Promise<Result>): Promise<Result> {
  const ask = (event: BeforeUnloadEvent) => {
    if (!isForOtherApp) event.preventDefault();
  };
  window.addEventListener('beforeunload', ask);
  return work.finally(() => window.removeEventListener('beforeunload', ask));
}

/** A call or a mail leaves the page open, though the browser announces its end. */
export function openOtherApp(link: string) {
  isForOtherApp = true;
  window.location.assign(link);
  isForOtherApp = false;
}
