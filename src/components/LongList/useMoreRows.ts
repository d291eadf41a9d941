import type { LegendListRef } from '@legendapp/list/react-native';
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { MoreRows } from './props';

/** Returns the list's callbacks for reaching its ends. They are undefined while the screen isn't focused, and after a failure. */
export function useMoreRows(
  list: RefObject<LegendListRef | null>,
  data: readonly unknown[],
  before?: MoreRows | false,
  after?: MoreRows | false,
) {
  const isFocused = useIsFocused();
  const asks = (more?: MoreRows | false) => (more && !more.hasFailed && isFocused ? () => more.load() : undefined);
  const askBefore = asks(before);
  const askAfter = asks(after);

  // Handles the ends that the list reached while another screen was focused.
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

  // The list reports its end only once, unless the number of rows changes. A reload may have cancelled the page, or follow its failure.
  const rowCount = useRef<number>(undefined);
  const goOn = useEffectEvent(() => {
    if (data.length === rowCount.current && list.current?.getState().isNearEnd) askAfter?.();
    rowCount.current = data.length;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: has to run after each load
  useEffect(() => goOn(), [data]);

  return { askBefore, askAfter };
}
