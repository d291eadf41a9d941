import type { ReactNode } from 'react';
import { UpdatePayoutAccountBanner } from '../../../components/UpdatePayoutAccountBanner';
import type { usePaymentAccount } from '../../../hooks/usePaymentAccount';
import { yesOrNo } from '../../../reducers/serverFields';
import { useAppSelector } from '../../../reducers/store';
import { stripeExpressMigration } from '../../../utils/stripeExpress';
import { InstantPayoutsBanner } from './InstantPayoutsBanner';
import { PaymentAccountCard } from './PaymentAccountCard';
import type { useBannerContent } from './useBannerContent';

export type AccountBannersProps = {
  account: Pick<ReturnType<typeof usePaymentAccount>, 'missingRequirements' | 'instantPayoutsData'>;
  bannerContent: ReturnType<typeof useBannerContent>;
  setLoading: (isLoading: boolean) => void;
  /** Rendered between the banners. */
  children?: ReactNode;
};

export function AccountBanners({
  account: { missingRequirements, instantPayoutsData },
  bannerContent,
  setLoading,
  children,
}: AccountBannersProps) {
  const contractor = useAppSelector((state) => state.contractor);
  return (
    <>
      {stripeExpressMigration(contractor).shouldBlockPaymentsWithoutAnStripeExpressAccount && (
        <UpdatePayoutAccountBanner setLoading={setLoading} />
      )}
      {children}
      <PaymentAccountCard missingRequirements={missingRequirements} stripeEnabled={contractor.isStripeAccountEnabled} />
      {instantPayoutsData && yesOrNo(instantPayoutsData.isEligibleForInstantPayouts) && (
        <InstantPayoutsBanner
          isEnabled={instantPayoutsData.hasInstantPayoutsEnabled}
          defaultPayoutAccountInstantEligible={instantPayoutsData.defaultPayoutAccountInstantEligible}
          {...bannerContent}
        />
      )}
    </>
  );
}
