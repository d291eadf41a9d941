import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { forgetChecklist } from '../../../actions/checklist';
import { fetchImages } from '../../../actions/cleaningImages';
import { getProjectInventoryReport } from '../../../actions/inventory';
import { fetchChecklistItems } from '../../../actions/openChecklist';
import { refreshAssignment, refreshOpenProject, tellGone } from '../../../actions/projects';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { usePrevious } from '../../../hooks/usePrevious';
import type { ProjectState } from '../../../reducers/project';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';
import { hasInventory } from '../../../utils/inventory';
import { logError } from '../../../utils/logError';

/** Keeps what the screen shows of its job as the platform has it. Gives the way to load it all again. */
export function useCurrentJob(project: ProjectState, isInStore: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { id, projectId, assignmentId, checklistId } = project;

  // Later loads come after something that the cleaner has done, and their failure would seem to be that of it.
  const isQuiet = useRef(false);

  const reload = () => {
    if (isInStore && projectId) {
      if (checklistId && !isQuiet.current) dispatch(fetchChecklistItems(projectId)).catch(logError);
      // The host may have called the job off meanwhile.
      dispatch(refreshOpenProject());
      if (hasInventory(project)) dispatch(getProjectInventoryReport(projectId, { isQuiet: isQuiet.current })).catch(logError);
    }
    // Another job takes the place of all that was loaded.
    isQuiet.current = isInStore;
  };
  useOnFocus(reload, isInStore);

  const leave = useEffectEvent((goneId: number) => {
    if (goneId !== id || !navigation.isFocused()) return;
    // The screen beneath may have nothing to do with the job, as after a push message about its reimbursement.
    tellGone();
    navigation.goBack();
  });
  useEffect(() => deviceEvents.on('ProjectGone', (goneId) => leave(goneId)), []);

  useEffect(() => {
    if (isInStore && assignmentId) dispatch(fetchImages(assignmentId)).catch(logError);
  }, [dispatch, isInStore, assignmentId]);

  const forget = useEffectEvent(() => void dispatch(forgetChecklist(projectId)));
  useEffect(() => () => forget(), []);

  // The photo that was on its way may have been the last thing missing.
  const uploads = useAppSelector(({ checklist }) =>
    Object.values(checklist.imagesStillUploading[projectId ?? 0] ?? {}).reduce((sum, images) => sum + images.length, 0),
  );
  const before = usePrevious(uploads) ?? 0;
  const followUploads = useEffectEvent(() => {
    const isDue = uploads < before && isInStore && navigation.isFocused();
    if (isDue && assignmentId) dispatch(refreshAssignment(assignmentId)).catch(logError);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs as often as their number changes
  useEffect(() => followUploads(), [uploads]);

  return reload;
}
