/** Error message of a file transfer if the server can't be reached or its response got lost. */
export const noAnswer = 'Network request failed';

export const isUnanswered = (error: unknown) => error instanceof Error && error.message === noAnswer;
