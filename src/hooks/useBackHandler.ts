import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { backButton } from '../platform/backButton';

/** While the screen is in front, the phone's back button does this alone. */
export function useBackHandler(onBackAction: () => void) {
  const isInFront = useIsFocused();
  const goBack = useEffectEvent(onBackAction);
  useEffect(() => {
    if (!isInFront) return;
    return backButton.onPress(() => {
      goBack();
      return true;
    });
  }, [isInFront]);
  return true;
}
