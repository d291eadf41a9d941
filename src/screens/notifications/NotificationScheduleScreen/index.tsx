import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { useT } from '../../../hooks/useT';
import { FooterButtons } from '../FooterButtons';
import { UnsavedSettings } from '../UnsavedSettings';
import { useNotificationsHeader } from '../useNotificationsHeader';
import { ScheduleForm } from './ScheduleForm';
import { useNotificationSchedule } from './useNotificationSchedule';

export function NotificationSchedule() {
  const t = useT();
  const { loadingScreen, options, schedule, change, madeChanges, ...actions } = useNotificationSchedule();
  useNotificationsHeader({ title: t('notificationsSettings.notificationSchedule.title') });

  const form =
    options && schedule ? (
      <>
        <ScheduleForm options={options} schedule={schedule} change={change} />
        <FooterButtons
          handleSendDataToSave={() => actions.handleSendDataToSave()}
          handleResetToSystemDefault={actions.handleResetToSystemDefault}
        />
      </>
    ) : (
      <LoadFailed reload={actions.handleGetAllNotificationSchedule} />
    );
  return (
    <>
      <UnsavedSettings hasChanges={madeChanges} save={actions.handleSendDataToSave} />
      {loadingScreen ? <Loader /> : form}
    </>
  );
}
