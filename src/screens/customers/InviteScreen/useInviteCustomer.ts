import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { sendInvitation } from '../../../actions/invites';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { useTellSuccess } from '../../../hooks/useTellSuccess';
import { useAppDispatch } from '../../../reducers/store';
import type { InviteChannel } from '../../../services/invites';
import { internationalNumber } from '../../../utils/phone';
import { readRequestError } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';
import type { InvitationForm } from './invitationForm';

type Refusal = { text?: string; canSupportHelp: boolean };

/** Sends an invitation and shows the result. */
export function useInviteCustomer() {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const tellSuccess = useTellSuccess();
  const [isSending, whileSending] = useSending();
  const [refusal, setRefusal] = useState<Refusal>();

  const send = async (channel: InviteChannel, form: InvitationForm): Promise<boolean> => {
    const { customerName, customerEmail, customerPhoneNumber, customerMessage, projectTypes } = form;
    const isByEmail = channel === 'email';
    const invitation = {
      name: customerName,
      sms: customerMessage,
      custom_message: customerMessage,
      project_types: projectTypes,
      email: isByEmail ? customerEmail : '',
      phone_number: isByEmail ? '' : internationalNumber(customerPhoneNumber),
    };
    const refused = await dispatch(sendInvitation(channel, invitation, { errorHandle: false })).then(() => undefined, readRefusal);
    setRefusal(refused);
    if (refused) {
      // The dialog isn't visible on another screen.
      if (!navigation.isFocused()) showSnackbar({ type: 'error', message: refused.text ?? t('problems.error.title') });
      return false;
    }
    // If the cleaner has left the screen, close it, so that they don't return to a form that was already sent.
    if (!navigation.isFocused()) close();
    tellSuccess(t('successMessages.inviteCustomer', { customerName }), () => close('MyCustomersScreen'));
    return true;
  };

  /** Resolves with whether the customer was invited. */
  const invite = (channel: InviteChannel, form: InvitationForm) => whileSending(() => send(channel, form));
  return { invite, isSending, refusal, forgetRefusal: () => setRefusal(undefined) };
}

type RefusalBody = { errors?: { sms?: unknown[] }; message?: unknown; error?: unknown; errorCode?: unknown };

/** The server's reason may be in one of several fields. */
function readRefusal(error: unknown): Refusal {
  const failure = readRequestError(error);
  if (!failure) throw error;
  const { errors, message, error: reason, errorCode } = (failure.body ?? {}) as RefusalBody;
  const texts = [errors?.sms?.[0], message, reason].filter((text): text is string => typeof text === 'string' && text !== '');
  return { text: texts[0], canSupportHelp: errorCode === 'recent_offer' };
}
