import { useRef, useState } from 'react';

/** For what a press sends: whether it is under way, and the lock around it. A press meanwhile does nothing. */
export function useSending() {
  const [isSending, setIsSending] = useState(false);
  // The second tap of two quick ones comes before anything is drawn.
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
