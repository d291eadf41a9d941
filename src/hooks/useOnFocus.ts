import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs each time that the screen comes to the front, and when `value` changes while it is there. */
export function useOnFocus(onFocus: () => void, value?: unknown) {
  const navigation = useNavigation();
  const run = useEffectEvent(onFocus);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another value counts as another visit
  useEffect(() => {
    let isInFront = navigation.isFocused();
    if (isInFront) run();
    const stopFocus = navigation.addListener('focus', () => {
      // The screen's first focus is told after it has been drawn.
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
