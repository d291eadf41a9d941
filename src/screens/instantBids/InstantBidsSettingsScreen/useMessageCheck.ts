import { useState } from 'react';
import { validateInstantBidMessage } from '../../../services/instantBids';
import { newestWins } from '../../../utils/latest';
import { isFoundWrong } from '../../../utils/requestError';

/** Asks the server whether a message may be sent to customers. Only one check runs at a time, and `forgetCheck` discards its result. */
export function useMessageCheck() {
  const [startCheck] = useState(newestWins);
  const [isChecking, setIsChecking] = useState(false);

  /** Resolves with undefined if the check failed or was discarded. */
  const check = async (message: string): Promise<'accepted' | 'refused' | undefined> => {
    if (isChecking) return;
    const isNewest = startCheck();
    setIsChecking(true);
    const answer = await validateInstantBidMessage(message).then(
      (isAccepted) => (isAccepted ? ('accepted' as const) : undefined),
      (error) => (isFoundWrong(error) ? ('refused' as const) : undefined),
    );
    if (!isNewest()) return;
    setIsChecking(false);
    return answer;
  };

  const forgetCheck = () => {
    startCheck();
    setIsChecking(false);
  };

  return { isChecking, check, forgetCheck };
}
