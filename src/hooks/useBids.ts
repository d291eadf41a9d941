import { useState } from 'react';
import { fetchBidBounds } from '../services/bids';

/** The lowest and the highest price that the platform takes, in the offer's currency. */
export function useBids() {
  const [bounds, setBounds] = useState({ minBidValue: 10, maxBidValue: 999.99 });

  /** After a failure the bounds stay as they are. */
  const getMinMaxBidValue = async ({ propertyId, isFromMarketplace }: { propertyId?: number; isFromMarketplace: boolean }) => {
    const { min_bid, max_bid } = await fetchBidBounds(isFromMarketplace, propertyId);
    setBounds({ minBidValue: min_bid || 10, maxBidValue: max_bid || 999.99 });
  };

  return { ...bounds, getMinMaxBidValue };
}
