/** A phone has no page that could be closed: the app goes on in the background. */
export const askBeforeClosingWhile =
  (_wouldLose: () => boolean): (() => void) =>
  () => {};
