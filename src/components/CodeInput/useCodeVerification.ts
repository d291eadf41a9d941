import { latinDigits } from '@brcv/brindlecove-shared-react/latinDigits';
import { useEffect, useEffectEvent, useState } from 'react';
import { isFoundWrong, readRequestError } from '../../utils/requestError';

export const CODE_LENGTH = 6;

export type CodeVerificationState = 'NOT_VERIFIED' | 'VERIFYING' | 'PASSED' | 'FAILED';

export type CodeVerification<Response> = {
  /** Resolves for a valid code, rejects otherwise. */
  submitCode: (code: string) => Promise<Response>;
  onSuccess: (result: { code: string; response: Response }) => void;
  onFailure?: (result: { error: unknown }) => void;
  /** Code from the deep link that opened the screen. */
  deeplinkCode?: string;
};

type Held = {
  code: string;
  state: CodeVerificationState;
  /** Text of the field after its last change. */
  lastText: string;
  /** Increases with each accepted input, so that the same code can be verified again if the server gave no verdict. */
  entries: number;
  /** Whether the last code failed without a verdict from the server. It may be valid. */
  isUnanswered?: boolean;
};

/** Stores the typed code, and verifies it as soon as it is complete. */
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: each entry is verified, even if the code is the same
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

/** Returns the newly typed part of the text. On a slow phone, the field may still contain the previous digit. */
const newPartOf = (text: string, lastText: string) =>
  text.length === lastText.length + 1 && text.length < CODE_LENGTH && text.startsWith(lastText) ? text.slice(lastText.length) : text;

/** Adds a single digit to the code, but replaces the code if more was entered at once, or if the code has failed. */
function codeAfter({ code, state }: Held, text: string) {
  const digits = latinDigits(text).slice(0, CODE_LENGTH).replace(/\D/g, '');
  if (text.length > 1) return digits;
  if (digits === '') return code;
  return state === 'FAILED' ? digits : code + digits;
}

/** Ignores an unchanged code, unless the server gave no verdict on it. */
function hold(held: Held, code: string): Held {
  const isClosed = held.state === 'VERIFYING' || held.state === 'PASSED';
  const isKnown = code === held.code && !held.isUnanswered;
  return isClosed || isKnown ? held : { ...held, code, state: 'NOT_VERIFIED', isUnanswered: false, entries: held.entries + 1 };
}
