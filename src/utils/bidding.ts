import type { ChargeType, OfferAnswer } from '../services/marketplace';
import { formatMoney } from './money';
import type { Translate } from './translation';

/** Prices are per hour, or for the whole project. */
export const ChargeTypes = { HOURLY: 'HOURLY', FLAT: 'FLAT' } as const satisfies Record<ChargeType, ChargeType>;

/** The share of each price that the cleaner receives. */
export const CLEANER_SHARE = 0.95;

export const chargeTypeText = (chargeType: ChargeType | null | undefined, t: Translate) =>
  t(chargeType === ChargeTypes.FLAT ? 'chargeType.perProject' : 'chargeType.perHour');

/** Returns a bid as text, such as "$45.00 per project", or `undefined` if there is none. */
export function getPriceString(
  { currency, bidValue, chargeType }: Pick<OfferAnswer, 'currency' | 'bidValue' | 'chargeType'>,
  t: Translate,
) {
  const value = Number(bidValue);
  return value && chargeType ? `${currency ?? ''}${formatMoney(value)} ${chargeTypeText(chargeType, t)}` : undefined;
}
