import { BCButton } from '@brcv/brindlecove-shared-react';
import { StyleSheet } from 'react-native';
import { useT } from '../../../../hooks/useT';
import { useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';
import { projectDetailsScreenTestIds as ids } from '../../../../utils/projectTestIds';
import { setTestId } from '../../../../utils/testIds';

/** Assigns an unassigned job in Rotamint, the sibling scheduling app, or opens the wizard that links that app. */
export function ButtonAssignRotamint() {
  const t = useT();
  const { rotamint_project_assignees, isRotamintIntegratedContractor } = useAppSelector((state) => state.project);
  if (rotamint_project_assignees?.length !== 0) return null;

  const handleOnPressMainButton = () => {
    navigate(isRotamintIntegratedContractor ? 'AssignFromRotamintScreen' : 'RotamintIntegrationWizardScreen');
  };

  return (
    <BCButton {...setTestId(ids.ASSIGN_TO_ROTAMINT)} variant="rotamint" fullwidth style={styles.button} onPress={handleOnPressMainButton}>
      {t(`projectDetailsScreen.${isRotamintIntegratedContractor ? 'assignWithRotamint' : 'assignToTeammate'}`)}
    </BCButton>
  );
}

const styles = StyleSheet.create({ button: { minHeight: 45, marginBottom: 20 } });
