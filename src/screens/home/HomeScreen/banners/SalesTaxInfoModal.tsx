/*
 * Opens a modal with the start date of sales tax when the contractor's flag and date call for it.
 * Local state remembers that it was closed, and a link in the text leads to support.
 */
import { useState } from 'react';
import { ModalWithImage } from '../../../../components/ModalWithImage';
import { ParsedText } from '../../../../components/ParsedText';
import { useFormatDate } from '../../../../hooks/useFormatDate';
import { useT } from '../../../../hooks/useT';
import { salesTax } from '../../../../images/salesTax';
import { useAppSelector } from '../../../../reducers/store';
import { dayjs } from '../../../../utils/date';
import { navigate } from '../../../../utils/navigation';

/** Announces when Zelmo starts to collect sales tax for the cleaner. Shown once after each log-in. */
export function SalesTaxInfoModal() {
  const t = useT();
  const formatDate = useFormatDate();
  const { firstName, lastName, shouldSeeSalesTaxWarning, salesTaxEnabledAt } = useAppSelector((state) => state.contractor);
  // The initial value is read only on mount. If the flag or the date arrives later, this stays
  // false and the modal remains closed.
  const [isVisible, setIsVisible] = useState(shouldSeeSalesTaxWarning && Boolean(salesTaxEnabledAt));
  // A missing date becomes NaN, which gives an invalid date. Passing undefined to dayjs would mean
  // the current time, and the modal would announce today.
  const start = dayjs(salesTaxEnabledAt ?? Number.NaN);
  const close = () => setIsVisible(false);

  // Closes the modal first, so that it doesn't cover the support screen. The function's name must
  // match the link name used in the translated text.
  const openIntercom = () => {
    close();
    navigate({ stack: 'HomeStack', screen: 'SupportScreen' });
  };
  return (
    <ModalWithImage
      isModalVisible={isVisible && shouldSeeSalesTaxWarning && start.isValid()}
      onDismiss={close}
      title={t('alohaCleanerName', { name: `${firstName} ${lastName}`.trim() })}
      image={salesTax}
      body={
        <ParsedText customLinkPress={{ openIntercom }}>
          {t('salesTax.announcementDescription', { date: formatDate(start, 'LL') })}
        </ParsedText>
      }
    />
  );
}
