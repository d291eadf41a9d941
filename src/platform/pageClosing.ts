/** Does nothing, because Android keeps the app running in the background. */
export const askBeforeClosingWhile =
  (_wouldLose: () => boolean): (() => void) =>
  () => {};
