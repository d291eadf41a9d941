import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While the screen is in front, the phone's back button does this alone. */
export function useBackHandler(onBackAction: () => void) {
  const isInFront = useIsFocused();
  const goBack = useEffectEvent(onBackAction);
  useEffect(() => {
    if (!isInFront) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [isInFront]);
  return true;
}
