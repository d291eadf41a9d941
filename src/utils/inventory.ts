/*
 * Decides whether a project has an inventory and whether an item has been reported. A quantity of
 * 0 is a report, while null and an empty text are not.
 */
import type { ProjectState } from '../reducers/project';
import type { InventoryItem } from '../services/job';
import { PROJECT_TYPES } from './projectTypes';

export const hasInventory = ({ projectType, propertyIsDeleted }: Pick<ProjectState, 'projectType' | 'propertyIsDeleted'>) =>
  projectType?.key === PROJECT_TYPES.cleaning && !propertyIsDeleted;

/** An emptied field doesn't count as a report. */
export const isReported = ({ quantity }: Pick<InventoryItem, 'quantity'>) => quantity !== null && quantity !== '';
