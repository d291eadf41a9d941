import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import { requestAccountToken, updateTokens } from '../../../services/auth';
import { setSessionHeaders } from '../../../services/requestDefaults';
import { createAccount } from '../../../services/signUp';
import { HardwareAuthHelper } from '../../../utils/hardwareAuth';
import { getLocaleId } from '../../../utils/locale';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { isFoundWrong, isRefusal, readRequestError } from '../../../utils/requestError';
import { SignUpEvents, SignUpEventsInvited } from '../../../utils/signUp';
import { showSnackbar } from '../../../utils/snackbar';
import { wait } from '../../../utils/timing';
import { currentLocale } from '../../../utils/translation';
import type { SignUpValues } from './signUpForm';

type Account = Pick<SignUpValues, 'email' | 'password'>;

/** `isCertain` is false until the server confirms the account. After a lost response, it may exist all the same. */
type CreatedAccount = Account & { isCertain: boolean };

/** Creates an account, logs in and opens the app. */
export function useSignUp(joinToMarketplace?: boolean) {
  const t = useT();
  const navigation = useNavigation();
  const { enabledAtLogIn = false } = useHardwareAuthContext().hardwareAuthState;
  const invitation = useAppSelector((state) => state.contractor.verifyCodeData);
  const [isSignedUp, setIsSignedUp] = useState(false);
  const [isCongratulating, setIsCongratulating] = useState(false);
  const events = invitation ? SignUpEventsInvited : SignUpEvents;
  const hasInvitationToken = Boolean(invitation?.invitation_token);

  // Kept if the log-in fails, so that the next attempt doesn't create the account again.
  const created = useRef<CreatedAccount>(null);
  const isOwnAccount = (email: string) => created.current?.email === email;

  const create = async ({ firstName, lastName, email, password }: SignUpValues): Promise<Account | null> => {
    const account = { email, password };
    created.current = { ...account, isCertain: false };
    const locale = currentLocale();
    const status = await createAccount({
      first_name: firstName,
      last_name: lastName,
      ...account,
      ...(hasInvitationToken && { invitation_token: invitation?.invitation_token }),
      locale,
      locale_id: getLocaleId(locale),
    }).catch((error) => {
      if (isRefusal(error)) created.current = null;
      throw error;
    });
    const { eventName, properties } = events.ClickSignUp({ firstName, lastName, email }, enabledAtLogIn);
    track(eventName, properties);
    track(events.PageViewFinish);
    created.current = status === 200 || status === 201 ? { ...account, isCertain: true } : null;
    return created.current;
  };

  /** Resolves with undefined if the account wasn't created. */
  const logInAfterLostAnswer = (account: Account) =>
    requestAccountToken(account, { errorHandle: false }).catch((error) => {
      if (!isFoundWrong(error)) throw error;
    });

  const goToOnboarding = async (accessToken: string, email: string) => {
    const onboarding = { ...(hasInvitationToken && { hasInvitationToken }), ...(joinToMarketplace && { joinToMarketplace }) };
    await HardwareAuthHelper.saveOnboarding(onboarding).catch(logError);
    // A cleaner who has left the screen can log in with the account later.
    if (!navigation.isFocused()) return;
    setSessionHeaders(accessToken);
    navigate('AuthLoader', { accessToken, localeId: getLocaleId(currentLocale()), onboarding, email });
  };

  const handleSignUpSuccess = async (authorization: string, email: string) => {
    setIsSignedUp(true);
    if (hasInvitationToken && navigation.isFocused()) {
      setIsCongratulating(true);
      await wait(2000);
      setIsCongratulating(false);
    } else showSnackbar({ message: t('signUpScreen.success'), type: 'success' });
    await goToOnboarding(authorization, email);
  };

  const signUp = async (values: SignUpValues) => {
    try {
      const known = isOwnAccount(values.email) ? created.current : null;
      const tokenAfterLostAnswer = known && !known.isCertain && (await logInAfterLostAnswer(known));
      const account = known?.isCertain || tokenAfterLostAnswer ? known : await create(values);
      if (!account) return;
      const token = tokenAfterLostAnswer || (await requestAccountToken(account));
      if (!token) return showSnackbar({ message: t('generalError') });
      updateTokens(token).catch(logError);
      await handleSignUpSuccess(`Bearer ${token}`, account.email);
    } catch (error) {
      const failure = readRequestError(error);
      if (!failure) throw error;
      showSnackbar({ message: failure.message ?? t('signUpScreen.connectionProblem') });
    }
  };

  return { invitation, events, isSignedUp, isCongratulating, isOwnAccount, signUp };
}
