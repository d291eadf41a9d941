import { useState } from 'react';
import { refreshInventoryQuietly } from '../../actions/inventory';
import { fetchProjectData, keepCompletion, keepCrew, refreshOpenProject, tellGone, tellIfGone } from '../../actions/projects';
import { useDeviceEvent } from '../../hooks/useDeviceEvent';
import { useOnComeback } from '../../hooks/useOnComeback';
import { useOnceInFront } from '../../hooks/useOnceInFront';
import type { ProjectState } from '../../reducers/project';
import { type AppThunk, useAppDispatch, useAppSelector } from '../../reducers/store';
import { useScreenRecord } from './useScreenRecord';

/** Returns the job that a screen was opened for, even while the store holds another one. For all screens that change a job. */
export function useScreenProject() {
  const dispatch = useAppDispatch();
  const selected = useAppSelector((state) => state.project);
  const { item, isInStore, cover } = useScreenRecord({
    item: selected,
    id: keyOf(selected),
    reopen: async (_, lastKnown) => lastKnown.id && dispatch(reopenProject(lastKnown.id, lastKnown)),
  });

  // The host may have changed the job while the app was away, or the cleaner may have continued it on another phone.
  useOnComeback(() => {
    // A cancelled job is only open for its reimbursement request, and needs no message at each return.
    const isCancelled = item.deletedAt && !item.completed;
    if (!isInStore || isCancelled) return;
    dispatch(refreshOpenProject());
    dispatch(refreshInventoryQuietly());
  });

  // If the job was cancelled, the cleaner has to know, because more work wouldn't be paid. What was typed stays.
  const [gone, setGone] = useState<{ id: number }>();
  useDeviceEvent('ProjectGone', (id) => setGone({ id }));
  const isGone = gone?.id === item.id;
  useOnceInFront(isGone && gone, tellGone);

  return { project: item, isInStore, isGone, cover };
}

/** Includes the kind, because an offer may have the same id as a job. */
const keyOf = ({ id, isAssignment }: ProjectState) => id && `${isAssignment ? 'job' : 'offer'} ${id}`;

/** Loads the project again. Restores what the server's record lacks: the crew, and the cleaner's changes for completing the job. */
const reopenProject =
  (id: number, lastKnown: ProjectState): AppThunk =>
  async (dispatch, getState) => {
    await dispatch(fetchProjectData(id, Boolean(lastKnown.isAssignment))).catch((error) => {
      // An offer may be missing because it has become a job. The details screen below then opens the job.
      if (lastKnown.isAssignment) tellIfGone(error);
      throw error;
    });
    if (keyOf(getState().project) !== keyOf(lastKnown)) throw new Error('Another project has been opened meanwhile.');
    dispatch(keepCrew(lastKnown));
    dispatch(keepCompletion(lastKnown));
  };
