import { useRef, useState } from 'react';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useSnackbarContext } from '../../../hooks/useSnackbarContext';
import { useT } from '../../../hooks/useT';
import { useTrackEvent } from '../../../hooks/useTrackEvent';
import { getSMSMarketingStatus, updateSMSMarketingStatus } from '../../../services/legal';
import { useReturnToHub } from '../useReturnToHub';

const MARKETING_MESSAGES_EVENTS = { POPUP_VIEWED: 'popup_viewed', SMS_MARKETING_TOGGLED: 'sms_marketing_toggled' };

export function useMarketingMessages() {
  const t = useT();
  const trackEvent = useTrackEvent();
  const { openSnackbar } = useSnackbarContext();
  const returnToHub = useReturnToHub();
  const [isChecked, setIsChecked] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const isSaving = useRef(false);

  const trackMarketingMessagesEvent = (eventName: string, properties = {}) =>
    trackEvent({ eventName, properties: { component_name: 'marketing_messages_settings', ...properties } });

  /** A consent that nobody knows of is none. */
  const fetchSMSMarketingStatus = async () => {
    setIsChecked((await getSMSMarketingStatus()) ?? false);
    setIsLoading(false);
  };
  useMountEffect(() => {
    fetchSMSMarketingStatus();
    trackMarketingMessagesEvent(MARKETING_MESSAGES_EVENTS.POPUP_VIEWED);
  });

  const handleSendDataToSave = async () => {
    if (isSaving.current) return;
    isSaving.current = true;
    try {
      await updateSMSMarketingStatus(isChecked);
      trackMarketingMessagesEvent(MARKETING_MESSAGES_EVENTS.SMS_MARKETING_TOGGLED, { enabled: isChecked });
      openSnackbar({ message: t('notificationsSettings.messages.updatedSuccessfully'), type: 'success', icon: 'circle-check' });
      returnToHub();
    } catch {
      // The cleaner has been told; the box stays as they left it.
    }
    isSaving.current = false;
  };

  return { isChecked, setIsChecked, isLoading, handleSendDataToSave };
}
