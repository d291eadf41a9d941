/** The tests in which cleaners are divided into groups, by the names that the platform uses. */
export const ABTest = { INSTANT_BIDS_V2: 'instant_bid_v2' } as const;

export const ABTestGroup = { VARIANT: 'variant', NONE: 'none' } as const;
