import { useEffect, useState } from 'react';
import { useOnceInFront } from '../../../../hooks/useOnceInFront';
import { useAppSelector } from '../../../../reducers/store';
import { hasSentWelcomeCallFeedback } from '../../../../services/welcomeCallFeedback';
import { logError } from '../../../../utils/logError';
import { navigate } from '../../../../utils/navigation';

/** Asks for feedback on the welcome call, unless it was already sent or the cleaner is typing a confirmation code. */
export function useWelcomeCallFeedbackDue(isBusy: boolean) {
  const feedback = useAppSelector(({ contractor }) => contractor.isAcceptingWelcomeCallFeedback && contractor.welcomeCallFeedback);
  const [due, setDue] = useState<object>();

  useEffect(() => {
    if (!feedback) return;
    let isCurrent = true;
    const timer = setTimeout(async () => {
      const hasSent = await hasSentWelcomeCallFeedback().catch(logError);
      if (isCurrent && !hasSent) setDue(feedback);
    }, 1500);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [feedback]);

  useOnceInFront(!isBusy && feedback && due, () => navigate({ stack: 'MarketplaceStack', screen: 'WelcomeCallFeedbackScreen' }));
}
