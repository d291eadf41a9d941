/** What a file's transfer fails with when the platform can't be reached, or its answer has got lost. */
export const noAnswer = 'Network request failed';

export const isUnanswered = (error: unknown) => error instanceof Error && error.message === noAnswer;
