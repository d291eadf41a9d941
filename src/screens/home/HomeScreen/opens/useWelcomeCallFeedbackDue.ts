import { useEffect, useState } from 'react';
import { useOnceInFront } from '../../../../hooks/useOnceInFront';
import { useAppSelector } from '../../../../reducers/store';
import { hasSentWelcomeCallFeedback } from '../../../../services/welcomeCallFeedback';
import { logError } from '../../../../utils/logError';
import { navigate } from '../../../../utils/navigation';

/** Asks for feedback on the welcome call, unless it was already sent or the cleaner is typing a confirmation code. */
export function useWelcomeCallFeedbackDue(isBusy: boolean) {
  const isWanted = useAppSelector(({ contractor }) => contractor.isAcceptingWelcomeCallFeedback && Boolean(contractor.welcomeCallFeedback));
  const [due, setDue] = useState<object>();

  useEffect(() => {
    if (!isWanted) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const hasSent = await hasSentWelcomeCallFeedback().catch(logError);
      if (isCurrent && !hasSent) setDue({});
    }, 1500);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [isWanted]);

  useOnceInFront(!isBusy && isWanted && due, () => navigate({ stack: 'MarketplaceStack', screen: 'WelcomeCallFeedbackScreen' }));
}
