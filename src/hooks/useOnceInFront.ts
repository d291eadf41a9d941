import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { logError } from '../utils/logError';

/**
 * For what a screen opens by itself: runs once for each new reason, at once while the screen is in front, else when it comes back there.
 * Without a reason nothing is due.
 */
export function useOnceInFront(reason: object | null | undefined | false, run: () => void) {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const settled = useRef<object>(undefined);
  const runNow = useEffectEvent(run);

  useEffect(() => {
    // Another reason may have led away in this very moment.
    if (!reason || !isInFront || !navigation.isFocused() || reason === settled.current) return;
    settled.current = reason;
    try {
      runNow();
    } catch (error) {
      // What can't open doesn't take the screen along.
      logError(error);
    }
  }, [reason, isInFront, navigation]);
}
