import type { LegendListRef } from '@legendapp/list/react-native';
import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Tells whether a list shows its last row, or so much of it that the list follows when another one comes. */
export function useEndInSight(list: RefObject<LegendListRef | null>, onEndInSight?: (isInSight: boolean) => void) {
  const tell = useEffectEvent((isInSight: boolean) => onEndInSight?.(isInSight));
  const isAsked = onEndInSight !== undefined;
  useEffect(() => {
    const state = isAsked ? list.current?.getState() : undefined;
    if (!state) return;
    tell(state.isWithinMaintainScrollAtEndThreshold);
    return state.listen('isWithinMaintainScrollAtEndThreshold', (isInSight) => tell(isInSight));
  }, [isAsked, list]);
}
