import { useRef } from 'react';
import { useAppState } from '../../../../hooks/useAppState';

/** Calls `callback` once when the cleaner returns from the browser. Pass the returned ref to `redirectToLink`, which sets it. */
export function useAfterReopeningApp(callback: () => void) {
  const redirectedOutsideAppRef = useRef(false);
  useAppState({
    onAppStateActive: () => {
      if (!redirectedOutsideAppRef.current) return;
      redirectedOutsideAppRef.current = false;
      callback();
    },
  });
  return redirectedOutsideAppRef;
}
