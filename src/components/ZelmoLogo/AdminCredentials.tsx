import { BCButton, BCTextInput } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useAdminSession } from '../../hooks/useAdminSession';
import { useT } from '../../hooks/useT';
import { checkAdminSession } from '../../services/auth';
import { navigate } from '../../utils/navigation';
import { readRequestError } from '../../utils/requestError';
import { showSnackbar } from '../../utils/snackbar';
import { themeColors } from '../../utils/themeColors';
import { ModalWithCloseButton } from './ModalWithCloseButton';

type AdminCredentialsProps = { show: boolean; close: () => void };

/** Asks an administrator to log in, and opens the screen for admin sessions. */
export const AdminCredentials = ({ show, close }: AdminCredentialsProps) => (
  <ModalWithCloseButton show={show} close={close}>
    <Credentials close={close} />
  </ModalWithCloseButton>
);

/** Only mounted while the dialog is open, so that it always opens empty. */
function Credentials({ close }: { close: () => void }) {
  const t = useT();
  const { setAdminId } = useAdminSession();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [isChecking, setIsChecking] = useState(false);

  const check = async () => {
    if (!username || !password) return;
    setIsChecking(true);
    try {
      const adminId = await checkAdminSession(username, password);
      if (!adminId) return showSnackbar({ message: t('generalError') });
      setAdminId(adminId);
      navigate('SecretAdminScreen');
    } catch (error) {
      // Failed requests have already been shown.
      if (!readRequestError(error)) throw error;
    } finally {
      close();
    }
  };

  return (
    <>
      <BCTextInput label="Username" autoCapitalize="none" value={username} onChangeText={setUsername} />
      <BCTextInput label="Password" autoCapitalize="none" secureTextEntry value={password} onChangeText={setPassword} />
      {isChecking ? (
        <ActivityIndicator size="large" color={themeColors.main} />
      ) : (
        <BCButton fullwidth onPress={check}>
          {t('ok')}
        </BCButton>
      )}
    </>
  );
}
