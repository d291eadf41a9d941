/*
 * Checks the price text of a bid by laying each row's changes over one complete flat bid.
 */
import type { OfferAnswer } from '../services/marketplace';
import { getPriceString } from './bidding';
import { t } from './translation';

const bid = { currency: '$', bidValue: '45', chargeType: 'FLAT' } as const;

// An explicit undefined or null replaces the base value when spread, and Number turns both 0 and
// null into 0, which gives no text.
test.each<[Partial<OfferAnswer>, string | undefined]>([
  [{}, '$45.00 per project'],
  [{ chargeType: 'HOURLY', currency: undefined }, '45.00 per hour'],
  [{ bidValue: 0 }, undefined],
  [{ bidValue: null }, undefined],
  [{ chargeType: null }, undefined],
])('a bid with %j shows %s', (changes, text) => expect(getPriceString({ ...bid, ...changes }, t)).toBe(text));
