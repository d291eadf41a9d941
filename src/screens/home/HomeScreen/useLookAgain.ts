import { useRef } from 'react';
import { useAppState } from '../../../hooks/useAppState';
import { deviceEvents } from '../../../utils/deviceEvents';
import { isWithin } from '../../../utils/timing';

/** In milliseconds: after so long jobs may have begun, and offers have run out. */
const LONG_ABSENCE = 15 * 60_000;

/**
 * Who comes back to the app after a while finds what is there by then, not what was there when they left. Nothing that shows goes for it:
 * they may have come to look up a job, on a bad connection. The lists of jobs see to that by themselves.
 */
export function useLookAgain(loadHome: () => void) {
  const leftAt = useRef<number>(undefined);
  useAppState({
    onAppStateBackground: () => {
      leftAt.current = Date.now();
    },
    onAppStateActive: () => {
      if (!leftAt.current || isWithin(LONG_ABSENCE, leftAt.current)) return;
      loadHome();
      deviceEvents.emit('RefreshOffersAndBids');
    },
  });
}
