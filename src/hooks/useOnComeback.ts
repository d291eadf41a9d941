import { useEffect, useEffectEvent } from 'react';
import { onNetworkChange } from '../platform/network';
import { useAppState } from './useAppState';

/**
 * Runs when the cleaner comes back to the app, and when the connection does: what was sent as it went may have arrived, though the cleaner
 * was told that it failed.
 */
export function useOnComeback(run: () => void) {
  useAppState({ onAppStateActive: run });

  const runNow = useEffectEvent(run);
  useEffect(
    () =>
      onNetworkChange((change) => {
        if (change === 'online') runNow();
      }),
    [],
  );
}
