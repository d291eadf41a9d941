import { useEffect, useEffectEvent, useState } from 'react';
import { isFoundWrong, readRequestError } from '../../utils/requestError';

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
  /** Counts the codes that were held, so that the same one can be verified again. */
  entries: number;
  /** The last code failed, but the platform hasn't judged it: it may be right. */
  isUnanswered?: boolean;
};

/** Holds the typed code, and verifies it as soon as it is whole. */
export function useCodeVerification<Response>({ submitCode, onSuccess, onFailure, deeplinkCode = '' }: CodeVerification<Response>) {
  const [held, setHeld] = useState<Held>({ code: deeplinkCode, state: 'NOT_VERIFIED', lastText: '', entries: 0 });
  const { code, state, entries, isUnanswered = false } = held;

  const verify = useEffectEvent(async () => {
    const reach = (next: CodeVerificationState, unanswered = false) =>
      setHeld((current) => ({ ...current, code, state: next, isUnanswered: unanswered }));
    reach('VERIFYING');
    let response: Response;
    try {
      response = await submitCode(code);
    } catch (error) {
      onFailure?.({ error });
      reach('FAILED', readRequestError(error) !== undefined && !isFoundWrong(error));
      return;
    }
    reach('PASSED');
    onSuccess({ code, response });
  });

  const isWhole = code.length === CODE_LENGTH;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each entry is verified, also when it equals the last one.
  useEffect(() => {
    if (isWhole) verify();
  }, [isWhole, entries]);

  return {
    code,
    state,
    isUnanswered,
    enter: (text: string) =>
      setHeld((current) => ({ ...hold(current, codeAfter(current, newPartOf(text, current.lastText))), lastText: text })),
    clear: () => setHeld((current) => hold(current, '')),
  };
}

/** A slow phone hands over the next digit before the field has been emptied of the last one. */
const newPartOf = (text: string, lastText: string) =>
  text.length === lastText.length + 1 && text.length < CODE_LENGTH && text.startsWith(lastText) ? text.slice(lastText.length) : text;

/** What was entered is one more digit, or at once a whole code. After a failed code a digit begins a new one. */
function codeAfter({ code, state }: Held, text: string) {
  const digits = text.slice(0, CODE_LENGTH).replace(/\D/g, '');
  if (text.length > 1) return digits;
  if (digits === '') return code;
  return state === 'FAILED' ? digits : code + digits;
}

function hold(held: Held, code: string): Held {
  const isClosed = held.state === 'VERIFYING' || held.state === 'PASSED';
  const isKnown = code === held.code && !held.isUnanswered;
  return isClosed || isKnown ? held : { ...held, code, state: 'NOT_VERIFIED', isUnanswered: false, entries: held.entries + 1 };
}
