/** A/B tests, by the server's names. */
export const ABTest = { INSTANT_BIDS_V2: 'instant_bid_v2' } as const;

export const ABTestGroup = { VARIANT: 'variant', NONE: 'none' } as const;
