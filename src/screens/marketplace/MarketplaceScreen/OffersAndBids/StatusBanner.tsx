import { useState } from 'react';
import { BannerAccountSuspension } from '../../../../components/BannerAccountSuspension';
import { EmailAndPhoneConfirmationPrompt } from '../../../../components/EmailAndPhoneConfirmationPrompt';
import { InformationPrompt } from '../../../../components/InformationPrompt';
import { InstantBidsBanner } from '../../../../components/InstantBidsBanner';
import { MarketplaceRequirements } from '../../../../components/MarketplaceRequirements';
import { PayoutAccountBanner } from '../../../../components/PayoutAccountBanner';
import { StripePaymentsDisabledBanner } from '../../../../components/StripePaymentsDisabledBanner';
import { UpdatePayoutAccountBanner } from '../../../../components/UpdatePayoutAccountBanner';
import { useT } from '../../../../hooks/useT';
import { useAppSelector } from '../../../../reducers/store';
import { PROMPTS } from '../../../../utils/prompts';
import { CANT_BID_TYPES } from '../../../../utils/requirements/cantBid';

type StatusBannerProps = {
  openCarousel: () => void;
  showConfirmation: (sheet?: 'email' | 'phone') => void;
  setLoading: (isLoading: boolean) => void;
};

/** Shows only the most urgent message about the cleaner's marketplace account. */
export function StatusBanner({ openCarousel, showConfirmation, setLoading }: StatusBannerProps) {
  const t = useT();
  const { isMarketplaceCleaner, emailConfirmed, phoneConfirmed, missingRequirements, isStripeAccountEnabled, suspensionInfo } =
    useAppSelector((state) => state.contractor);
  const suspensionId = suspensionInfo.suspensionId ?? null;
  /** Id of the suspension, or `null` for none, for which `BannerAccountSuspension` has reported that it shows nothing. */
  const [settledSuspension, setSettledSuspension] = useState<number | null>();

  if (!isMarketplaceCleaner) {
    return (
      <InformationPrompt
        addContainer
        p="0"
        title={t('marketplaceFlow.howTheMarketplaceWorks')}
        flag={PROMPTS.HOW_MARKETPLACE_WORKS}
        onPromptPress={openCarousel}
      />
    );
  }
  if (!emailConfirmed || !phoneConfirmed) return <EmailAndPhoneConfirmationPrompt modalHandler={showConfirmation} />;
  if (settledSuspension !== suspensionId) {
    return <BannerAccountSuspension setShowSuspensionBanner={() => setSettledSuspension(suspensionId)} />;
  }

  const [missing] = missingRequirements;
  if (missing?.requirement === CANT_BID_TYPES.PAYMENT_ACCOUNT)
    return <PayoutAccountBanner setLoading={setLoading} shouldHideDontShowAgain />;
  if (missing?.requirement === CANT_BID_TYPES.STRIPE_EXPRESS_MIGRATION) return <UpdatePayoutAccountBanner setLoading={setLoading} />;
  if (missing) return <MarketplaceRequirements updateExternalLoader={setLoading} />;
  return isStripeAccountEnabled ? <InstantBidsBanner /> : <StripePaymentsDisabledBanner setLoading={setLoading} />;
}
