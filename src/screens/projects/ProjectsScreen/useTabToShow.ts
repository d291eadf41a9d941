import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { PROJECTS_TAB_INDEX, useScreenParams } from './useScreenParams';

/** Returns the current tab: the one pressed last, or on each return to the screen the one that it was opened with. */
export function useTabToShow() {
  const { tabToShow, visit } = useScreenParams();
  const [tabIndexToShow, changeTabIndex] = useState<number>(PROJECTS_TAB_INDEX[tabToShow ?? 'SCHEDULE']);

  const showRequestedTab = useEffectEvent(() => {
    if (tabToShow) changeTabIndex(PROJECTS_TAB_INDEX[tabToShow]);
  });

  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: links and push messages can also open the screen while it is focused
  useEffect(() => {
    if (isFocused) showRequestedTab();
  }, [isFocused, visit]);

  return [tabIndexToShow, changeTabIndex] as const;
}
