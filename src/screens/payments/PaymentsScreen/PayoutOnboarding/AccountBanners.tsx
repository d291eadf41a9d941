import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { GenericPrompt } from '../../../../components/GenericPrompt';
import { useT } from '../../../../hooks/useT';
import { redirectToLink } from '../../../../services/magicLinks';
import { helpCentre } from '../../../../utils/helpCentre';
import { themeColors } from '../../../../utils/themeColors';

/** Shown if the payout account that is being set up lacks information. */
export function AdditionalAccountMissingRequirementsBanner() {
  const t = useT();
  return (
    <BCCard>
      <BCCard.Content p="3" style={styles.content}>
        <View style={styles.title}>
          <Icon name="triangle-exclamation" size={20} color={themeColors.warning} />
          <BCText textStyle="title4" style={styles.text}>
            {t('missingRequiredInfo.payoutScreenTitle')}
          </BCText>
        </View>
        <BCText>{t('missingRequiredInfo.payoutScreenBody')}</BCText>
      </BCCard.Content>
    </BCCard>
  );
}

export function CountryNotSupportedBanner() {
  const t = useT();
  const goToIntercom = () => redirectToLink(helpCentre, true);
  return (
    <GenericPrompt
      renderDescription={() => (
        <>
          <View style={styles.title}>
            <Icon name="handshake" size={16} color="white" />
            <BCText textStyle="headline1" color="white">
              {t('payoutAccountBanner.title')}
            </BCText>
          </View>
          <BCText color="white">{t('payoutAcountCountryNotSupported')}</BCText>
        </>
      )}
      action={goToIntercom}
      actionLabel={t('contactCustomerSupport')}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: 12 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
