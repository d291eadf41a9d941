import { BCButton, BCContainer, BCText } from '@brcv/brindlecove-shared-react';
import { useNavigation } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackArrowHeader } from '../../../components/BackArrowHeader';
import { useAdminSession } from '../../../hooks/useAdminSession';

/** Lets Zelmo's administrators log in as a cleaner. Only the logo's hidden dialog opens this screen. */
export function SecretAdminScreen() {
  const navigation = useNavigation();
  const { authState, setAdminSession } = useAdminSession();
  const { adminSession } = authState;
  const { bottom } = useSafeAreaInsets();

  useBackArrowHeader({ title: 'Secret Admin Screen', hasLine: true });

  const setAdminSessionAndGoBack = () => {
    setAdminSession(!adminSession);
    navigation.goBack();
  };

  return (
    <BCContainer flex={1} p="3" justifyContent="space-between">
      <BCText textStyle="title2">{`Click on the button below to ${adminSession ? 'disable' : 'enable'} an admin session`}</BCText>
      <BCButton fullwidth style={{ marginBottom: bottom }} onPress={setAdminSessionAndGoBack}>
        {`${adminSession ? 'Disable' : 'Enable'} Admin session`}
      </BCButton>
    </BCContainer>
  );
}
