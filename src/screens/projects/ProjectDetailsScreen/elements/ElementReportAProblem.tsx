/*
 * Row that leads to the problems of a property. The parent passes the count and the loading state.
 * Both decide the status text in the row, and also whether a press opens the form on top of the
 * list.
 */
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { navigate } from '../../../../utils/navigation';
import { projectDetailsScreenTestIds as ids } from '../../../../utils/projectTestIds';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { ActionElement, ElementIcon } from './frame';

export type ElementReportAProblemProps = Pick<ProjectState, 'isAssignment' | 'propertyId' | 'projectId' | 'isCleanerEnabledOnProperty'> & {
  /** Number of the property's open problems. Undefined if it couldn't be loaded. */
  totalProblemsCount?: number;
  /**
   * While true, the count is ignored: the row shows the loading text, and a press opens just the
   * list.
   */
  loadingProblems: boolean;
};

export function ElementReportAProblem({
  isAssignment,
  propertyId,
  projectId,
  isCleanerEnabledOnProperty,
  totalProblemsCount,
  loadingProblems,
}: ElementReportAProblemProps) {
  const t = useT();
  if (!isCleanerEnabledOnProperty) return null;

  // Zero gets a text, but undefined leaves the status empty, so a failed load doesn't look like a
  // property without problems.
  const count = totalProblemsCount === undefined ? undefined : t('problems.problemsCount', { count: totalProblemsCount });
  const openProblems = () => {
    // Both screens need the two ids, so a press without them does nothing.
    if (!propertyId || !projectId) return;
    navigate('ProjectProblemsScreen', { propertyId, projectId, canEdit: Boolean(isAssignment) });
    // Without problems to show, open the form immediately. The back button returns to the list.
    if (!loadingProblems && totalProblemsCount === 0) navigate('ProjectProblemCreationScreen', { propertyId, projectId });
  };

  return (
    <ActionElement
      {...setTestId(ids.REPORT_PROBLEM)}
      startIcon={<ElementIcon name="triangle-exclamation" color={themeColors.redProblem} />}
      text={t('problems.reportAProblem')}
      state={loadingProblems ? t('loading') : count}
      stateColor={loadingProblems ? undefined : themeColors.main}
      onPress={openProblems}
    />
  );
}
