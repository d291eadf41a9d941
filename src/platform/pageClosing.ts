/** Does nothing, because Android keeps the app running in the background. */
export const askBeforeClosingWhile =
  (_wouldLose: () => boolean): (() => void) =>
  () => {};

/** Rejects at once, because only Safari lets requests fail when the app is closed. */
export const failUnlessClosing = (error: unknown): Promise<never> => Promise.reject(error);
