import { useNavigation } from '@react-navigation/native';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useT } from '../../../hooks/useT';
import { checkEmailAvailability } from '../../../services/signUp';
import { emailRule } from '../../../utils/emailRule';
import { navigate } from '../../../utils/navigation';

type EmailCheck = {
  /** Returns the current text of the field. */
  readEmail: () => string;
  focusEmail: () => void;
  isOwnAccount: (email: string) => boolean;
};

/** Returns a function that checks the typed address. If it already has an account, it offers to sign in instead. */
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
        // Wait until the dialog has closed, because it holds the focus while it's visible.
        button(t('buttons.useDifferentAddress'), () => setTimeout(focusEmail, 500)),
      ],
    });
  };

  return async () => {
    const { data: email } = emailRule().safeParse(readEmail());
    if (!email || isOwnAccount(email) || (await checkEmailAvailability(email))) return;
    // During the request, the cleaner may have changed the address, signed up with it, or left.
    const isStillAsked = readEmail().trim() === email && !isOwnAccount(email) && navigation.isFocused();
    if (isStillAsked) tellThatEmailIsTaken(email);
  };
}
