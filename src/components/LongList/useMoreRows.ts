import type { LegendListRef } from '@legendapp/list/react-native';
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { MoreRows } from './props';

/** What a list calls as the scrolling nears its ends: nothing while its screen is behind another, and nothing after a failure. */
export function useMoreRows(list: RefObject<LegendListRef | null>, rowCount: number, before?: MoreRows | false, after?: MoreRows | false) {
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

  // A list that hasn't grown wouldn't ask again.
  const next = after ? after.next : undefined;
  const known = useRef({ next, rowCount });
  const goOn = useEffectEvent(() => {
    const hasMovedOn = Number(next) > Number(known.current.next);
    if (hasMovedOn && rowCount === known.current.rowCount) askAfter?.();
    known.current = { next, rowCount };
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever a page has come
  useEffect(() => goOn(), [next, rowCount]);

  return { askBefore, askAfter };
}
