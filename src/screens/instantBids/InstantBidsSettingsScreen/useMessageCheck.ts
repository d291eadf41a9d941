import { useState } from 'react';
import { validateInstantBidMessage } from '../../../services/instantBids';
import { newestWins } from '../../../utils/latest';
import { isFoundWrong } from '../../../utils/requestError';

/** Asks the platform whether a message may go to customers: one question at a time, whose answer counts until it is forgotten. */
export function useMessageCheck() {
  const [startCheck] = useState(newestWins);
  const [isChecking, setIsChecking] = useState(false);

  /** Gives nothing when nobody knows. */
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
