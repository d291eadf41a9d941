import { BCCheckbox, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { ParsedText } from '../../../components/ParsedText';
import { useT } from '../../../hooks/useT';
import { redirectToLink } from '../../../services/magicLinks';
import { themeColors } from '../../../utils/themeColors';
import { webPages } from '../../../utils/webPages';

type MarketingConsentProps = {
  isChecked: boolean;
  onCheckChange: (isChecked: boolean) => void;
  privacyPolicyUrl?: string;
  termsOfServiceUrl?: string;
};

/** The wording is required by law. Only the checkbox itself gives the consent, not a press on the text. */
export function MarketingConsent({
  isChecked,
  onCheckChange,
  privacyPolicyUrl = webPages.privacyPolicy,
  termsOfServiceUrl = webPages.termsOfService,
}: MarketingConsentProps) {
  const t = useT();
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <BCCheckbox
          small
          haptic
          value={isChecked}
          markStyle={[styles.box, !isChecked && styles.empty]}
          onPress={() => onCheckChange(!isChecked)}
          testId="marketing-messages-consent"
        />
        <BCText style={styles.label}>{t('sakariCompliance.notificationSettings.checkbox')}</BCText>
      </View>
      <ParsedText
        style={styles.description}
        linkColor={themeColors.main}
        customLinkPress={{
          linkPrivacy: () => redirectToLink(privacyPolicyUrl, true),
          linkTerms: () => redirectToLink(termsOfServiceUrl, true),
        }}
      >
        {t('sakariCompliance.notificationSettings.description')}
      </ParsedText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: { width: 16, height: 16, borderRadius: 4, borderColor: themeColors.gray },
  empty: { backgroundColor: themeColors.white },
  label: { flex: 1, fontSize: 16, lineHeight: 20 },
  description: { fontSize: 12, lineHeight: 20 },
});
