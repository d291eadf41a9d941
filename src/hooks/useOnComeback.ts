import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { onNetworkChange } from '../platform/network';
import { useAppState } from './useAppState';

/**
 * Runs when the app comes back to the screen that is in front, and when the connection does: what was sent as it went may have arrived,
 * though the cleaner was told that it failed.
 */
export function useOnComeback(run: () => void) {
  const navigation = useNavigation();
  const runInFront = () => {
    if (navigation.isFocused()) run();
  };
  useAppState({ onAppStateActive: runInFront });

  const runNow = useEffectEvent(runInFront);
  useEffect(
    () =>
      onNetworkChange((change) => {
        // In the background it would cost data for nobody: it runs when they come back.
        if (change === 'online' && AppState.currentState !== 'background') runNow();
      }),
    [],
  );
}
