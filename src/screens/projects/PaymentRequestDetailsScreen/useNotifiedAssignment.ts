import { useEffect, useEffectEvent, useState } from 'react';
import { isOpenAssignment } from '../../../actions/openProject';
import { fetchProjectData, tellIfGone } from '../../../actions/projects';
import { type AppThunk, useAppDispatch } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

export type RequestDetailsParams = { assignmentId?: number | string };

/** Opens the assignment of a notification, again for each notification. Without one, the open project is used. */
export function useNotifiedAssignment(params: RequestDetailsParams | undefined) {
  const dispatch = useAppDispatch();
  const assignmentId = Number(params?.assignmentId) || undefined;
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>(assignmentId ? 'loading' : 'loaded');

  const [startLoad] = useState(newestWins);

  const load = async () => {
    const isNewest = startLoad();
    if (!assignmentId) return setStatus('loaded');
    setStatus('loading');
    const isOpen = await dispatch(openAssignment(assignmentId)).catch((error) => {
      logError(error);
      tellIfGone(error);
    });
    if (isNewest()) setStatus(isOpen ? 'loaded' : 'failed');
    deviceEvents.emit('ReloadList');
  };
  const loadNotified = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new notification may be about the same assignment
  useEffect(() => void loadNotified(), [params]);

  return { status, reload: load };
}

const openAssignment =
  (assignmentId: number): AppThunk<boolean> =>
  async (dispatch, getState) => {
    const { deleted_at, completed } = await dispatch(fetchProjectData(assignmentId, true, true));
    // The request of a cancelled job can still be read, but the job's other screens have to tell the cleaner.
    if (deleted_at && !completed) deviceEvents.emit('ProjectGone', assignmentId);
    return isOpenAssignment(getState(), assignmentId);
  };
