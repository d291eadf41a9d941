import { useEffect, useEffectEvent, useRef } from 'react';

/** Returns a function that calls `run` once it wasn't called for `wait` milliseconds. Unmounting the component cancels a pending call. */
export function useDebouncedCallback(run: () => void, wait: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const runNow = useEffectEvent(run);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => runNow(), wait);
  };
}
