import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { backButton } from '../platform/backButton';

/** Replaces the back button's action while the screen is focused. */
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
