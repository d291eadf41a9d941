import type { ProjectState } from '../reducers/project';
import type { InventoryItem } from '../services/job';
import { PROJECT_TYPES } from './projectTypes';

/** Only cleanings report an inventory, and only of a property that still exists. */
export const hasInventory = ({ projectType, propertyIsDeleted }: Pick<ProjectState, 'projectType' | 'propertyIsDeleted'>) =>
  projectType?.key === PROJECT_TYPES.cleaning && !propertyIsDeleted;

/** An emptied field says nothing of the quantity. */
export const isReported = ({ quantity }: Pick<InventoryItem, 'quantity'>) => quantity !== null && quantity !== '';
