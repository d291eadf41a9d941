import { BCActionInput, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet } from 'react-native';
import { useT } from '../../../hooks/useT';
import type { ProjectAnswer } from '../../../services/projects';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { associatedCleaningDetailsTestIds as ids } from './testIds';
import type { AssociatedCleaning } from './useAssociatedCleaning';

export type ReportRowsProps = Omit<AssociatedCleaning, 'project'> & { project: ProjectAnswer };

/** Links to the reports on the cleaning, without those that couldn't be loaded. */
export function ReportRows({ project, checklist, inventory, problemCount }: ReportRowsProps) {
  const t = useT();
  const report = { cleaningInspectionProject: project, isInspectionProject: true, isStatic: true } as const;
  const navigateToProblemsScreen = () => {
    const { projectId, propertyId } = project;
    navigate('ProjectProblemsScreen', { projectId, propertyId, canEdit: false, loadProblemsOnMount: true });
  };

  return (
    <>
      {checklist && (
        <ReportRow
          icon="ballot-check"
          text={`${t('projectDetailsScreen.checklist')} `}
          title={checklist.title}
          testId={ids.CHECKLIST_BUTTON}
          onPress={() => navigate('ChecklistAndInventoryScreen', { ...report, cleaningInspectionChecklist: checklist })}
        />
      )}
      {inventory && (
        <ReportRow
          icon="toilet-paper"
          text={t('inventory.inventory')}
          endText={t('inventory.itemsCount', { count: inventory.length })}
          testId={ids.INVENTORY_BUTTON}
          onPress={() => navigate('ChecklistAndInventoryScreen', { ...report, cleaningInspectionInventory: inventory })}
        />
      )}
      {problemCount !== undefined && (
        <ReportRow
          icon="triangle-exclamation"
          text={t('editProjectInfo.cards.problems')}
          endText={t('problems.problemsCount', { count: problemCount })}
          testId={ids.PROBLEMS_BUTTON}
          onPress={navigateToProblemsScreen}
        />
      )}
    </>
  );
}

type ReportRowProps = { icon: GlyphName; text: string; title?: string; endText?: string; testId: string; onPress: () => void };

const ReportRow = ({ icon, text, title, endText, testId, onPress }: ReportRowProps) => (
  <>
    <BCActionInput
      {...setTestId(testId)}
      startIcon={<Icon name={icon} size={16} color={themeColors.gray} />}
      endText={endText}
      endTextLines={2}
      style={styles.row}
      onPress={onPress}
    >
      <BCText style={styles.text}>
        {text}
        <BCText color="main" textStyle="headline1">
          {title}
        </BCText>
      </BCText>
    </BCActionInput>
    <BCDivider my="0" />
  </>
);

const styles = StyleSheet.create({ row: { minHeight: 48, paddingVertical: 10 }, text: { flex: 1, marginLeft: 6 } });
