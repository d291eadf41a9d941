import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Calls `onFocus` whenever the screen gets the focus, and when `value` changes while it is focused. */
export function useOnFocus(onFocus: () => void, value?: unknown) {
  const navigation = useNavigation();
  const run = useEffectEvent(onFocus);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `value` triggers the effect like another visit
  useEffect(() => {
    let isInFront = navigation.isFocused();
    if (isInFront) run();
    const stopFocus = navigation.addListener('focus', () => {
      // The first focus event comes after the first render, for which `run` has already been called.
      if (!isInFront) run();
      isInFront = true;
    });
    const stopBlur = navigation.addListener('blur', () => {
      isInFront = false;
    });
    return () => {
      stopFocus();
      stopBlur();
    };
  }, [navigation, value]);
}
