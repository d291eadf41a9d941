/** Does nothing, because a page can't clear the cookies of other sites. */
export const clearCookies = (): void => {};
