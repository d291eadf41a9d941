import type { ReactNode } from 'react';
import { CouldntFindAnyResults } from '../../../components/CouldntFindAnyResults';
import { EmptyScreen } from '../../../components/EmptyScreen';
import { useT } from '../../../hooks/useT';
import { payouts } from '../../../images/payouts';
import { PaymentList } from './PaymentList';
import { PayoutCard } from './PayoutCard';
import type { useSchedule } from './useSchedule';

type ScheduleTabProps = { schedule: ReturnType<typeof useSchedule>; banners: ReactNode; firstPaymentNote: ReactNode };

export function ScheduleTab({ schedule, banners, firstPaymentNote }: ScheduleTabProps) {
  const t = useT();
  const { rows, query, isLoading, hasFailed, refresh, reload } = schedule;
  return (
    <PaymentList
      // Shows the results of another search from the top.
      key={query}
      rows={rows}
      keyOf={({ id }) => String(id)}
      renderRow={(payout, index) => <PayoutCard key={payout.id} payout={payout} index={index} />}
      header={
        <>
          {firstPaymentNote}
          {banners}
        </>
      }
      whenEmpty={
        query ? (
          <CouldntFindAnyResults />
        ) : (
          <EmptyScreen imageUri={payouts} title={t('paymentScreen.noPayouts')} subTitle={t('paymentScreen.noPayoutsText')} />
        )
      }
      isLoading={isLoading}
      hasFailed={hasFailed}
      refresh={refresh}
      reload={reload}
    />
  );
}
