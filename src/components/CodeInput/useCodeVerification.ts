import { useEffect, useEffectEvent, useState } from 'react';

export const CODE_LENGTH = 6;

export type CodeVerificationState = 'NOT_VERIFIED' | 'VERIFYING' | 'PASSED' | 'FAILED';

export type CodeVerification<Response> = {
  /** Fulfils for a valid code, rejects for any other. */
  submitCode: (code: string) => Promise<Response>;
  onSuccess: (result: { code: string; response: Response }) => void;
  onFailure?: (result: { error: unknown }) => void;
  /** The code of the link that led here. */
  deeplinkCode?: string;
};

type Held = {
  code: string;
  state: CodeVerificationState;
  /** The field's text at its last change. */
  lastText: string;
};

/** Holds the typed code, and verifies it as soon as it is whole. */
export function useCodeVerification<Response>({ submitCode, onSuccess, onFailure, deeplinkCode = '' }: CodeVerification<Response>) {
  const [{ code, state }, setHeld] = useState<Held>({ code: deeplinkCode, state: 'NOT_VERIFIED', lastText: '' });

  const verify = useEffectEvent(async () => {
    const reach = (next: CodeVerificationState) => setHeld((held) => ({ ...held, code, state: next }));
    reach('VERIFYING');
    let response: Response;
    try {
      response = await submitCode(code);
    } catch (error) {
      onFailure?.({ error });
      reach('FAILED');
      return;
    }
    reach('PASSED');
    onSuccess({ code, response });
  });

  useEffect(() => {
    if (code.length === CODE_LENGTH) verify();
  }, [code]);

  return {
    code,
    state,
    enter: (text: string) => setHeld((held) => ({ ...hold(held, codeAfter(held, newPartOf(text, held.lastText))), lastText: text })),
    clear: () => setHeld((held) => hold(held, '')),
  };
}

/** A slow phone hands over the next digit before the field has been emptied of the last one. */
const newPartOf = (text: string, lastText: string) =>
  lastText.length < text.length && text.length < CODE_LENGTH && text.startsWith(lastText) ? text.slice(lastText.length) : text;

/** What was entered is one more digit, or at once a whole code. After a failed code a digit begins a new one. */
function codeAfter({ code, state }: Held, text: string) {
  const digits = text.slice(0, CODE_LENGTH).replace(/\D/g, '');
  if (text.length > 1) return digits;
  if (digits === '') return code;
  return state === 'FAILED' ? digits : code + digits;
}

function hold(held: Held, code: string): Held {
  const isClosed = held.state === 'VERIFYING' || held.state === 'PASSED';
  return isClosed || code === held.code ? held : { ...held, code, state: 'NOT_VERIFIED' };
}
