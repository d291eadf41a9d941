import { useRef } from 'react';
import { Platform } from 'react-native';
import { useAppState } from '../../../hooks/useAppState';
import { deviceEvents } from '../../../utils/deviceEvents';
import { isWithin } from '../../../utils/timing';

/** Time in ms after which jobs may have started and offers may have expired. Browsers receive no push messages, so they miss more. */
const longAbsence = () => (Platform.OS === 'web' ? 2 : 15) * 60_000;

/**
 * Refreshes the home screen, offers and bids when the cleaner returns a long time after leaving, even with short visits in between. The old
 * data stays visible, because the cleaner may need to look up a job on a bad connection. The lists of jobs refresh themselves.
 */
export function useLookAgain(loadHome: () => void) {
  const leftAt = useRef<number>(undefined);
  useAppState({
    onAppStateBackground: () => {
      leftAt.current ??= Date.now();
    },
    onAppStateActive: () => {
      if (!leftAt.current || isWithin(longAbsence(), leftAt.current)) return;
      leftAt.current = undefined;
      loadHome();
      deviceEvents.emit('RefreshOffersAndBids');
    },
  });
}
