import type { BCContainer } from '@brcv/brindlecove-shared-react';
import type { ComponentProps } from 'react';
import { useT } from '../../hooks/useT';
import { useAppSelector } from '../../reducers/store';
import { PROMPTS } from '../../utils/prompts';
import { CANT_BID_TYPES, isCheckRejected } from '../../utils/requirements/cantBid';
import { InformationPrompt } from '../InformationPrompt';
import { FinishedMarketplaceRequirements } from './FinishedMarketplaceRequirements';
import { MissingRequirements } from './MissingRequirements';

type MarketplaceRequirementsProps = ComponentProps<typeof BCContainer> & {
  showCongratsWhenDone?: boolean;
  /** Shows or hides the caller's loader while the cleaner's record is reloaded. */
  updateExternalLoader?: (isLoading: boolean) => void;
};

/** Requirements that a cleaner in the marketplace has to meet before bidding. */
export function MarketplaceRequirements({
  showCongratsWhenDone = false,
  updateExternalLoader = () => {},
  ...container
}: MarketplaceRequirementsProps) {
  const t = useT();
  const contractor = useAppSelector((state) => state.contractor);
  const { missingRequirements: missing, finishedApplication, finishedAccountSetup, isMarketplaceCleaner } = contractor;
  const isMigrationAlone = missing.length === 1 && missing[0]?.requirement === CANT_BID_TYPES.STRIPE_EXPRESS_MIGRATION;
  if ((finishedApplication && !finishedAccountSetup) || !isMarketplaceCleaner || isMigrationAlone) return null;

  if (isCheckRejected(missing)) {
    return (
      <InformationPrompt
        {...container}
        title={t('marketplaceFlow.bidding.missingRequirements.onlyOneMissing.background_check.rejected.description')}
        flag={PROMPTS.BACKGROUND_CHECK_REJECTED}
        addContainer
        useParsedText
        hideArrow
        disableTouchOnTitle
        showWarningIcon
      />
    );
  }
  if (contractor.isBannedFromMarketplace) return null;
  if (missing.length > 0) return <MissingRequirements {...container} missing={missing} updateExternalLoader={updateExternalLoader} />;
  return showCongratsWhenDone && <FinishedMarketplaceRequirements />;
}
