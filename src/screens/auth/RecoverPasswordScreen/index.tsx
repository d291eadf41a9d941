import { BCButton } from '@brcv/brindlecove-shared-react';
import { StackActions, type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { requestPasswordChange } from '../../../actions/account';
import { OneTimeCodeInput } from '../../../components/OneTimeCodeInput';
import { RequestOneTimeCode } from '../../../components/RequestOneTimeCode';
import { RecoveryAndFreeSignInScreenTestIds } from '../../../components/RequestOneTimeCode/testIds';
import { useContactRequest } from '../../../components/RequestOneTimeCode/useContactRequest';
import { useRestoredCodeStep } from '../../../components/RequestOneTimeCode/useRestoredCodeStep';
import { SignInHelpScreen } from '../../../components/SignInHelpScreen';
import { StepFooter } from '../../../components/SignInHelpScreen/StepFooter';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useT } from '../../../hooks/useT';
import { useUnsavedChangesGuard } from '../../../hooks/useUnsavedChangesGuard';
import { checkRecoveryCode } from '../../../services/oneTimeCodes';
import { setTestId } from '../../../utils/testIds';
import { wait } from '../../../utils/timing';
import { BackButton } from './BackButton';
import { ChangePassword } from './ChangePassword';
import { CheckYourEmail } from './CheckYourEmail';
import { InvalidLink } from './InvalidLink';
import { PasswordChangeSuccess } from './PasswordChangeSuccess';
import { useNewPassword } from './useNewPassword';
import { type RecoveryLink, type Step, useRecoverySteps } from './useRecoverySteps';

const action = 'recover-password';

/** Lets the cleaner replace a forgotten password, and logs them in. */
export function RecoverPassword({ route: { params } }: StaticScreenProps<RecoveryLink | undefined>) {
  const t = useT();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const { step, setStep, progress, token, accept } = useRecoverySteps(params);
  const contact = useContactRequest(requestPasswordChange);
  const [triedToSubmit, setTriedToSubmit] = useState(false);

  const logIn = async (requestAccessToken: () => Promise<string | undefined>) => {
    setStep('SAVED');
    // A cleaner who opened a link hasn't typed an address, which the server needs to recognize the device. Use the new password instead.
    const [accessToken] = await Promise.all([contact.value ? undefined : requestAccessToken(), wait(2000)]);
    const credential = accessToken
      ? { accessToken: `Bearer ${accessToken}` }
      : { credentialType: contact.method, credentialValue: contact.value };
    if (navigation.isFocused()) navigation.dispatch(StackActions.replace('AuthLoader', credential));
  };
  const { fields, isSaving, saveNewPassword } = useNewPassword(token, contact.email.trim(), logIn);

  const isFormStep = step === 'REQUEST' || step === 'ENTER_CODE' || step === 'SET_PASSWORD';
  useUnsavedChangesGuard(isFormStep && (contact.hasTyped || fields.password !== ''), 'keepsNothing');
  // The code or link stays valid until the password is set.
  const isSent = contact.method !== undefined && (step === 'CHECK_EMAIL' || step === 'ENTER_CODE' || step === 'SET_PASSWORD');
  // An e-mail link may already have opened a later step.
  const leaveRequest = (next: Step) => setStep((now) => (now === 'REQUEST' ? next : now));
  // A cleaner who comes back without the link hasn't got the e-mail, so they see the address that they have typed.
  useRestoredCodeStep('recovery_code', isSent, contact, (method) => method === 'sms' && leaveRequest('ENTER_CODE'));

  const handleFirstStep = async () => {
    setTriedToSubmit(true);
    if (!contact.method) return contact.askForOption();
    if (contact.value && (await contact.send())) leaveRequest(contact.method === 'email' ? 'CHECK_EMAIL' : 'ENTER_CODE');
  };
  const resetSteps = () => {
    contact.restart();
    setStep('REQUEST');
  };

  const cards: Record<Step, ReactNode> = {
    REQUEST: <RequestOneTimeCode action={action} contact={contact} triedToSubmit={triedToSubmit} />,
    CHECK_EMAIL: <CheckYourEmail />,
    ENTER_CODE: (
      <OneTimeCodeInput action={action} recoveryType="sms" submitCode={checkRecoveryCode} onSuccess={accept} resetSteps={resetSteps} />
    ),
    INVALID_LINK: <InvalidLink resetSteps={resetSteps} />,
    SET_PASSWORD: <ChangePassword {...fields} />,
    SAVED: <PasswordChangeSuccess />,
  };
  const buttons: Partial<Record<Step, ReactNode>> = {
    REQUEST: (
      <BCButton {...setTestId(RecoveryAndFreeSignInScreenTestIds.NEXT_BTN)} fullwidth thin onPress={handleFirstStep}>
        {t('next')}
      </BCButton>
    ),
    INVALID_LINK: <BackButton onPress={navigation.goBack} />,
    SET_PASSWORD: (
      <BCButton fullwidth thin onPress={saveNewPassword}>
        {t('recoverPasswordScreen.savePassword')}
      </BCButton>
    ),
  };
  const canCancel = step === 'REQUEST' || step === 'CHECK_EMAIL' || step === 'ENTER_CODE';
  const footer = step !== 'SAVED' && (
    <StepFooter progress={progress} isBusy={contact.isSending || isSaving} onCancel={canCancel ? () => close() : undefined}>
      {buttons[step]}
    </StepFooter>
  );

  return (
    <SignInHelpScreen footer={footer} warning={{ type: action, isVisible: contact.isRefused, close: contact.closeWarning }}>
      {cards[step]}
    </SignInHelpScreen>
  );
}
