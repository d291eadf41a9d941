import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { useContactStripe } from '../../hooks/useContactStripe';
import { useT } from '../../hooks/useT';
import { useAppSelector } from '../../reducers/store';
import { GenericPrompt } from '../GenericPrompt';
import { ParsedText } from '../ParsedText';
import { usePayoutAccountBannerVisibility } from './usePayoutAccountBannerVisibility';

type PayoutAccountBannerProps = { setLoading?: (isLoading: boolean) => void; shouldHideDontShowAgain?: boolean };

/** Tells the cleaner that Stripe has disabled the payout account, and lets them contact Stripe. */
export function PayoutAccountBanner({ setLoading, shouldHideDontShowAgain = false }: PayoutAccountBannerProps) {
  const t = useT();
  const { stripeId, isMarketplaceCleaner } = useAppSelector((state) => state.contractor);
  const { shouldHidePayoutAccountBanner, handleHidePayoutAccountBanner } = usePayoutAccountBannerVisibility();
  const redirect = useContactStripe(setLoading);
  if (!stripeId) return null;

  const text = isMarketplaceCleaner ? 'stripeDisabledMarketplaceCleanersText' : 'stripeDisabledNonMarketplaceTeammatesText';
  return (
    <GenericPrompt
      renderDescription={() => (
        <View style={styles.description}>
          <View style={styles.icon}>
            <Icon name="credit-card" size={16} color="white" />
          </View>
          <ParsedText color="white" style={styles.text}>
            {t(`banners.warning.${text}`)}
          </ParsedText>
        </View>
      )}
      action={redirect}
      actionLabel={t('marketplaceFlow.stripeBanner.contactStripe')}
      shouldHideGenericPrompt={shouldHidePayoutAccountBanner}
      handleHideGenericPrompt={shouldHideDontShowAgain ? undefined : handleHidePayoutAccountBanner}
    />
  );
}

const styles = StyleSheet.create({ description: { flexDirection: 'row', gap: 8 }, icon: { marginTop: 4 }, text: { flex: 1 } });

export { usePayoutAccountBannerVisibility } from './usePayoutAccountBannerVisibility';
