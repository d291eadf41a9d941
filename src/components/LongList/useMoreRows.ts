import type { LegendListRef } from '@legendapp/list/react-native';
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { MoreRows } from './props';

/** What a list calls as the scrolling nears its ends: nothing while its screen is behind another, and nothing after a failure. */
export function useMoreRows(list: RefObject<LegendListRef | null>, before?: MoreRows | false, after?: MoreRows | false) {
  const isFocused = useIsFocused();
  const asks = (more?: MoreRows | false) => (more && !more.hasFailed && isFocused ? () => more.load() : undefined);
  const askBefore = asks(before);
  const askAfter = asks(after);

  // What came near while another screen was in front is asked for now.
  const wasBehind = useRef(false);
  const catchUp = useEffectEvent(() => {
    const state = list.current?.getState();
    if (state?.isNearStart) askBefore?.();
    if (state?.isNearEnd) askAfter?.();
  });
  useEffect(() => {
    if (isFocused && wasBehind.current) catchUp();
    wasBehind.current = !isFocused;
  }, [isFocused]);

  return { askBefore, askAfter };
}
