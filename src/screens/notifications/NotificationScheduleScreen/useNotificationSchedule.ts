import { useState } from 'react';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useSnackbarContext } from '../../../hooks/useSnackbarContext';
import { useT } from '../../../hooks/useT';
import {
  fetchNotificationSchedule,
  type NewNotificationSchedule,
  type NotificationSchedule,
  saveNotificationSchedule,
} from '../../../services/notificationSchedule';
import { logError } from '../../../utils/logError';
import type { Changes } from '../usePageView';
import { useReturnToHub } from '../useReturnToHub';
import { requestOf, type Schedule, scheduleOf, systemDefault } from './schedule';

/** The schedule as the platform has it, and as the cleaner changes it. */
export function useNotificationSchedule() {
  const t = useT();
  const { openSnackbar } = useSnackbarContext();
  const returnToHub = useReturnToHub();
  const [loadingScreen, setLoadingScreen] = useState(true);
  const [record, setRecord] = useState<NotificationSchedule>();
  const [schedule, setSchedule] = useState<Schedule>();
  const [madeChanges, setMadeChanges] = useState<Changes>(null);

  const handleGetAllNotificationSchedule = async () => {
    setLoadingScreen(true);
    const loaded = await fetchNotificationSchedule().catch(logError);
    if (loaded) {
      setRecord(loaded);
      setSchedule(scheduleOf(loaded));
    }
    setLoadingScreen(false);
  };
  useMountEffect(() => {
    handleGetAllNotificationSchedule();
  });

  const save = async (request: NewNotificationSchedule) => {
    if (!record) return;
    const hadChanges = madeChanges !== null;
    setLoadingScreen(true);
    setMadeChanges(null);
    try {
      await saveNotificationSchedule(record.notification_schedule_id, request);
      openSnackbar({ message: t('notificationsSettings.messages.updatedSuccessfully'), type: 'success' });
      returnToHub();
    } catch (error) {
      logError(error);
      if (hadChanges) setMadeChanges('edited');
      openSnackbar({ message: t('notificationsSettings.messages.couldntUpdate'), type: 'error' });
    }
    setLoadingScreen(false);
  };

  return {
    loadingScreen,
    options: record?.options,
    schedule,
    change: (changed: Schedule) => {
      setSchedule(changed);
      setMadeChanges('edited');
    },
    madeChanges,
    setMadeChanges,
    handleGetAllNotificationSchedule,
    handleSendDataToSave: () => schedule && save(requestOf(schedule)),
    handleResetToSystemDefault: () => save(systemDefault),
  };
}
