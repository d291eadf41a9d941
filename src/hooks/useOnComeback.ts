import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { onNetworkChange } from '../platform/network';
import { useAppState } from './useAppState';

/** In milliseconds. A weak connection may drop again right away. */
const SETTLING_TIME = 1000;

/**
 * Calls `run` when the app becomes active or the device is online again, while the screen is focused. A request that was sent as the
 * connection dropped may have arrived, although the cleaner saw an error.
 */
export function useOnComeback(run: () => void) {
  const navigation = useNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const runInFront = () => {
    clearTimeout(timer.current);
    if (navigation.isFocused()) run();
  };
  useAppState({ onAppStateActive: runInFront });

  const runSettled = useEffectEvent(() => {
    // Don't use mobile data in the background: `run` is called when the app becomes active.
    if (AppState.currentState !== 'background') runInFront();
  });
  useEffect(() => {
    const stop = onNetworkChange((change) => {
      clearTimeout(timer.current);
      if (change === 'online') timer.current = setTimeout(() => runSettled(), SETTLING_TIME);
    });
    return () => {
      stop();
      clearTimeout(timer.current);
    };
  }, []);
}
