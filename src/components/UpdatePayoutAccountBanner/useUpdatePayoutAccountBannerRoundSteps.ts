import { useT } from '../../hooks/useT';
import { useAppSelector } from '../../reducers/store';
import { ColorSet } from '../GenericPrompt';

/** Returns the texts and colours for the current round of the migration to the new payout accounts. */
export function useUpdatePayoutAccountBannerRoundSteps() {
  const t = useT();
  const { currentStripeExpressMigrationRound: round, isMarketplaceCleaner } = useAppSelector((state) => state.contractor);
  const text = {
    1: t('stripeExpressUpdateBanner.text'),
    2: t(`stripeExpressUpdateBanner.${isMarketplaceCleaner ? 'round2' : 'round3'}.text`),
    3: t('stripeExpressUpdateBanner.round3.text'),
  }[Number(round)];
  return {
    bannerColorSet: round === 1 ? ColorSet.INFO : ColorSet.WARNING,
    title: t('withColon', { label: t('updateStripeExpress.notification').replace('.', '') }),
    text,
    actionLabel: t('stripeExpressUpdateBanner.button'),
    infoLink: t('stripeExpressUpdateBanner.infoLink'),
  };
}
