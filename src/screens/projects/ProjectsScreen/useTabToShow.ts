import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { PROJECTS_TAB_INDEX, useScreenParams } from './useScreenParams';

/** The current tab: the one that the screen was opened with, at each return to it, or the one pressed since. */
export function useTabToShow() {
  const { tabToShow, visit } = useScreenParams();
  const [tabIndexToShow, changeTabIndex] = useState<number>(PROJECTS_TAB_INDEX[tabToShow ?? 'SCHEDULE']);

  const showRequestedTab = useEffectEvent(() => {
    if (tabToShow) changeTabIndex(PROJECTS_TAB_INDEX[tabToShow]);
  });

  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: links and push messages also lead here while the screen shows
  useEffect(() => {
    if (isFocused) showRequestedTab();
  }, [isFocused, visit]);

  return [tabIndexToShow, changeTabIndex] as const;
}
