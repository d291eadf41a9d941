import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';
import { onNetworkChange } from '../platform/network';
import { useAppState } from './useAppState';

/** In milliseconds: a weak connection comes and goes. */
const SETTLING_TIME = 1000;

/**
 * Runs when the app comes back to the screen that is in front, and when the connection does: what was sent as it went may have arrived,
 * though the cleaner was told that it failed.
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
    // In the background it would cost data for nobody: it runs when they come back.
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
