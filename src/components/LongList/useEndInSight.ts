import type { LegendListRef } from '@legendapp/list/react-native';
import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Reports whether the list is so close to its end that it follows when a row is added. */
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
