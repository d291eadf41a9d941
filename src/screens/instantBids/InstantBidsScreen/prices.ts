import { z } from 'zod';
import { type Amount, amountShape, type SizeBid } from '../../../services/instantBids';
import type { ChargeType } from '../../../services/marketplace';
import { BidSuggestMax, BidSuggestMin, CleaningFeeFor } from '../../../utils/instantBidEvents';
import { BID_TYPES, HIGH_RANGE_MULTIPLIER, initialBidsLists, LOW_RANGE_MULTIPLIER } from '../../../utils/instantBids';

/** What the cleaner has entered. */
export const bidsDraft = z.object({
  pricesList: z.array(z.object({ room_count: z.number(), amount: amountShape })),
  bidType: z.enum(BID_TYPES),
  message: z.string(),
});

export type BidsDraft = z.infer<typeof bidsDraft>;

/** Nothing is no price: the cleaner doesn't bid then. */
export const isTooLow = (amount: Amount, minimum: number) => Number(amount) > 0 && Number(amount) < minimum;

/** Every size, also those for which the platform holds nothing. */
export const withSavedBids = (saved: readonly SizeBid[]): SizeBid[] =>
  initialBidsLists.map((initial) => {
    const bid = saved.find(({ room_count }) => Number(room_count) === initial.room_count);
    return bid ? { ...initial, ...bid, room_count: initial.room_count, status: Number(bid.amount) !== 0 } : initial;
  });

/** Saved fees are numbers, typed ones texts. */
export const editedFees = (fees: readonly SizeBid[], saved: readonly SizeBid[] = []) =>
  fees.filter(({ amount }, position) => Number(amount) !== Number(saved[position]?.amount));

/** What others bid, as a range. */
export const rangeOf = (suggestedBid: number) => ({
  min: Math.round(suggestedBid * LOW_RANGE_MULTIPLIER),
  max: Math.round(suggestedBid * HIGH_RANGE_MULTIPLIER),
});

type Saved = { pricesList: readonly SizeBid[]; suggestedBids: readonly (number | undefined)[]; message: string; bidType: ChargeType };

/** What the analytics service hears of a save. */
export const propertiesOfSave = ({ pricesList, suggestedBids, message, bidType }: Saved) => ({
  ...Object.fromEntries(
    pricesList.flatMap(({ room_count, amount }) => {
      const { min, max } = rangeOf(suggestedBids[room_count] ?? 0);
      return [
        [CleaningFeeFor(room_count), amount],
        [BidSuggestMax(room_count), String(max)],
        [BidSuggestMin(room_count), String(min)],
      ];
    }),
  ),
  'Message to customer': message,
  'Charge type': bidType === BID_TYPES.HOURLY ? 'Per hour' : 'Per project',
});
