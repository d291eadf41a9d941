import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { useT } from '../../../hooks/useT';
import { FooterButtons } from '../FooterButtons';
import { usePageView } from '../usePageView';
import { ScheduleForm } from './ScheduleForm';
import { useNotificationSchedule } from './useNotificationSchedule';

/** When the cleaner's phone may ring. */
export function NotificationSchedule() {
  const t = useT();
  const { loadingScreen, options, schedule, change, madeChanges, setMadeChanges, ...actions } = useNotificationSchedule();
  usePageView({ title: t('notificationsSettings.notificationSchedule.title'), madeChanges, setMadeChanges });

  if (loadingScreen) return <Loader />;
  if (!options || !schedule) return <LoadFailed reload={actions.handleGetAllNotificationSchedule} />;
  return (
    <>
      <ScheduleForm options={options} schedule={schedule} change={change} />
      <FooterButtons
        handleSendDataToSave={actions.handleSendDataToSave}
        handleResetToSystemDefault={actions.handleResetToSystemDefault}
        madeChanges={madeChanges}
        setMadeChanges={setMadeChanges}
      />
    </>
  );
}
