import { useRef } from 'react';

const longestPause = 1000;

/** Returns a press handler for hidden gestures. It calls `onComplete` on the last of `count` quick presses. */
export function useRepeatedPress(count: number, onComplete: () => void) {
  const series = useRef({ length: 0, last: 0 });
  return () => {
    const now = Date.now();
    const { length, last } = series.current;
    const reached = now - last > longestPause ? 1 : length + 1;
    series.current = { length: reached % count, last: now };
    if (reached === count) onComplete();
  };
}
