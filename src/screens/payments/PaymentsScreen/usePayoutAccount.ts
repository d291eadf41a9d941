import { useEffect, useEffectEvent, useState } from 'react';
import { usePaymentAccount } from '../../../hooks/usePaymentAccount';
import { deviceEvents } from '../../../utils/deviceEvents';

/** Loads the payout account, and reloads it when its settings change on another screen. */
export function usePayoutAccount() {
  const account = usePaymentAccount();
  const [isKnown, setIsKnown] = useState(false);

  const load = useEffectEvent(async (isQuiet = false) => {
    await account.fetchAccountData({ isQuiet });
    setIsKnown(true);
  });
  useEffect(() => {
    load();
    return deviceEvents.on('ReloadPayoutData', () => void load(true));
  }, []);

  return { ...account, isLoading: !isKnown || account.isLoading || account.loadingAdditionalRequirements };
}
