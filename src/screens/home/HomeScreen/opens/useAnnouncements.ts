import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useOnceInFront } from '../../../../hooks/useOnceInFront';
import { useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';
import { useDue } from './useDue';

/** Asks the cleaner to accept new terms whenever the screen is focused, because a push message may have closed the question. */
export function useUpdatedTerms(isBusy: boolean) {
  const requiresTosAcceptance = useAppSelector((state) => state.contractor.requiresTosAcceptance);
  // Right after a log-in, the stack can't open another screen yet.
  const isDue = Boolean(useDue(requiresTosAcceptance, 0));
  const mustAsk = useIsFocused() && isDue && !isBusy;
  useEffect(() => {
    if (mustAsk) navigate('UpdatedTermsAndConditionsModalScreen');
  }, [mustAsk]);
}

/** Suggests higher prices, once after the log-in. */
export function usePriceChangePromotion(isBusy: boolean) {
  const [isWanted] = useState(useAppSelector((state) => state.contractor.shouldSeePriceChangePromotionDialog));
  const due = useDue(isWanted, 1000);
  useOnceInFront(!isBusy && due, () => navigate('PriceChangePromotionScreen'));
}
