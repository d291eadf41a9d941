import { useEffect } from 'react';
import { fetchImages } from '../../../actions/cleaningImages';
import { getProjectInventoryReport } from '../../../actions/inventory';
import { getProblems } from '../../../actions/problems';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { logError } from '../../../utils/logError';
import { PROJECT_TYPES } from '../../../utils/projectTypes';

/** Loads what the cards show beside the project's own record, once for each project. */
export function useProjectExtras(isOpen: boolean, isGhostProject: boolean) {
  const dispatch = useAppDispatch();
  const { projectId, propertyId, assignmentId, isAssignment, projectType, propertyIsDeleted } = useAppSelector((state) => state.project);
  const hasInventory = projectType?.key === PROJECT_TYPES.cleaning && !propertyIsDeleted && !isGhostProject;

  useEffect(() => {
    if (isOpen && propertyId) dispatch(getProblems(propertyId, Boolean(isAssignment))).catch(logError);
  }, [dispatch, isOpen, propertyId, isAssignment]);

  useEffect(() => {
    if (isOpen && projectId && hasInventory) dispatch(getProjectInventoryReport(projectId)).catch(logError);
  }, [dispatch, isOpen, projectId, hasInventory]);

  useEffect(() => {
    if (isOpen && assignmentId) dispatch(fetchImages(assignmentId)).catch(logError);
  }, [dispatch, isOpen, assignmentId]);
}
