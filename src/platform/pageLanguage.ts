/** A phone reads out everything in its own language. */
export const setPageLanguage = (_code: string) => {};
