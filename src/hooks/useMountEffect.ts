import { type EffectCallback, useEffect, useEffectEvent } from 'react';

/** Runs once, after the first render; what the effect returns runs when the component goes. */
export function useMountEffect(effect: EffectCallback) {
  const onMount = useEffectEvent(effect);
  useEffect(() => onMount(), []);
}
