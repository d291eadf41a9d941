import { useRef } from 'react';
import { useAppState } from '../../../../hooks/useAppState';

/** Calls back once when the cleaner returns from the browser; whoever sends them there sets the marker. */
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
