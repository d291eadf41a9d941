import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { backButton } from '../platform/backButton';

/** Replaces the back button's action while the screen is focused, unless `isActive` is false. */
export function useBackHandler(onBackAction: () => void, isActive = true) {
  const isInFront = useIsFocused() && isActive;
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
