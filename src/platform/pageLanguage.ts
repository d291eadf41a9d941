/** Does nothing, because Android's screen reader uses the device's language. */
export const setPageLanguage = (_code: string) => {};
