/*
 * Loads problems, inventory and images into the store once the route's project is open. Each has
 * its own effect, so a changed id reloads just the data that depends on it, and a failure of one
 * is logged without stopping the others.
 */
import { useEffect } from 'react';
import { fetchImages } from '../../../actions/cleaningImages';
import { getProjectInventoryReport } from '../../../actions/inventory';
import { getProblems } from '../../../actions/problems';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { hasInventory } from '../../../utils/inventory';
import { logError } from '../../../utils/logError';

/** Loads data that isn't part of the project's record, once for each project. */
export function useProjectExtras(isOpen: boolean, isGhostProject: boolean) {
  const dispatch = useAppDispatch();
  const project = useAppSelector((state) => state.project);
  const { projectId, propertyId, assignmentId, isAssignment } = project;
  // Reduced to a boolean because the effect below depends on it: with `project` as the dependency,
  // each update of the project would load the report again.
  const shouldLoadInventory = hasInventory(project) && !isGhostProject;

  useEffect(() => {
    // An accepted offer changes `isAssignment`, so its problems are loaded again for the same
    // property.
    if (isOpen && propertyId) dispatch(getProblems(propertyId, Boolean(isAssignment))).catch(logError);
  }, [dispatch, isOpen, propertyId, isAssignment]);

  useEffect(() => {
    if (isOpen && projectId && shouldLoadInventory) dispatch(getProjectInventoryReport(projectId)).catch(logError);
  }, [dispatch, isOpen, projectId, shouldLoadInventory]);

  useEffect(() => {
    if (isOpen && assignmentId) dispatch(fetchImages(assignmentId)).catch(logError);
  }, [dispatch, isOpen, assignmentId]);
}
