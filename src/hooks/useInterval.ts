import { useEffect, useRef } from 'react';

/** Manages a single repeating timer, which stops on unmount. Starting it again replaces the running one. */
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
