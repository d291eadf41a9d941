import type { ProjectState } from '../reducers/project';
import { PROJECT_TYPES } from './projectTypes';

/** Only cleanings report an inventory, and only of a property that still exists. */
export const hasInventory = ({ projectType, propertyIsDeleted }: Pick<ProjectState, 'projectType' | 'propertyIsDeleted'>) =>
  projectType?.key === PROJECT_TYPES.cleaning && !propertyIsDeleted;
