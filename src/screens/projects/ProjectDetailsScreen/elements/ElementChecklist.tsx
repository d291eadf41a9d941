/*
 * Shows the row that opens the checklist. While the project is not completed it names the
 * checklist; afterwards it shows how many items were checked. If completing the checklist is
 * required, a pill below the row says so and opens the same screen.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { MandatoryPill } from '../../../../components/MandatoryPill';
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { projectDetailsScreenTestIds as ids } from '../../../../utils/projectTestIds';
import { setTestId } from '../../../../utils/testIds';
import { ActionElement, ElementIcon, LabelAndValue } from './frame';

/**
 * True opens the inventory tab, as `ElementInventory` does; false opens the checklist.
 */
export type NavigateToChecklistAndInventoryScreen = (isInventoryTab: boolean) => void;

export type ElementChecklistProps = Pick<
  ProjectState,
  'checklistTitle' | 'completed' | 'checklistItemsChecked' | 'checklistItemsTotal' | 'completedChecklistRequired'
> & {
  navigateToChecklistAndInventoryScreen: NavigateToChecklistAndInventoryScreen;
  isFirstElement?: boolean;
};

export function ElementChecklist({
  checklistTitle,
  completed,
  checklistItemsChecked,
  checklistItemsTotal,
  completedChecklistRequired,
  navigateToChecklistAndInventoryScreen,
  isFirstElement,
}: ElementChecklistProps) {
  const t = useT();
  // The title decides whether there is a checklist at all; the item counts play no part in this.
  if (!checklistTitle) return null;

  const label = t('projectDetailsScreen.checklist');
  const openChecklist = () => navigateToChecklistAndInventoryScreen(false);
  // A completed project with 7 of 9 items checked shows "7/9". With a total of 0 the state is left
  // out.
  return (
    <ActionElement
      {...setTestId(ids.CHECKLIST)}
      isFirstElement={isFirstElement}
      startIcon={<ElementIcon name="list-check" size={18} />}
      text={completed ? label : <LabelAndValue label={label}>{checklistTitle}</LabelAndValue>}
      state={completed && checklistItemsTotal > 0 ? `${checklistItemsChecked}/${checklistItemsTotal}` : undefined}
      style={completedChecklistRequired && styles.withPill}
      onPress={openChecklist}
    >
      {completedChecklistRequired && (
        <TouchableOpacity
          {...setTestId(ids.CHECKLIST_MANDATORY_PILL)}
          accessibilityRole="button"
          style={styles.pill}
          onPress={openChecklist}
        >
          <MandatoryPill />
        </TouchableOpacity>
      )}
    </ActionElement>
  );
}

/**
 * With a pill, the bottom padding moves from the row to the pill, so the touch area of the pill
 * reaches down to the edge.
 */
const styles = StyleSheet.create({
  withPill: { paddingBottom: 0 },
  pill: { paddingBottom: 13, paddingLeft: 26 },
});
