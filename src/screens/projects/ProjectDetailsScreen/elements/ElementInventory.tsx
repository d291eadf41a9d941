/*
 * Shows the row that opens the inventory tab, with the number of items or a loading text.
 */
import { MandatoryPill } from '../../../../components/MandatoryPill';
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { PROJECT_TYPES } from '../../../../utils/projectTypes';
import { themeColors } from '../../../../utils/themeColors';
import type { NavigateToChecklistAndInventoryScreen } from './ElementChecklist';
import { ActionElement, ElementIcon } from './frame';

export type ElementInventoryProps = Pick<ProjectState, 'projectType' | 'completedInventoryRequired'> & {
  /**
   * Only the length is used here, so the type of the items is left open.
   */
  inventoryItems: readonly unknown[];
  loadingInventory: boolean;
  navigateToChecklistAndInventoryScreen: NavigateToChecklistAndInventoryScreen;
};

export function ElementInventory({
  inventoryItems,
  loadingInventory,
  projectType,
  completedInventoryRequired,
  navigateToChecklistAndInventoryScreen,
}: ElementInventoryProps) {
  const t = useT();
  // Hidden for project types other than cleaning. An empty list hides the row too, even during
  // loading, so the loading text appears only when items are already there.
  if (inventoryItems.length === 0 || projectType?.key !== PROJECT_TYPES.cleaning) return null;
  return (
    <ActionElement
      startIcon={<ElementIcon name="toilet-paper" />}
      text={t('withColon', { label: t('inventory.inventory') })}
      pill={completedInventoryRequired && <MandatoryPill />}
      state={loadingInventory ? t('loading') : t('inventory.itemsCount', { count: inventoryItems.length })}
      stateColor={loadingInventory ? undefined : themeColors.main}
      onPress={() => navigateToChecklistAndInventoryScreen(true)}
    />
  );
}
