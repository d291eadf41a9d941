import { z } from 'zod';
import { type Amount, amountShape, type SizeBid } from '../../../services/instantBids';
import type { ChargeType } from '../../../services/marketplace';
import { BidSuggestMax, BidSuggestMin, CleaningFeeFor } from '../../../utils/instantBidEvents';
import { BID_TYPES, HIGH_RANGE_MULTIPLIER, initialBidsLists, LOW_RANGE_MULTIPLIER } from '../../../utils/instantBids';

const values = z.object({
  pricesList: z.array(z.object({ room_count: z.number(), amount: amountShape, status: z.literal([true, false, 0]).optional() })),
  bidType: z.enum(BID_TYPES),
  message: z.string(),
});

/** Also contains the saved values with which the form was opened, because another device may change them before the draft is restored. */
export const bidsDraft = values.extend({ saved: values });

/** Whether a fee is below the minimum. 0 isn't, because it means that no bids are sent. */
export const isTooLow = (amount: Amount, minimum: number) => Number(amount) > 0 && Number(amount) < minimum;

/** Returns a fee for every size, even if the server has none. */
export const withSavedBids = (saved: readonly SizeBid[]): SizeBid[] =>
  initialBidsLists.map((initial) => {
    const bid = saved.find(({ room_count }) => Number(room_count) === initial.room_count);
    return bid ? { ...initial, ...bid, room_count: initial.room_count, status: Number(bid.amount) !== 0 } : initial;
  });

/** Returns the changed fees. Typed fees are strings, so compare numbers. */
export const editedFees = (fees: readonly SizeBid[], saved: readonly SizeBid[] = []) =>
  fees.filter(({ amount }, position) => Number(amount) !== Number(saved[position]?.amount));

/** Returns the suggested bid as a range. */
export const rangeOf = (suggestedBid: number) => ({
  min: Math.round(suggestedBid * LOW_RANGE_MULTIPLIER),
  max: Math.round(suggestedBid * HIGH_RANGE_MULTIPLIER),
});

type Saved = { pricesList: readonly SizeBid[]; suggestedBids: readonly (number | undefined)[]; message: string; bidType: ChargeType };

/** Returns the properties for the analytics event. */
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
