import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

type Callbacks = { onAppStateActive?: () => void; onAppStateBackground?: () => void };

/** Returns the app's state. The callbacks run when the app becomes active and when it stops being active. */
export function useAppState({ onAppStateActive, onAppStateBackground }: Callbacks = {}): AppStateStatus {
  const [state, setState] = useState(AppState.currentState);

  const last = useRef(state);

  const change = useEffectEvent((next: AppStateStatus) => {
    const wasActive = last.current === 'active';
    last.current = next;
    setState(next);
    if (next === 'active' && !wasActive) onAppStateActive?.();
    if (next !== 'active' && wasActive) onAppStateBackground?.();
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (next) => change(next));
    return () => subscription.remove();
  }, []);

  return state;
}
