import { http } from './http';

type BidBoundsAnswer = { min_bid?: number; max_bid?: number };

/** Returns the lowest and highest price that the server accepts, for one property or in general. */
export async function fetchBidBounds(isFromMarketplace: boolean, propertyId?: number): Promise<BidBoundsAnswer> {
  const { data } = await http.get<{ data: BidBoundsAnswer }>('/api/3.0/property-contractor/get-min-max-bid-value', {
    answer: 'record',
    params: { property_id: propertyId, is_from_marketplace: isFromMarketplace ? 1 : 0 },
    errorHandle: false,
  });
  return data.data;
}
