/*
 * Shows who is stored on the phone and offers one button that starts the biometric check through
 * onHardwareLogin. While loading is true, the button is disabled and shows a spinner, which
 * prevents a second request. The link to the regular form stays active during that time.
 */
import { BCAvatar, BCButton, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';
import { AVATAR_SIZE } from './constants';
import { Step } from './Step';

type HardwareLoginProps = { loading: boolean; onHardwareLogin: () => void; switchToRegularLoginMode: () => void };

/** Biometric log-in for the account that is stored on this phone. */
export function HardwareLogin({ loading, onHardwareLogin, switchToRegularLoginMode }: HardwareLoginProps) {
  const t = useT();
  // The picture is a string, and the text 'false' stands for no picture. A plain truth test would
  // accept that text, so the avatar compares it and then gets a null source with the name.
  const { picture, name, email, authTypeName } = useHardwareAuthContext().hardwareAuthState;
  return (
    <Step style={styles.centred}>
      <BCAvatar size={AVATAR_SIZE} showBorder source={picture === 'false' ? null : { uri: picture }} name={name} />
      <BCText textStyle="title2" textAlign="center" mt="3">
        {name}
      </BCText>
      <BCText textAlign="center">{email}</BCText>
      <BCButton fullwidth disabled={loading} my="5" onPress={onHardwareLogin}>
        {loading ? (
          <ActivityIndicator size="small" color={themeColors.white} />
        ) : (
          t('hardwareAuthentication.loginUsing', { method: authTypeName })
        )}
      </BCButton>
      <BCLink onPress={switchToRegularLoginMode}>{t('hardwareAuthentication.loginWithAnotherAccount')}</BCLink>
    </Step>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
