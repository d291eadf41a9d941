import { useEffect } from 'react';
import { closeOutdatedQuestion } from '../../../actions/projects';
import { usePrevious } from '../../../hooks/usePrevious';
import { useAppDispatch } from '../../../reducers/store';
import type { CalendarEvent } from '../../../services/projects';

/** Closes the question whether to accept an offer if the host has changed its price or time, so that nobody agrees to unread terms. */
export function useCloseOutdatedQuestion(events: readonly CalendarEvent[] | undefined) {
  const dispatch = useAppDispatch();
  const before = usePrevious(events);
  useEffect(() => {
    if (before && events && before !== events) dispatch(closeOutdatedQuestion(before, events));
  });
}
