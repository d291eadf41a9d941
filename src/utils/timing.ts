/** Calls the function once a burst of calls is over for `wait` milliseconds, with the last call's arguments. */
export function debounce<Arguments extends unknown[]>(fn: (...args: Arguments) => void, wait = 300) {
  let timer: ReturnType<typeof setTimeout>;
  return (...args: Arguments) => {
    clearTimeout(timer);
    timer = setTimeout(() => fn(...args), wait);
  };
}

/** Calls the function at once, and then not again for `wait` milliseconds. */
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
 * Whether less than so many milliseconds have gone by since a moment of `Date.now()`. A pause that seems to begin only later is over:
 * the phone's clock was put back, and it could last for days.
 */
export function isWithin(milliseconds: number, since: number) {
  const gone = Date.now() - since;
  return gone >= 0 && gone < milliseconds;
}

export const wait = (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds));
