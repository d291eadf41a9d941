import { useRef, useState } from 'react';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { useSnackbarContext } from '../../../hooks/useSnackbarContext';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import { requestNewAccountToken, updateTokens } from '../../../services/auth';
import { setSessionHeaders } from '../../../services/requestDefaults';
import { createAccount } from '../../../services/signUp';
import { HardwareAuthHelper } from '../../../utils/hardwareAuth';
import { getLocaleId } from '../../../utils/locale';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { readRequestError } from '../../../utils/requestError';
import { SignUpEvents, SignUpEventsInvited } from '../../../utils/signUp';
import { wait } from '../../../utils/timing';
import { currentLocale } from '../../../utils/translation';
import type { SignUpValues } from './signUpForm';

type Account = Pick<SignUpValues, 'email' | 'password'>;

/** Creates the account, logs in with it and opens the app. */
export function useSignUp(joinToMarketplace?: boolean) {
  const t = useT();
  const { openSnackbar } = useSnackbarContext();
  const { enabled } = useHardwareAuthContext().hardwareAuthState;
  const invitation = useAppSelector((state) => state.contractor.verifyCodeData);
  const [isCongratulating, setIsCongratulating] = useState(false);
  const events = invitation ? SignUpEventsInvited : SignUpEvents;
  const hasInvitationToken = Boolean(invitation?.invitation_token);

  // It outlives a log-in that fails after it: the next attempt mustn't ask for it again.
  const created = useRef<Account>(null);
  const isOwnAccount = (email: string) => created.current?.email === email;

  const create = async ({ firstName, lastName, email, password }: SignUpValues): Promise<Account | null> => {
    const account = { email, password };
    created.current = account;
    const locale = currentLocale();
    const status = await createAccount({
      first_name: firstName,
      last_name: lastName,
      ...account,
      ...(hasInvitationToken && { invitation_token: invitation?.invitation_token }),
      locale,
      locale_id: getLocaleId(locale),
    }).catch((error) => {
      created.current = null;
      throw error;
    });
    const { eventName, properties } = events.ClickSignUp({ firstName, lastName, email }, enabled);
    track(eventName, properties);
    track(events.PageViewFinish);
    created.current = status === 200 || status === 201 ? account : null;
    return created.current;
  };

  const goToOnboarding = async (accessToken: string) => {
    const onboarding = { ...(hasInvitationToken && { hasInvitationToken }), ...(joinToMarketplace && { joinToMarketplace }) };
    await HardwareAuthHelper.saveOnboarding(onboarding).catch(logError);
    navigate('AuthLoader', { accessToken, localeId: getLocaleId(currentLocale()), onboarding });
  };

  const handleSignUpSuccess = async (authorization: string) => {
    setSessionHeaders(authorization);
    if (hasInvitationToken) {
      setIsCongratulating(true);
      await wait(2000);
      setIsCongratulating(false);
    } else openSnackbar({ message: t('signUpScreen.success'), type: 'success' });
    await goToOnboarding(authorization);
  };

  const signUp = async (values: SignUpValues) => {
    try {
      const account = isOwnAccount(values.email) ? created.current : await create(values);
      if (!account) return;
      const token = await requestNewAccountToken(account.email, account.password);
      if (!token) return openSnackbar({ message: t('generalError') });
      updateTokens(token).catch(logError);
      await handleSignUpSuccess(`Bearer ${token}`);
    } catch (error) {
      const failure = readRequestError(error);
      if (!failure) throw error;
      openSnackbar({ message: failure.message ?? t('signUpScreen.connectionProblem') });
    }
  };

  return { invitation, events, isCongratulating, isOwnAccount, signUp };
}
