import type { CHARGE_TYPES } from '../../../utils/instantBids';

export const Steps = { BIDTYPE: 1, PRICES: 2, ADDITIONAL_FEES: 3, MESSAGE: 4, PREVIEW: 5 } as const;

export type Step = (typeof Steps)[keyof typeof Steps];

/** How fees are charged, by the server's values for these settings. */
export const BID_TYPES = { PER_PROJECT: 1, PER_HOUR: 2 } as const satisfies Record<
  string,
  (typeof CHARGE_TYPES)[keyof typeof CHARGE_TYPES]
>;

export type BidType = (typeof BID_TYPES)[keyof typeof BID_TYPES];

/** Zelmo's share of a bid. */
export const FEE = 0.05;

/** Assumptions for the examples in the preview. */
export const DEFAULT_DISTANCE = 2;
export const DEFAULT_DISTANCE_METRIC = 'mi';
export const DEFAULT_HOURS_WORKED = 3;
