import { BCButton } from '@brcv/brindlecove-shared-react';
import { LocationExplainModal } from '../../../../components/LocationExplainModal';
import { useFormatDate } from '../../../../hooks/useFormatDate';
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { inZone } from '../../../../utils/date';
import { projectDetailsScreenTestIds as ids } from '../../../../utils/projectTestIds';
import { setTestId } from '../../../../utils/testIds';

export type ButtonStartProjectProps = Pick<
  ProjectState,
  'startedAt' | 'allowComplete' | 'allowedStartDate' | 'allowedStartTime' | 'propertyTimezone'
> & {
  locationExplainModalVisible: boolean;
  handleStartProject: () => void;
  handleAskForLocationPermission: () => void;
  handleCloseAndStart: () => void;
  handleNavigateToEditProject: () => void;
};

/** Continues or starts the job, or shows when it can be started. */
export function ButtonStartProject({
  startedAt,
  allowComplete,
  allowedStartDate,
  allowedStartTime,
  propertyTimezone,
  locationExplainModalVisible,
  handleStartProject,
  handleAskForLocationPermission,
  handleCloseAndStart,
  handleNavigateToEditProject,
}: ButtonStartProjectProps) {
  const t = useT();
  const text = (key: string, values?: Parameters<typeof t>[1]) => t(`projectDetailsScreen.${key}`, values);
  const formatDate = useFormatDate();

  if (startedAt) {
    const date = formatDate(inZone(startedAt, propertyTimezone), text('statedOnFormat'));
    return (
      <BCButton
        {...setTestId(ids.CONTINUE_BUTTON)}
        fullwidth
        shadow
        helperText={text('startedOn', { date })}
        onPress={handleNavigateToEditProject}
      >
        {text('continueProject')}
      </BCButton>
    );
  }
  if (!allowComplete) {
    return (
      <BCButton
        {...setTestId(ids.YOU_CAN_START_ON_DATE_BUTTON)}
        fullwidth
        shadow
        disabled
        helperText={text('disabledStartButtonHelperText', { hour: allowedStartTime })}
      >
        {text('disabledStartButtonText', { date: allowedStartDate })}
      </BCButton>
    );
  }
  return (
    <>
      <BCButton {...setTestId(ids.READY_TO_START_BUTTON)} fullwidth shadow helperText={text('dontPress')} onPress={handleStartProject}>
        {text('readyToStart')}
      </BCButton>
      <LocationExplainModal
        visible={locationExplainModalVisible}
        askForLocation={handleAskForLocationPermission}
        closeAndStart={handleCloseAndStart}
      />
    </>
  );
}
