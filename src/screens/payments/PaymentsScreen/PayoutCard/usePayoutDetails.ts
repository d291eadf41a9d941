import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useT } from '../../../../hooks/useT';
import { showAlert } from '../../../../platform/alert';
import { fetchPayoutDetails, type PayoutDetailItem } from '../../../../services/payments';
import { logError } from '../../../../utils/logError';
import { capitalize } from '../../../../utils/wording';

/** Loads the payments of a payout once, and again only after a failure. */
export function usePayoutDetails(payoutId: number | string) {
  const t = useT();
  const navigation = useNavigation();
  const [details, setDetails] = useState<PayoutDetailItem[]>();
  const [loading, setLoading] = useState(false);
  const buttons = [{ id: 'ok', label: t('ok') }];

  const load = async (): Promise<void> => {
    if (details || loading) return;
    setLoading(true);
    const loaded = (await fetchPayoutDetails(payoutId).catch(logError)) ?? undefined;
    setDetails(loaded);
    setLoading(false);
    // On another screen, the cleaner wouldn't know what the dialog is about.
    if (!navigation.isFocused()) return;
    if (!loaded) showAlert({ title: '', message: t('generalError'), buttons });
    else if (loaded.length === 0) showAlert({ title: capitalize(t('information')), message: t('paymentScreen.processingAlert'), buttons });
  };

  return { details, loading, load };
}
