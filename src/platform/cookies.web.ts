/** They are the browser's own: no page can take away another's. */
export const clearCookies = (): void => {};
