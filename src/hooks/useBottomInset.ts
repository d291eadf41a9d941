import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Whether the tabs lie between the screen and the phone's own bar. */
export const AboveTabsContext = createContext(false);

/** How much of the screen's foot the phone's own bar covers. */
export function useBottomInset() {
  const { bottom } = useSafeAreaInsets();
  return useContext(AboveTabsContext) ? 0 : bottom;
}
