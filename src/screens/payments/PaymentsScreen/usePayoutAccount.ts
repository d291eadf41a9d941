import { useState } from 'react';
import { useDeviceEvent } from '../../../hooks/useDeviceEvent';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { usePaymentAccount } from '../../../hooks/usePaymentAccount';

/** Loads the payout account, and reloads it when its settings change on another screen. */
export function usePayoutAccount() {
  const account = usePaymentAccount();
  const [isKnown, setIsKnown] = useState(false);

  const load = async (isQuiet = false) => {
    await account.fetchAccountData({ isQuiet });
    setIsKnown(true);
  };
  useMountEffect(() => void load());
  useDeviceEvent('ReloadPayoutData', () => load(true));

  return { ...account, isLoading: !isKnown || account.isLoading || account.loadingAdditionalRequirements };
}
