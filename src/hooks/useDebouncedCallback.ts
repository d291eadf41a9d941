import { useEffect, useEffectEvent, useRef } from 'react';

/** Returns a function that calls `run` when `wait` milliseconds have passed since its last call. Unmounting cancels a pending call. */
export function useDebouncedCallback(run: () => void, wait: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const runNow = useEffectEvent(run);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => runNow(), wait);
  };
}
