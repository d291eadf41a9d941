import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { logError } from '../utils/logError';

/** Calls `run` once for each new `reason`, as soon as the screen is focused. For dialogs and screens that open without a press. */
export function useOnceInFront(reason: object | null | undefined | false, run: () => void) {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const settled = useRef<object>(undefined);
  const runNow = useEffectEvent(run);

  useEffect(() => {
    // Another `reason` may have opened a screen since the last render.
    if (!reason || !isInFront || !navigation.isFocused() || reason === settled.current) return;
    settled.current = reason;
    try {
      runNow();
    } catch (error) {
      // A dialog that can't open must not crash the screen.
      logError(error);
    }
  }, [reason, isInFront, navigation]);
}
