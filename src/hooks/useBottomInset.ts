import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Whether the tab bar is between the screen and the system navigation bar. */
export const AboveTabBarContext = createContext(false);

/** Returns how much of the screen's bottom the system navigation bar covers. */
export function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  return useContext(AboveTabBarContext) ? 0 : bottom;
}
