import { useEffect, useState } from 'react';
import { refreshInventoryQuietly } from '../../actions/inventory';
import { fetchProjectData, keepCompletion, keepCrew, refreshOpenProject, tellGone, tellIfGone } from '../../actions/projects';
import { useOnComeback } from '../../hooks/useOnComeback';
import { useOnceInFront } from '../../hooks/useOnceInFront';
import type { ProjectState } from '../../reducers/project';
import { type AppThunk, useAppDispatch, useAppSelector } from '../../reducers/store';
import { deviceEvents } from '../../utils/deviceEvents';
import { useScreenRecord } from './useScreenRecord';

/** Returns the job that a screen was opened for, even while the store holds another one. For all screens that change a job. */
export function useScreenProject() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector((state) => state.project);
  const { item, isInStore, cover } = useScreenRecord({
    item: selected,
    id: nameOf(selected),
    reopen: async (_, left) => left.id && dispatch(reopenProject(left.id, left)),
  });

  // The host may have changed the job while the app was away, or the cleaner may have continued it on another phone.
  useOnComeback(() => {
    if (!isInStore) return;
    dispatch(refreshOpenProject());
    dispatch(refreshInventoryQuietly());
  });

  // If the job was cancelled, the cleaner has to know, because more work wouldn't be paid. What was typed stays.
  const [gone, setGone] = useState<{ id: number }>();
  useEffect(() => deviceEvents.on('ProjectGone', (id) => setGone({ id })), []);
  useOnceInFront(gone?.id === item.id && gone, tellGone);

  return { project: item, isInStore, cover };
}

/** Offers have a checklist, too, and an offer may have the same id as a job. */
const nameOf = ({ id, isAssignment }: ProjectState) => id && `${isAssignment ? 'job' : 'offer'} ${id}`;

/** Loads the project again. Restores what the server's record lacks: the crew, and the cleaner's changes for completing the job. */
const reopenProject =
  (id: number, left: ProjectState): AppThunk =>
  async (dispatch, getState) => {
    await dispatch(fetchProjectData(id, Boolean(left.isAssignment))).catch((error) => {
      // An offer may be missing because it has become a job. The details screen below then opens the job.
      if (left.isAssignment) tellIfGone(error);
      throw error;
    });
    if (nameOf(getState().project) !== nameOf(left)) throw new Error('Another project has been opened meanwhile.');
    dispatch(keepCrew(left));
    dispatch(keepCompletion(left));
  };
