import { BCButton, BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CodeInput } from '../../../components/CodeInput';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useT } from '../../../hooks/useT';
import { setVerifyCodeData } from '../../../reducers/contractor';
import { useAppDispatch } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import type { VerifiedInvitation } from '../../../services/contractor';
import { verifyCode } from '../../../services/signUp';
import { navigate } from '../../../utils/navigation';
import { readRequestError } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';
import { setTestId } from '../../../utils/testIds';
import { loginScreenTestIds } from './constants';
import type { LoginStates } from './loginStates';
import { Step } from './Step';

export const InvitationCodeStepEvents = {
  PageViewStart: 'Cleaner Onboarding - Page View Invitation/Sign up/Sign in - Start',
  PageViewFinish: 'Cleaner Onboarding - Page View Invitation/Sign up/Sign in - Finish',
  ClickOnCreateAccount: 'Cleaner Onboarding - Click on Create a new account',
};

type InvitationCodeStepProps = {
  setLoginState: (state: LoginStates) => void;
  /** Code from an invitation link. */
  inviteCode?: string;
};

/** Asks for an invitation code before the sign-up. Without one, the cleaner chooses a goal first. */
export function InvitationCodeStep({ setLoginState, inviteCode }: InvitationCodeStepProps) {
  const t = useT();
  const text = (key: string) => t(`loginScreen.invitationCodeStep.${key}`);
  const { openSignUpSoon, signUpsOpened } = useSignUpOpening();
  useMountEffect(() => track(InvitationCodeStepEvents.PageViewStart));

  const refuse = ({ error }: { error: unknown }) => {
    if (readRequestError(error)?.status === 403) showSnackbar({ message: t('incorrectCode'), type: 'error' });
  };
  const switchToWelcome = () => {
    track(InvitationCodeStepEvents.ClickOnCreateAccount);
    track(InvitationCodeStepEvents.PageViewFinish);
    setLoginState('WELCOME');
  };

  return (
    <Step style={styles.cards}>
      <BCCard p="3">
        <BCText textStyle="title3">{text('title')}</BCText>
        <BCText mt="1" mb="3">
          {text('description')}
        </BCText>
        <CodeInput
          key={signUpsOpened}
          deeplinkCode={signUpsOpened === 0 ? inviteCode : undefined}
          submitCode={verifyCode}
          onSuccess={({ response }) => openSignUpSoon(response)}
          onFailure={refuse}
        />
      </BCCard>
      <BCCard p="3">
        <BCText mb="2">{text('dontHaveCode')}</BCText>
        <BCButton {...setTestId(loginScreenTestIds.CREATE_NEW_ACCOUNT_BUTTON)} fullwidth variant="secondary" onPress={switchToWelcome}>
          {text('createANewAccount')}
        </BCButton>
      </BCCard>
    </Step>
  );
}

/**
 * Opens the sign-up one second after a valid code, so that the cleaner sees the confirmation. If they have left the screen by then, it
 * drops the invitation, because they may have started a sign-up without it.
 */
function useSignUpOpening() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [accepted, setAccepted] = useState<VerifiedInvitation>();
  // Key that clears the code input for a cleaner who comes back, because it's disabled after a valid code.
  const [signUpsOpened, setSignUpsOpened] = useState(0);

  useEffect(() => {
    if (!accepted) return;
    const timer = setTimeout(() => {
      if (navigation.isFocused()) {
        dispatch(setVerifyCodeData(accepted));
        navigate('SignUpScreen');
      }
      setAccepted(undefined);
      setSignUpsOpened((count) => count + 1);
    }, 1000);
    return () => clearTimeout(timer);
  }, [accepted, navigation, dispatch]);

  return { signUpsOpened, openSignUpSoon: setAccepted };
}

const styles = StyleSheet.create({ cards: { gap: 16 } });
