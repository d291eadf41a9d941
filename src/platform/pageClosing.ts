/** Does nothing, because Android keeps the app running in the background. */
export const askBeforeClosingWhile =
  (_wouldLose: () => boolean): (() => void) =>
  () => {};

/** Returns false, because only browsers reload the app. */
export const wasDuringReload = (_time: number) => false;
