/** Calls `fn` with the latest arguments, once there was no call for `wait` milliseconds. */
export function debounce<Arguments extends unknown[]>(fn: (...args: Arguments) => void, wait = 300) {
  let timer: ReturnType<typeof setTimeout>;
  return (...args: Arguments) => {
    clearTimeout(timer);
    timer = setTimeout(() => fn(...args), wait);
  };
}

/** Calls `fn` at once, then ignores further calls for `wait` milliseconds. */
export function throttle<Arguments extends unknown[]>(fn: (...args: Arguments) => void, wait: number) {
  let isBlocked = false;
  return (...args: Arguments) => {
    if (isBlocked) return;
    isBlocked = true;
    setTimeout(() => {
      isBlocked = false;
    }, wait);
    fn(...args);
  };
}

/**
 * Whether less than `milliseconds` have passed since `since`, a value of `Date.now()`. Returns false for a future moment: the device's
 * clock was set back, and the pause could last for days.
 */
export function isWithin(milliseconds: number, since: number) {
  const gone = Date.now() - since;
  return gone >= 0 && gone < milliseconds;
}

export const wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
