import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { forgetChecklist } from '../../../actions/checklist';
import { fetchImages } from '../../../actions/cleaningImages';
import { getProjectInventoryReport } from '../../../actions/inventory';
import { fetchChecklistItems } from '../../../actions/openChecklist';
import { refreshAssignment, refreshOpenProject, tellGone } from '../../../actions/projects';
import { useDeviceEvent } from '../../../hooks/useDeviceEvent';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { usePrevious } from '../../../hooks/usePrevious';
import type { ProjectState } from '../../../reducers/project';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { hasInventory } from '../../../utils/inventory';
import { logError } from '../../../utils/logError';

/** Keeps the screen's job up to date. Returns a function that reloads it. */
export function useCurrentJob(project: ProjectState, isInStore: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { id, projectId, assignmentId, checklistId } = project;

  // Reloads show no errors, or the cleaner would think that their last action has failed.
  const isReload = useRef(false);

  const reload = () => {
    if (isInStore && projectId) {
      if (checklistId && !isReload.current) dispatch(fetchChecklistItems(projectId)).catch(logError);
      // The host may have cancelled the job.
      dispatch(refreshOpenProject());
      if (hasInventory(project)) dispatch(getProjectInventoryReport(projectId, { isQuiet: isReload.current })).catch(logError);
    }
    // If another job has replaced this one in the store, everything has to be loaded again.
    isReload.current = isInStore;
  };
  useOnFocus(reload, isInStore);

  useDeviceEvent('ProjectGone', (goneId) => {
    if (goneId !== id || !navigation.isFocused()) return;
    // Show the message here, because the screen beneath may be about something else.
    tellGone();
    navigation.goBack();
  });

  useEffect(() => {
    if (isInStore && assignmentId) dispatch(fetchImages(assignmentId)).catch(logError);
  }, [dispatch, isInStore, assignmentId]);

  const forget = useEffectEvent(() => void dispatch(forgetChecklist(projectId)));
  useEffect(() => () => forget(), []);

  // An uploaded photo may complete the checklist, so reload the job.
  const uploads = useAppSelector(({ checklist }) =>
    Object.values(checklist.imagesStillUploading[projectId ?? 0] ?? {}).reduce((sum, images) => sum + images.length, 0),
  );
  const before = usePrevious(uploads) ?? 0;
  const followUploads = useEffectEvent(() => {
    const isDue = uploads < before && isInStore && navigation.isFocused();
    if (isDue && assignmentId) dispatch(refreshAssignment(assignmentId)).catch(logError);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run whenever the number of uploads changes
  useEffect(() => followUploads(), [uploads]);

  return reload;
}
