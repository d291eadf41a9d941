/*
 * Tracks whether the on-screen keyboard is open until the component unmounts.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

export function useIsKeyboardShown() {
  // A keyboard that is already open sends no event, so the first value is read directly.
  const [isShown, setIsShown] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsShown(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isShown;
}
