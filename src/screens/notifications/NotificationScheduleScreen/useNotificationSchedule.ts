import { useState } from 'react';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import {
  fetchNotificationSchedule,
  type NewNotificationSchedule,
  type NotificationSchedule,
  saveNotificationSchedule,
} from '../../../services/notificationSchedule';
import { logError } from '../../../utils/logError';
import { showSnackbar } from '../../../utils/snackbar';
import { useSettingsExit } from '../useSettingsExit';
import { requestOf, type Schedule, scheduleOf, systemDefault } from './schedule';

export function useNotificationSchedule() {
  const t = useT();
  const leave = useSettingsExit();
  const [isLoading, setIsLoading] = useState(true);
  const [isSaving, whileSaving] = useSending();
  const [record, setRecord] = useState<NotificationSchedule>();
  const [schedule, setSchedule] = useState<Schedule>();
  const [madeChanges, setMadeChanges] = useState(false);

  const handleGetAllNotificationSchedule = async () => {
    setIsLoading(true);
    try {
      const loaded = await fetchNotificationSchedule();
      setSchedule(scheduleOf(loaded));
      setRecord(loaded);
    } catch (error) {
      logError(error);
    }
    setIsLoading(false);
  };
  useMountEffect(() => {
    handleGetAllNotificationSchedule();
  });

  const save = async (request: NewNotificationSchedule, go?: () => void) => {
    if (!record) return;
    try {
      await saveNotificationSchedule(record.notification_schedule_id, request);
      showSnackbar({ message: t('notificationsSettings.messages.updatedSuccessfully'), type: 'success' });
      setMadeChanges(false);
      leave(go);
    } catch (error) {
      logError(error);
      showSnackbar({ message: t('notificationsSettings.messages.couldntUpdate'), type: 'error' });
    }
  };

  return {
    loadingScreen: isLoading || isSaving,
    options: record?.options,
    schedule,
    change: (changed: Schedule) => {
      setSchedule(changed);
      setMadeChanges(true);
    },
    madeChanges,
    handleGetAllNotificationSchedule,
    handleSendDataToSave: (go?: () => void) => schedule && whileSaving(() => save(requestOf(schedule), go)),
    handleResetToSystemDefault: () => whileSaving(() => save(systemDefault)),
  };
}
