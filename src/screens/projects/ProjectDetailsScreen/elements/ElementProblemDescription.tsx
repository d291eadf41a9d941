/*
 * Links a project to the problem it was created from, and renders nothing when there is no such
 * problem.
 */
import { BCDivider } from '@brcv/brindlecove-shared-react';
import { StyleSheet } from 'react-native';
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { setSelectedProblemId } from '../../../../reducers/selectedProblem';
import { useAppDispatch } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';
import { projectDetailsScreenTestIds as ids } from '../../../../utils/projectTestIds';
import { setTestId } from '../../../../utils/testIds';
import { ActionElement, ElementIcon } from './frame';

/**
 * `isFirstElement` is optional and defaults to true in the component, so a caller that places
 * something above has to pass false.
 */
export type ElementProblemDescriptionProps = { problem?: ProjectState['createdFromProblem']; isFirstElement?: boolean };

/** Problem for which the project was created. */
export function ElementProblemDescription({ problem, isFirstElement = true }: ElementProblemDescriptionProps) {
  const t = useT();
  const dispatch = useAppDispatch();
  if (!problem) return null;

  const navigateToProblemDetails = () => {
    // The id goes into the store before the navigation, so the selection is already in place when
    // the details screen opens. The same id is also passed as a parameter.
    dispatch(setSelectedProblemId(problem.id));
    navigate('ProjectProblemDetailsScreen', { title: problem.title, problemId: problem.id });
  };

  return (
    <ActionElement
      {...setTestId(ids.PROBLEM_DESCRIPTION_BUTTON)}
      isFirstElement={isFirstElement}
      startIcon={<ElementIcon name="sensor-triangle-exclamation" size={15} />}
      text={t('problemDescriptionCleaner.projectDetails')}
      style={styles.row}
      onPress={navigateToProblemDetails}
    >
      <BCDivider my="0" />
    </ActionElement>
  );
}

const styles = StyleSheet.create({ row: { paddingVertical: 10 } });
