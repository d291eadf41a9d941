/*
 * Holds the state of one category screen: the loaded document, whether it was edited, and whether
 * a request is running. Loading filters the server's list, edits pass it through the pure
 * functions in `settings.ts`, and saving sends the whole list back. Leaving the screen is handed
 * to `useSettingsExit` once the server has accepted the save.
 */
import { useState } from 'react';
import { refreshContractorQuietly } from '../../../actions/contractor';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { updateAllNotificationDisabled } from '../../../reducers/contractor';
import { useAppDispatch } from '../../../reducers/store';
import {
  type Channel,
  fetchNotificationSettings,
  type NotificationSettingType,
  type SettingItem,
  type SettingsDocument,
  saveNotificationSettings,
  track,
} from '../../../services/notificationSettings';
import { logError } from '../../../utils/logError';
import { showSnackbar } from '../../../utils/snackbar';
import { useSettingsExit } from '../useSettingsExit';
import { ofCategory, selectionOf, settingsToSend, type UpdateValue, withAll, withDefaults, withValue } from './settings';

export function useNotificationSettings(category: NotificationSettingType) {
  const t = useT();
  const dispatch = useAppDispatch();
  const leave = useSettingsExit();
  // Starts as true, so that the first render already counts as loading, before the request is
  // sent.
  const [isLoading, setIsLoading] = useState(true);
  const [isSaving, whileSaving] = useSending();
  const [currentData, setCurrentData] = useState<SettingsDocument>();
  const [madeChanges, setMadeChanges] = useState(false);
  const items = currentData?.items ?? [];
  const selection = selectionOf(items);

  const handleGetAllNotificationSettings = async () => {
    setIsLoading(true);
    const loaded = await fetchNotificationSettings(category).catch(logError);
    // A failed load is logged and sets the data to undefined, also when an earlier load had
    // succeeded.
    setCurrentData(loaded ? ofCategory(loaded, category) : undefined);
    setIsLoading(false);
  };
  useMountEffect(() => {
    handleGetAllNotificationSettings();
  });

  const edit = (change: (items: SettingItem[]) => SettingItem[]) => {
    setMadeChanges(true);
    // Works on the latest state, so several edits before the next render build on each other.
    // Without a loaded document there is nothing to change, and the data stays undefined.
    setCurrentData((now) => now && { ...now, items: change(now.items) });
  };

  const save = async (go?: () => void) => {
    try {
      // Everything below runs only if this succeeds. A refusal jumps to the catch block, which
      // leaves `currentData` and `madeChanges` alone, so the edits can be sent again.
      await saveNotificationSettings(settingsToSend(items));
      track({ eventName: 'notification-settings-update', properties: currentData });
      showSnackbar({ message: t('notificationsSettings.messages.updatedSuccessfully'), type: 'success', icon: 'circle-check' });
      // The home screen warns if all notifications are off, including those of other categories.
      if (Object.values(selection).some(Boolean)) dispatch(updateAllNotificationDisabled(false));
      dispatch(refreshContractorQuietly());
      // Cleared before leaving, as the edits are now stored on the server.
      setMadeChanges(false);
      leave(go);
    } catch (error) {
      logError(error);
      showSnackbar({ message: t('notificationsSettings.messages.couldntUpdate'), type: 'error', icon: 'circle-xmark' });
    }
  };

  const handleUpdateValue: UpdateValue = (target, field, value) => edit((now) => withValue(now, target, field, value));

  return {
    loadingScreen: isLoading || isSaving,
    currentData,
    madeChanges,
    handleGetAllNotificationSettings,
    // The optional `go` is passed on to `leave` and is not used if the save fails.
    handleSendDataToSave: (go?: () => void) => whileSaving(() => save(go)),
    handleUpdateValue,
    generalTypesNotificationsToSelectUnselect: selection,
    // If at least one setting has email on, `selection.email` is true and email is turned off
    // everywhere. If none has, it is turned on wherever it exists.
    handleSelectUnselectAllCheckboxes: (channel: Channel) => edit((now) => withAll(now, channel, !selection[channel])),
    /** Changes only the form. The cleaner still has to save it. */
    handleResetToSystemDefault: () => edit(withDefaults),
  };
}
