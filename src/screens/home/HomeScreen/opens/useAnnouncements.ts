import { useEffect, useState } from 'react';
import { useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';

/** Asks for agreement to new terms as soon as the platform wants it. */
export function useUpdatedTerms() {
  const requiresTosAcceptance = useAppSelector((state) => state.contractor.requiresTosAcceptance);
  useEffect(() => {
    if (requiresTosAcceptance) navigate('UpdatedTermsAndConditionsModalScreen');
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
