import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useT } from '../../../../hooks/useT';
import { MagicLinkHelper } from '../../../../services/magicLinks';
import { fetchPaymentHistory } from '../../../../services/payments';
import { newestWins } from '../../../../utils/latest';
import { logError } from '../../../../utils/logError';
import { showSnackbar } from '../../../../utils/snackbar';
import { periodOptions } from '../periods';
import { csvAddress, csvParams, csvRules } from './csvForm';

/** Checks whether there are payments to download, then lets the browser load the file. */
export function useCsvDownload(onClose: () => void) {
  const t = useT();
  const [startDownload] = useState(newestWins);
  const [hasNoPayments, setHasNoPayments] = useState(false);
  const { control, handleSubmit } = useForm({
    resolver: zodResolver(csvRules),
    defaultValues: { period: periodOptions(t)[0], dateStart: null, dateEnd: null, succeeded: true, voided: false },
  });

  const download = handleSubmit(async (values) => {
    if (!values.succeeded && !values.voided) return;
    setHasNoPayments(false);
    const isWanted = startDownload();
    const params = csvParams(values);
    try {
      const { total } = await fetchPaymentHistory(params);
      if (!isWanted()) return;
      if (total === 0) return setHasNoPayments(true);
      const link = await MagicLinkHelper.getMagicLink(csvAddress(params));
      if (!isWanted()) return;
      if (await MagicLinkHelper.openLink(link)) onClose();
      else showSnackbar({ message: t('generalError') });
    } catch (error) {
      // The request has already shown its error, and the cleaner can try again.
      logError(error);
    }
  });

  /** Closes the sheet. A download that is still being prepared becomes stale. */
  const close = () => {
    startDownload();
    onClose();
  };

  return { control, close, hasNoPayments, download };
}
