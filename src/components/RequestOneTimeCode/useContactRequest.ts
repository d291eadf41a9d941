import { useState } from 'react';
import { useSending } from '../../hooks/useSending';
import { type AppThunk, useAppDispatch } from '../../reducers/store';
import type { CredentialType } from '../../services/auth';
import { failureMessage } from '../../services/requestErrors';
import { internationalNumber, isPossibleNumber, noPhone, type TypedPhone } from '../../utils/phone';
import { showSnackbar } from '../../utils/snackbar';

type Request = (email?: string, phoneNumber?: string) => AppThunk<boolean>;

/** Holds the e-mail address or phone number typed into `RequestOneTimeCode`, and requests a code or link for it. */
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
    /** Value for the selected method. */
    value: method && values[method],
    hasTyped: Boolean(values.email || values.sms),
    email,
    phone,
    setEmail,
    setPhone,
    /** Whether the phone number isn't possible. Resets when the number is changed. */
    isPhoneImpossible: phone === impossiblePhone,
    choose: (chosen: CredentialType) => {
      // The method has to match the code that is being sent.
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
    /** Lets the cleaner choose the method again. The typed values stay. */
    restart: () => setMethod(undefined),
    isOptionMissing,
    askForOption: () => setIsOptionMissing(true),
    /** Returns whether a code or link was sent. Failures are shown to the cleaner. */
    send: () => whileSending(sendNow),
    isSending,
    isRefused,
    closeWarning: () => setIsRefused(false),
  };
}

export type ContactRequest = ReturnType<typeof useContactRequest>;
