/** What a file's transfer fails with when the platform can't be reached. */
export const noAnswer = 'Network request failed';
