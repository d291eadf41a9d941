import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { PROJECTS_TAB_INDEX, useScreenParams } from './useScreenParams';

/** The current tab: the one that the screen was opened with, at each return to it, or the one pressed since. */
export function useTabToShow() {
  const { tabToShow, offerIds, assignmentIds, visit } = useScreenParams();
  const [tabIndexToShow, changeTabIndex] = useState<number>(PROJECTS_TAB_INDEX[tabToShow ?? 'SCHEDULE']);

  const showRequestedTab = useEffectEvent(() => {
    if (tabToShow) changeTabIndex(PROJECTS_TAB_INDEX[tabToShow]);
  });

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) showRequestedTab();
  }, [isFocused]);

  // A tapped notification may arrive while the screen shows. Its list may also be cleared there: that asks for no tab.
  const notified = offerIds.length + assignmentIds.length > 0 ? visit : undefined;
  useEffect(() => {
    if (notified) showRequestedTab();
  }, [notified]);

  return [tabIndexToShow, changeTabIndex] as const;
}
