import type { ReactNode } from 'react';
import { CouldntFindAnyResults } from '../../../components/CouldntFindAnyResults';
import { EmptyScreen } from '../../../components/EmptyScreen';
import { useT } from '../../../hooks/useT';
import { paymentHistory } from '../../../images/paymentHistory';
import { PaymentCard } from './PaymentCard';
import { PaymentList } from './PaymentList';
import type { useHistory } from './useHistory';

type HistoryTabProps = { history: ReturnType<typeof useHistory>; isSearched: boolean; banners: ReactNode };

export function HistoryTab({ history, isSearched, banners }: HistoryTabProps) {
  const t = useT();
  return (
    <PaymentList
      {...history}
      renderRow={(payment) => <PaymentCard paymentItem={payment} />}
      header={banners}
      whenEmpty={
        isSearched ? (
          <CouldntFindAnyResults />
        ) : (
          <EmptyScreen imageUri={paymentHistory} title={t('paymentScreen.noPayment')} subTitle={t('paymentScreen.noPaymentText')} />
        )
      }
      refresh={history.reload}
    />
  );
}
