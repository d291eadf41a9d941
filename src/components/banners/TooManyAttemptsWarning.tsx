import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { redirectToLink } from '../../services/magicLinks';
import { helpCentre } from '../../utils/helpCentre';
import { PercentageToHexOpacity, themeColors } from '../../utils/themeColors';

type TooManyAttemptsWarningProps = { type: 'password-free-sign-in' | 'recover-password'; close: () => void };

/** Shown when no more codes or links are sent today. Links to customer support. */
export function TooManyAttemptsWarning({ type, close }: TooManyAttemptsWarningProps) {
  const t = useT();
  const screen = type === 'password-free-sign-in' ? 'freeSignInScreen' : 'recoverPasswordScreen';
  const goToIntercom = () => {
    redirectToLink(helpCentre, true);
    close();
  };

  return (
    <View role="alert" style={styles.card}>
      <View style={styles.row}>
        <Icon name="triangle-exclamation" size={18} color={themeColors.white} />
        <BCText textStyle="title1" color="white" style={styles.title}>
          {t('recoverPasswordScreen.tooManyRequests')}
        </BCText>
        <TouchableOpacity accessibilityRole="button" aria-label={t('close')} style={styles.cross} onPress={close}>
          <Icon name="circle-xmark" size={15} color={themeColors.white} />
        </TouchableOpacity>
      </View>
      <BCText color="white">{t(`${screen}.requestedTooManyTimes`)}</BCText>
      <BCButton fullwidth borderRadius="5px" style={styles.button} onPress={goToIntercom}>
        {t('contactCustomerSupport')}
      </BCButton>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 30, padding: 16, paddingTop: 6, borderRadius: 5, backgroundColor: themeColors.orange },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginLeft: 8, paddingVertical: 8 },
  cross: { width: 44, height: 44, marginRight: -14, alignItems: 'center', justifyContent: 'center' },
  button: { marginTop: 10, borderColor: 'transparent', backgroundColor: themeColors.white + PercentageToHexOpacity[30] },
});
