/*
 * Shows the buttons at the bottom of the project page. An assignment that is not completed gets
 * the job buttons, a completed one gets an empty container, and anything else is an offer that is
 * either expired or can be managed. The container is rendered in all these cases, so `onLayout`
 * can report its height to the page.
 */
import { BCButton } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { TransparentBottomContainer } from '../../../components/TransparentBottomContainer';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { now } from '../../../utils/date';
import { navigate } from '../../../utils/navigation';
import { projectDetailsScreenTestIds as ids } from '../../../utils/projectTestIds';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { ButtonAssignRotamint, ButtonStartProject, ButtonsManageProject } from './header';
import { useAwaitStart } from './useAwaitStart';
import { useStartProject } from './useStartProject';

type BottomBarProps = { isGhostProject: boolean; onLayout: (event: LayoutChangeEvent) => void };

export function BottomBar({ isGhostProject, onLayout }: BottomBarProps) {
  const { isAssignment, completed } = useAppSelector((state) => state.project);
  // The selector also runs when the page reloads. Outside it, the React Compiler would keep the result.
  const isExpired = useAppSelector(({ project }) => now().isAfter(project.projectEnd));
  // This only creates the element. Its component is not mounted unless the offer branch below is
  // rendered.
  const offerButtons = isExpired ? <ExpiredButton /> : <ButtonsManageProject isGhostProject={isGhostProject} />;
  return (
    <TransparentBottomContainer onLayout={onLayout}>
      {isAssignment ? !completed && <JobButtons /> : offerButtons}
    </TransparentBottomContainer>
  );
}

/**
 * Being a component of its own, it runs the hooks for starting a job only while an unfinished
 * assignment is shown.
 */
function JobButtons() {
  const project = useAppSelector((state) => state.project);
  const { propertyAlias, projectId, assignmentId, startedAt, allowComplete, allowedStartDate, allowedStartTime, propertyTimezone } =
    project;
  const handleNavigateToEditProject = () => navigate('EditProjectScreen', { propertyAlias, projectId, assignmentId });
  // `updatingProject` is taken out here so that the rest can be spread onto the start button as it
  // is.
  const { updatingProject, ...start } = useStartProject(assignmentId, handleNavigateToEditProject);
  // Active only while the job has neither started nor may be completed. The call has to stay above
  // the early return, because hooks must run in the same order on each render.
  useAwaitStart(!startedAt && !allowComplete);

  // The spinner replaces both buttons, so neither can be pressed during an update.
  if (updatingProject) {
    return (
      <View style={styles.spinner}>
        <ActivityIndicator size="large" color={themeColors.white} />
      </View>
    );
  }
  return (
    <View style={styles.column}>
      <ButtonAssignRotamint />
      <ButtonStartProject
        {...{ startedAt, allowComplete, allowedStartDate, allowedStartTime, propertyTimezone }}
        {...start}
        handleNavigateToEditProject={handleNavigateToEditProject}
      />
    </View>
  );
}

function ExpiredButton() {
  const t = useT();
  return (
    <BCButton {...setTestId(ids.EXPIRED_PROJECT_BUTTON)} fullwidth shadow disabled helperText={t('projectDetailsScreen.noLongerAvailable')}>
      {t('projectDetailsScreen.expiredProject')}
    </BCButton>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  spinner: { flex: 1, padding: 10, borderRadius: 10, backgroundColor: themeColors.main },
});
