/** A phone's app has no page that it came from. */
export const pageOrigin: string | undefined = undefined;
