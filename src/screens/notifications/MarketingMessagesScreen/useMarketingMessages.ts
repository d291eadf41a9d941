import { useState } from 'react';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { useTrackEvent } from '../../../hooks/useTrackEvent';
import { getSMSMarketingStatus, updateSMSMarketingStatus } from '../../../services/legal';
import { showSnackbar } from '../../../utils/snackbar';
import { useSettingsExit } from '../useSettingsExit';

const MARKETING_MESSAGES_EVENTS = { POPUP_VIEWED: 'popup_viewed', SMS_MARKETING_TOGGLED: 'sms_marketing_toggled' };

export function useMarketingMessages() {
  const t = useT();
  const trackEvent = useTrackEvent();
  const leave = useSettingsExit();
  const [stored, setStored] = useState(false);
  const [isChecked, setIsChecked] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const [isSaving, whileSaving] = useSending();

  const trackMarketingMessagesEvent = (eventName: string, properties = {}) =>
    trackEvent({ eventName, properties: { component_name: 'marketing_messages_settings', ...properties } });

  /** Loads the consent. An unknown status counts as none. */
  const fetchSMSMarketingStatus = async () => {
    const isEnabled = (await getSMSMarketingStatus()) ?? false;
    setStored(isEnabled);
    setIsChecked(isEnabled);
    setIsLoading(false);
  };
  useMountEffect(() => {
    fetchSMSMarketingStatus();
    trackMarketingMessagesEvent(MARKETING_MESSAGES_EVENTS.POPUP_VIEWED);
  });

  const save = async (go?: () => void) => {
    try {
      await updateSMSMarketingStatus(isChecked);
      trackMarketingMessagesEvent(MARKETING_MESSAGES_EVENTS.SMS_MARKETING_TOGGLED, { enabled: isChecked });
      showSnackbar({ message: t('notificationsSettings.messages.updatedSuccessfully'), type: 'success', icon: 'circle-check' });
      setStored(isChecked);
      leave(go);
    } catch {
      // The request has already shown its error. The checkbox stays as it is.
    }
  };

  return {
    isChecked,
    setIsChecked,
    hasChanges: isChecked !== stored,
    isLoading,
    isSaving,
    handleSendDataToSave: (go?: () => void) => whileSaving(() => save(go)),
  };
}
