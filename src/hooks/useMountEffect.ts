import { type EffectCallback, useEffect, useEffectEvent } from 'react';

/** Runs the effect only after the first render, and its clean-up on unmount. */
export function useMountEffect(effect: EffectCallback) {
  const onMount = useEffectEvent(effect);
  useEffect(() => onMount(), []);
}
