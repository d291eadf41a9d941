/** In milliseconds: the second tap of a double one comes within so long. It isn't meant for what the first has opened. */
export const DOUBLE_TAP = 300;
