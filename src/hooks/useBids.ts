import { useState } from 'react';
import { fetchBidBounds } from '../services/bids';

/** Returns the lowest and highest price of a bid, in the offer's currency. `getMinMaxBidValue` loads them. */
export function useBids() {
  const [bounds, setBounds] = useState({ minBidValue: 10, maxBidValue: 999.99 });

  /** Throws if the request fails. The bounds then stay as they are. */
  const getMinMaxBidValue = async ({ propertyId, isFromMarketplace }: { propertyId?: number; isFromMarketplace: boolean }) => {
    const { min_bid, max_bid } = await fetchBidBounds(isFromMarketplace, propertyId);
    setBounds({ minBidValue: min_bid || 10, maxBidValue: max_bid || 999.99 });
  };

  return { ...bounds, getMinMaxBidValue };
}
