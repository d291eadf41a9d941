import { useState } from 'react';
import { usePaymentAccount } from '../../../../hooks/usePaymentAccount';

/** Whether the platform wants the cleaner to hear of instant payouts: it is asked at each visit of the screen. */
export function useInstantPayoutsAnnouncement() {
  const { instantPayoutsData } = usePaymentAccount({ refetchOnFocusOptions: ['getInstantPayoutsData'] });
  const [closed, setClosed] = useState(instantPayoutsData);
  return {
    isVisible: Boolean(instantPayoutsData?.openInstantPayoutEnabledDialog) && closed !== instantPayoutsData,
    onClose: () => setClosed(instantPayoutsData),
  };
}
