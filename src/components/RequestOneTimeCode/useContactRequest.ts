import { useState } from 'react';
import { useSending } from '../../hooks/useSending';
import { type AppThunk, useAppDispatch } from '../../reducers/store';
import type { CredentialType } from '../../services/auth';
import { failureMessage } from '../../services/requestErrors';
import { internationalNumber, isPossibleNumber, noPhone, type TypedPhone } from '../../utils/phone';
import { showSnackbar } from '../../utils/snackbar';
import type { SentCode } from '../CodeInput/sentCode';

type Request = (email?: string, phoneNumber?: string) => AppThunk<boolean>;

/** Holds the e-mail address or phone number typed into `RequestOneTimeCode`, and requests a code or link for it. */
export function useContactRequest(request: Request, onChangeMethod?: (method: CredentialType) => void) {
  const dispatch = useAppDispatch();
  const [method, setMethod] = useState<CredentialType>();
  const [email, setEmail] = useState('');
  const [phone, setPhone] = useState(noPhone);
  const [impossible, setImpossible] = useState<string>();
  const [isOptionMissing, setIsOptionMissing] = useState(false);
  const [isSending, whileSending] = useSending();
  const [isRefused, setIsRefused] = useState(false);
  const [sent, setSent] = useState<SentCode>();

  const values = { email: email.trim(), sms: internationalNumber(phone) };
  const value = method ? values[method] : '';

  const sendNow = async () => {
    const isPossible = method === 'email' ? value.includes('@') : isPossibleNumber(phone);
    if (!isPossible) {
      setImpossible(value);
      return false;
    }
    try {
      const isSent = await dispatch(method === 'email' ? request(value) : request(undefined, value));
      setIsRefused(!isSent);
      if (isSent) setSent({ to: value, at: Date.now() });
      return isSent || sent?.to === value;
    } catch (error) {
      showSnackbar({ message: failureMessage(error) });
      return false;
    }
  };

  return {
    method,
    /** Value for the selected method, or an empty string. */
    value,
    hasTyped: Boolean(values.email || values.sms),
    email,
    phone,
    setEmail,
    setPhone,
    /** Whether nothing can be sent to the value. Resets when it is changed. */
    isImpossible: value === impossible,
    choose: (chosen: CredentialType) => {
      // The method has to match the code that is being sent.
      if (chosen === method || isSending) return;
      setMethod(chosen);
      setIsOptionMissing(false);
      onChangeMethod?.(chosen);
    },
    bringBack: (kept: { method: CredentialType; email: string; phone: TypedPhone; sent: SentCode }) => {
      setMethod(kept.method);
      setEmail(kept.email);
      setPhone(kept.phone);
      setSent(kept.sent);
    },
    /** Lets the cleaner choose the method again. The typed values stay. */
    restart: () => setMethod(undefined),
    isOptionMissing,
    askForOption: () => setIsOptionMissing(true),
    /** Returns whether a code or link was sent, now or before a refusal: the last one may still arrive. Failures are shown to the cleaner. */
    send: () => whileSending(sendNow),
    sent,
    isSending,
    isRefused,
    closeWarning: () => setIsRefused(false),
  };
}

export type ContactRequest = ReturnType<typeof useContactRequest>;
