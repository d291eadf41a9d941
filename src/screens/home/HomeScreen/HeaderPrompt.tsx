/*
 * Picks a single banner for the top of the home screen from the state of the cleaner's account.
 * The checks run in order of urgency and the first match wins: contact data, suspension,
 * background check, payout account, then other requirements. Loading and confirming are controlled
 * by the parent through props; the one thing remembered here is which suspension banner has been
 * dealt with, and for which load.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BannerAccountSuspension } from '../../../components/BannerAccountSuspension';
import { EmailAndPhoneConfirmationPrompt } from '../../../components/EmailAndPhoneConfirmationPrompt';
import { MarketplaceRequirements } from '../../../components/MarketplaceRequirements';
import { PayoutAccountBanner } from '../../../components/PayoutAccountBanner';
import { UpdatePayoutAccountBanner } from '../../../components/UpdatePayoutAccountBanner';
import { useInformationPrompts } from '../../../hooks/useInformationPrompts';
import { useAppSelector } from '../../../reducers/store';
import type { HomeInfo } from '../../../services/home';
import { PROMPTS } from '../../../utils/prompts';
import { CANT_BID_TYPES } from '../../../utils/requirements/cantBid';
import { stripeExpressMigration } from '../../../utils/stripeExpress';
import { BannerMandatoryBackgroundCheck } from './banners/BannerMandatoryBackgroundCheck';

const { DASHBOARD_BACKGROUND_CHECK_REJECTED } = PROMPTS;

type HeaderPromptProps = {
  /** Data of the latest load. Each new load checks again whether an active suspension needs its banner. */
  info: HomeInfo | undefined;
  isLoading: boolean;
  setIsLoading: (isLoading: boolean) => void;
  /** Whether a sheet for confirming the e-mail address or phone number is open. */
  isConfirming: boolean;
  setIsConfirming: (isConfirming: boolean) => void;
};

/** Shows only the most urgent prompt. */
export function HeaderPrompt({ info, isLoading, setIsLoading, isConfirming, setIsConfirming }: HeaderPromptProps) {
  const contractor = useAppSelector((state) => state.contractor);
  const { getPromptVisibility, hidePrompt } = useInformationPrompts();
  // The `info` is wrapped in an object because it may itself be `undefined`. A bare value couldn't
  // tell "settled before any data came" from "not settled".
  const [settledSuspension, setSettledSuspension] = useState<{ info: HomeInfo | undefined }>();
  const { emailConfirmed, phoneConfirmed, missingRequirements, allRequirements, suspensionInfo } = contractor;
  const { suspensionId, status } = suspensionInfo;

  // Settling holds for good once the status is `UNSUSPENDED`, otherwise just for the same `info`
  // object. If the banner is settled during load A, it stays away until load B delivers another
  // object.
  const isSuspensionSettled = settledSuspension && (status === 'UNSUSPENDED' || settledSuspension.info === info);

  const choosePrompt = () => {
    // Shown while loading, too, because the cleaner may be typing in its sheet.
    if (!emailConfirmed || !phoneConfirmed || isConfirming) {
      return (
        <EmailAndPhoneConfirmationPrompt
          keepShowingPhoneAndEmailConfirmationModals={isConfirming}
          setKeepShowingPhoneAndEmailConfirmationModals={setIsConfirming}
        />
      );
    }
    // From here on, prompts wait for the load to end. A banner below that sets loading through
    // `setIsLoading` therefore gives way to nothing as soon as the parent passes the flag back.
    if (isLoading) return null;
    if (suspensionId && status && !isSuspensionSettled) {
      return <BannerAccountSuspension setShowSuspensionBanner={() => setSettledSuspension({ info })} />;
    }
    // Hiding must use the same key as the visibility check, or the banner would stay.
    if (allRequirements?.backgroundCheck === 'rejected' && getPromptVisibility(DASHBOARD_BACKGROUND_CHECK_REJECTED)) {
      return <BannerMandatoryBackgroundCheck hidePrompt={() => hidePrompt(DASHBOARD_BACKGROUND_CHECK_REJECTED)} />;
    }
    if (stripeExpressMigration(contractor).shouldShowUpdatePayoutAccountBanner) {
      return <UpdatePayoutAccountBanner setLoading={setIsLoading} />;
    }
    // Only the first missing requirement is compared, so the order of the list decides. If a
    // payment account comes second, the general list of requirements is shown instead.
    if (missingRequirements[0]?.requirement === CANT_BID_TYPES.PAYMENT_ACCOUNT) return <PayoutAccountBanner setLoading={setIsLoading} />;
    return missingRequirements.length > 0 && <MarketplaceRequirements showCongratsWhenDone updateExternalLoader={setIsLoading} />;
  };
  const prompt = choosePrompt();
  // Without a prompt, the empty value itself is returned, which leaves out the slot and its bottom
  // margin too.
  return prompt && <View style={styles.slot}>{prompt}</View>;
}

const styles = StyleSheet.create({ slot: { marginBottom: 12 } });
