import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useOnceInFront } from '../../../../hooks/useOnceInFront';
import { useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';
import { useDue } from './useDue';

/** Asks for agreement to new terms as long as the platform wants it: a push message may have closed the question. */
export function useUpdatedTerms(isBusy: boolean) {
  const requiresTosAcceptance = useAppSelector((state) => state.contractor.requiresTosAcceptance);
  // Right after a log-in the stack around this screen can't open others yet.
  const isDue = Boolean(useDue(requiresTosAcceptance, 0));
  const mustAsk = useIsFocused() && isDue && !isBusy;
  useEffect(() => {
    if (mustAsk) navigate('UpdatedTermsAndConditionsModalScreen');
  }, [mustAsk]);
}

/** Proposes higher prices, once after the log-in. */
export function usePriceChangePromotion(isBusy: boolean) {
  const [isWanted] = useState(useAppSelector((state) => state.contractor.shouldSeePriceChangePromotionDialog));
  const due = useDue(isWanted, 1000);
  useOnceInFront(!isBusy && due, () => navigate('PriceChangePromotionScreen'));
}
