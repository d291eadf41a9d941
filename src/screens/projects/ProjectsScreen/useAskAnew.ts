import { useEffect } from 'react';
import { askAnew } from '../../../actions/projects';
import { usePrevious } from '../../../hooks/usePrevious';
import { useAppDispatch } from '../../../reducers/store';
import type { CalendarEvent } from '../../../services/projects';

/** A host may change an offer in the list while the cleaner is asked whether to accept it: nobody agrees to what they haven't read. */
export function useAskAnew(events: readonly CalendarEvent[] | undefined) {
  const dispatch = useAppDispatch();
  const before = usePrevious(events);
  useEffect(() => {
    if (before && events && before !== events) dispatch(askAnew(before, events));
  });
}
