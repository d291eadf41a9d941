import { useNavigation } from '@react-navigation/native';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useT } from '../../../hooks/useT';
import { checkEmailAvailability } from '../../../services/signUp';
import { emailRule } from '../../../utils/emailRule';
import { navigate } from '../../../utils/navigation';

type EmailCheck = {
  /** What stands in the field now. */
  readEmail: () => string;
  focusEmail: () => void;
  isOwnAccount: (email: string) => boolean;
};

/** Gives the check for the moment when the cleaner leaves the e-mail field: who has an account already can sign in instead. */
export function useEmailCheck({ readEmail, focusEmail, isOwnAccount }: EmailCheck) {
  const t = useT();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const { openModal, closeModal } = useGenericModal();

  const tellThatEmailIsTaken = (email: string) => {
    const button = (label: string, action: () => void) => ({
      label,
      textProps: { color: 'main' },
      action: () => {
        closeModal();
        action();
      },
    });
    openModal({
      title: t('errors.emailAddressUsedByAnotherAccount'),
      description: t('loginScreen.useDifferentEmailBody'),
      vertical: true,
      buttons: [
        button(t('loginScreen.signIn'), () => close(() => navigate('LoginScreen', { initialState: 'SIGN_IN', email }))),
        // Once the dialog has gone: while it shows, the focus is its own.
        button(t('buttons.useDifferentAddress'), () => setTimeout(focusEmail, 500)),
      ],
    });
  };

  return async () => {
    const { data: email } = emailRule().safeParse(readEmail());
    if (!email || isOwnAccount(email) || (await checkEmailAvailability(email))) return;
    // Meanwhile the cleaner may have typed another address, signed up with this one, or left.
    const isStillAsked = readEmail().trim() === email && !isOwnAccount(email) && navigation.isFocused();
    if (isStillAsked) tellThatEmailIsTaken(email);
  };
}
