import { useState } from 'react';
import { fetchBidBounds } from '../services/bids';
import { logError } from '../utils/logError';
import { useMountEffect } from './useMountEffect';
import { useTryAgain } from './useTryAgain';

/** Returns the lowest and highest bid in the offer's currency. The defaults don't fit every currency, so a failed load is repeated. */
export function useBids({ propertyId, isFromMarketplace }: { propertyId?: number; isFromMarketplace: boolean }) {
  const [bounds, setBounds] = useState({ minBidValue: 10, maxBidValue: 999.99 });
  const [failure, setFailure] = useState<unknown>();

  const load = () =>
    fetchBidBounds(isFromMarketplace, propertyId)
      .then(({ min_bid, max_bid }) => {
        setBounds({ minBidValue: min_bid || 10, maxBidValue: max_bid || 999.99 });
        setFailure(undefined);
      })
      .catch((error) => {
        logError(error);
        setFailure(error);
      });
  useMountEffect(() => void load());
  useTryAgain(failure, load);

  return bounds;
}
