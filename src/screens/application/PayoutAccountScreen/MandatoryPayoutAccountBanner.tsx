import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { GenericPrompt } from '../../../components/GenericPrompt';
import { ParsedText } from '../../../components/ParsedText';
import { useContactStripe } from '../../../hooks/useContactStripe';
import { useT } from '../../../hooks/useT';
import { navigate } from '../../../utils/navigation';
import { themeColors } from '../../../utils/themeColors';

type MandatoryPayoutAccountBannerProps = {
  isVisible: boolean;
  /** Whether Stripe doesn't support the cleaner's address. If false, Stripe has disabled the account. */
  addressNotSupported: boolean;
  setLoading?: (isLoading: boolean) => void;
};

const contactCustomerSupport = () => navigate({ stack: 'HomeStack', screen: 'SupportScreen' });

/** Banner that explains why payouts are disabled, and whom to contact. No screen uses it: cleaners see `PayoutAccountBanner`. */
export function MandatoryPayoutAccountBanner({ isVisible, addressNotSupported, setLoading }: MandatoryPayoutAccountBannerProps) {
  const t = useT();
  const contactStripe = useContactStripe(setLoading);
  if (!isVisible) return null;
  const getToken = (key: string) => t(`accountSetup.setupPayoutAccountScreen.mandatoryPayoutAccountBanner.${key}`);
  return (
    <GenericPrompt
      renderDescription={() => (
        <>
          <View style={styles.row}>
            <Icon name={addressNotSupported ? 'handshake' : 'credit-card'} size={16} color={themeColors.white} />
            <BCText textStyle="headline1" style={styles.title}>
              {getToken('title')}
            </BCText>
          </View>
          <ParsedText color="white" linkColor={themeColors.white} customLinkPress={{ contactCustomerSupport }}>
            {getToken(addressNotSupported ? 'addressNotSupported' : 'paymentsDisabled')}
          </ParsedText>
        </>
      )}
      action={addressNotSupported ? contactCustomerSupport : contactStripe}
      actionLabel={t(addressNotSupported ? 'contactCustomerSupport' : 'marketplaceFlow.stripeBanner.contactStripe')}
    />
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 }, title: { flexShrink: 1, color: themeColors.white } });
