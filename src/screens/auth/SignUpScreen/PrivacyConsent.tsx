import { BCCheckbox, BCErrorMessage, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { type Control, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { openLink } from '../../../components/ParsedText/openLink';
import { useT } from '../../../hooks/useT';
import { signUpTestIds } from '../../../utils/signUp';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { webPages } from '../../../utils/webPages';
import type { SignUpValues } from './signUpForm';

export function PrivacyConsent({ control, onAgree }: { control: Control<SignUpValues>; onAgree: () => void }) {
  const t = useT();
  const { field, fieldState } = useController({ control, name: 'agree' });
  const message = fieldState.error?.message;
  const toggle = () => {
    if (!field.value) onAgree();
    field.onChange(!field.value);
  };

  return (
    <View style={styles.area}>
      <View style={[styles.box, message !== undefined && styles.wrong]}>
        <BCCheckbox {...setTestId(signUpTestIds.PRIVACY_POLICY, false)} small value={field.value} onPress={toggle} />
        <BCText onPress={toggle}>{t('signUpScreen.iAgreeToThe')}</BCText>
        <BCLink {...setTestId(signUpTestIds.PRIVACY_POLICY_LINK)} onPress={() => openLink(webPages.privacyPolicy, true)}>
          {t('signUpScreen.privacyPolicy')}
        </BCLink>
      </View>
      <BCErrorMessage show message={message && t(message)} mt="1" />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: '100%', marginBottom: 12 },
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    // As wide as the `hitSlop` of the link.
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: themeColors.main,
  },
  wrong: { borderColor: themeColors.red },
});
