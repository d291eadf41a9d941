import { useEffect, useRef } from 'react';

/** One repeating timer, which ends with the component: a new start stops the one that runs. */
export function useInterval() {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const stopInterval = () => clearInterval(timer.current);
  const startInterval = (callback: () => void, milliseconds: number) => {
    stopInterval();
    timer.current = setInterval(callback, milliseconds);
  };
  useEffect(() => () => clearInterval(timer.current), []);
  return { startInterval, stopInterval };
}
