import { useEffect, useState } from 'react';
import { refreshInventoryQuietly } from '../../actions/inventory';
import { fetchProjectData, keepCompletion, keepCrew, refreshOpenProject, tellGone, tellIfGone } from '../../actions/projects';
import { useOnComeback } from '../../hooks/useOnComeback';
import { useOnceInFront } from '../../hooks/useOnceInFront';
import type { ProjectState } from '../../reducers/project';
import { type AppThunk, useAppDispatch, useAppSelector } from '../../reducers/store';
import { deviceEvents } from '../../utils/deviceEvents';
import { useScreenRecord } from './useScreenRecord';

/** For every screen that changes a job: gives the job that it was opened for, also while the store holds another. */
export function useScreenProject() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector((state) => state.project);
  const { item, isInStore, cover } = useScreenRecord({
    item: selected,
    id: nameOf(selected),
    reopen: async (_, left) => left.id && dispatch(reopenProject(left.id, left)),
  });

  // While the app was away the host may have changed it, or another phone gone on with it.
  useOnComeback(() => {
    if (!isInStore) return;
    dispatch(refreshOpenProject());
    dispatch(refreshInventoryQuietly());
  });

  // Who works on for a customer that has called the job off isn't paid for it. What was typed stays.
  const [gone, setGone] = useState<{ id: number }>();
  useEffect(() => deviceEvents.on('ProjectGone', (id) => setGone({ id })), []);
  useOnceInFront(gone?.id === item.id && gone, tellGone);

  return { project: item, isInStore, cover };
}

/** The checklist of an offer can be read too: it may have the id of a job. */
const nameOf = ({ id, isAssignment }: ProjectState) => id && `${isAssignment ? 'job' : 'offer'} ${id}`;

/** With what isn't in the platform's record: the crew, and what the cleaner has changed for the job's completion. */
const reopenProject =
  (id: number, left: ProjectState): AppThunk =>
  async (dispatch, getState) => {
    await dispatch(fetchProjectData(id, Boolean(left.isAssignment))).catch((error) => {
      // An offer may be a job by now: its details beneath lead on to that.
      if (left.isAssignment) tellIfGone(error);
      throw error;
    });
    if (nameOf(getState().project) !== nameOf(left)) throw new Error('Another project has been opened meanwhile.');
    dispatch(keepCrew(left));
    dispatch(keepCompletion(left));
  };
