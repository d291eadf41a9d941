import { useEffect, useEffectEvent, useState } from 'react';
import { usePaymentAccount } from '../../../hooks/usePaymentAccount';
import { deviceEvents } from '../../../utils/deviceEvents';

/** How the payout account stands, also after the cleaner has changed its settings elsewhere. */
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
