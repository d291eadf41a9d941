/*
 * Chooses the buttons below the current login step and moves to another step through
 * setLoginState. The language step applies the choice, the invitation and welcome steps lead to
 * the sign-in, and the sign-in steps lead back to the invitation code. The parent owns the state,
 * so the footer only reads it and reports changes.
 */
import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { useT } from '../../../hooks/useT';
import { track } from '../../../services/analytics';
import { setLocale } from '../../../utils/locale';
import { setTestId } from '../../../utils/testIds';
import { loginScreenTestIds } from './constants';
import type { LoginStates, SignInStates } from './loginStates';
import { PICKED } from './useLanguageCarousel';

/**
 * InvitationCodeStep sends the same PageViewFinish text when the cleaner creates an account. The
 * two must stay equal, so that both ways out of that step end the same page view.
 */
export const LoginFooterEvents = {
  ClickOnSignIn: 'Cleaner Onboarding - Click on Sign In',
  PageViewFinish: 'Cleaner Onboarding - Page View Invitation/Sign up/Sign in - Finish',
  SignIn: 'Cleaner Onboarding - Sign In',
};

type LoginFooterProps = {
  loginState: LoginStates;
  setLoginState: (state: LoginStates) => void;
  setSelectedLocaleDidChange: (didChange: boolean) => void;
  selectedLocale: string;
  selectedLocaleIndex: number;
  signInState: SignInStates;
};

/** Buttons that open the next step, unless the step has its own. */
export function LoginFooter({
  loginState,
  setLoginState,
  setSelectedLocaleDidChange,
  selectedLocale,
  selectedLocaleIndex,
  signInState,
}: LoginFooterProps) {
  const t = useT();

  // Until this runs, the chosen language affects only texts that get it as an explicit locale. It
  // is set before the step changes, so the next step starts in the new language.
  const applyLanguage = () => {
    setLocale(selectedLocale);
    setSelectedLocaleDidChange(true);
    setLoginState('CORRECT_APP');
  };
  // From the welcome step only SignIn is sent, because InvitationCodeStep has already sent
  // PageViewFinish on the way there.
  const goToSignIn = () => {
    if (loginState === 'WELCOME') track(LoginFooterEvents.SignIn);
    else {
      track(LoginFooterEvents.ClickOnSignIn);
      track(LoginFooterEvents.PageViewFinish);
    }
    // Any sign-in state other than HARDWARE opens the form.
    setLoginState(signInState === 'HARDWARE' ? 'HARDWARE' : 'SIGN_IN');
  };

  switch (loginState) {
    case 'LANGUAGE_SELECTION':
      return (
        <ScreenFooter px="0" bg="transparent" showDivider={false}>
          <BCButton
            {...setTestId(loginScreenTestIds.NEXT_BUTTON)}
            fullwidth
            disabled={selectedLocaleIndex !== PICKED}
            onPress={applyLanguage}
          >
            {t('next', { locale: selectedLocale })}
          </BCButton>
        </ScreenFooter>
      );
    case 'CORRECT_APP':
      return <EmptyFooterView />;
    case 'INVITATION_CODE':
    case 'WELCOME':
      return (
        <Question
          text={t('signUpScreen.alreadyHaveAnAccount')}
          answer={t('loginScreen.signIn')}
          testId={loginScreenTestIds.SIGN_IN_BUTTON}
          onPress={goToSignIn}
        />
      );
    // Also covers both steps that goToSignIn opens, SIGN_IN and HARDWARE.
    default:
      return (
        <Question
          text={t('loginScreen.newToZelmo')}
          answer={t('loginScreen.getStarted')}
          testId={loginScreenTestIds.GET_STARTED_BUTTON}
          onPress={() => setLoginState('INVITATION_CODE')}
        />
      );
  }
}

/**
 * Keeps a height of 100 at the bottom while the step has no footer buttons.
 */
const EmptyFooterView = () => <View style={styles.empty} />;

type QuestionProps = { text: string; answer: string; testId: string; onPress: () => void };

const Question = ({ text, answer, testId, onPress }: QuestionProps) => (
  <ScreenFooter double px="0" bg="transparent" showDivider={false}>
    <BCText textAlign="center" mb="2">
      {text}
    </BCText>
    <BCButton {...setTestId(testId)} fullwidth onPress={onPress}>
      {answer}
    </BCButton>
  </ScreenFooter>
);

const styles = StyleSheet.create({ empty: { height: 100 } });
