import { useState } from 'react';
import { useSending } from '../../hooks/useSending';
import { type AppThunk, useAppDispatch } from '../../reducers/store';
import type { CredentialType } from '../../services/auth';
import { failureMessage } from '../../services/requestErrors';
import { internationalNumber, isPossibleNumber, noPhone, type TypedPhone } from '../../utils/phone';
import { showSnackbar } from '../../utils/snackbar';

type Request = (email?: string, phoneNumber?: string) => AppThunk<boolean>;

/** Where the cleaner can be reached, as typed into `RequestOneTimeCode`, and the request for a code or a link to there. */
export function useContactRequest(request: Request, onChangeMethod?: (method: CredentialType) => void) {
  const dispatch = useAppDispatch();
  const [method, setMethod] = useState<CredentialType>();
  const [email, setEmail] = useState('');
  const [phone, setPhone] = useState(noPhone);
  const [impossiblePhone, setImpossiblePhone] = useState<TypedPhone>();
  const [isOptionMissing, setIsOptionMissing] = useState(false);
  const [isSending, whileSending] = useSending();
  const [isRefused, setIsRefused] = useState(false);

  const values = { email: email.trim(), sms: internationalNumber(phone) };

  const sendNow = async () => {
    if (method === 'sms' && !isPossibleNumber(phone)) {
      setImpossiblePhone(phone);
      return false;
    }
    try {
      const isSent = await dispatch(method === 'email' ? request(values.email) : request(undefined, values.sms));
      setIsRefused(!isSent);
      return isSent;
    } catch (error) {
      showSnackbar({ message: failureMessage(error) });
      return false;
    }
  };

  return {
    method,
    /** What was typed for the chosen method. */
    value: method && values[method],
    hasTyped: Boolean(values.email || values.sms),
    email,
    phone,
    setEmail,
    setPhone,
    /** Until the next digit. */
    isPhoneImpossible: phone === impossiblePhone,
    choose: (chosen: CredentialType) => {
      // What was sent decides where the code will be.
      if (chosen === method || isSending) return;
      setMethod(chosen);
      setIsOptionMissing(false);
      onChangeMethod?.(chosen);
    },
    bringBack: (sent: { method: CredentialType; email: string; phone: TypedPhone }) => {
      setMethod(sent.method);
      setEmail(sent.email);
      setPhone(sent.phone);
    },
    /** For another attempt: what was typed stays. */
    restart: () => setMethod(undefined),
    isOptionMissing,
    askForOption: () => setIsOptionMissing(true),
    /** Gives whether something is on its way. Of a failure the cleaner has read then. */
    send: () => whileSending(sendNow),
    isSending,
    isRefused,
    closeWarning: () => setIsRefused(false),
  };
}

export type ContactRequest = ReturnType<typeof useContactRequest>;
