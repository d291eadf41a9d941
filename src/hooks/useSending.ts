import { useRef, useState } from 'react';

/** Returns whether a request is in flight, and a function that sends one. Until it ends, further presses do nothing. */
export function useSending() {
  const [isSending, setIsSending] = useState(false);
  // The second of two quick taps comes before the re-render, so the state alone isn't enough.
  const isUnderWay = useRef(false);

  const whileSending = async <Answer>(send: () => Promise<Answer>): Promise<Answer | undefined> => {
    if (isUnderWay.current) return undefined;
    const setUnderWay = (isNow: boolean) => {
      isUnderWay.current = isNow;
      setIsSending(isNow);
    };
    setUnderWay(true);
    return send().finally(() => setUnderWay(false));
  };
  return [isSending, whileSending] as const;
}
