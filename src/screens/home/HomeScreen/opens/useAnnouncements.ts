import { useEffect, useState } from 'react';
import { useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';

/** Asks for agreement to new terms as soon as the platform wants it. */
export function useUpdatedTerms() {
  const requiresTosAcceptance = useAppSelector((state) => state.contractor.requiresTosAcceptance);
  useEffect(() => {
    if (!requiresTosAcceptance) return;
    // Right after a log-in the stack around this screen can't open others yet.
    const timer = setTimeout(() => navigate('UpdatedTermsAndConditionsModalScreen'));
    return () => clearTimeout(timer);
  }, [requiresTosAcceptance]);
}

/** Proposes higher prices, once after the log-in. */
export function usePriceChangePromotion() {
  const shouldSee = useAppSelector((state) => state.contractor.shouldSeePriceChangePromotionDialog);
  const [isDue] = useState(shouldSee);
  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => navigate('PriceChangePromotionScreen'), 1000);
    return () => clearTimeout(timer);
  }, [isDue]);
}
