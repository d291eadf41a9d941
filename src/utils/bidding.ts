import type { ChargeType, OfferAnswer } from '../services/marketplace';
import { formatMoney } from './money';
import type { Translate } from './translation';

/** What a price is for: an hour of work, or a whole project. */
export const ChargeTypes = { HOURLY: 'HOURLY', FLAT: 'FLAT' } as const satisfies Record<ChargeType, ChargeType>;

/** What the platform leaves to the cleaner of each price. */
export const CLEANER_SHARE = 0.95;

export const chargeTypeText = (chargeType: ChargeType | null | undefined, t: Translate) =>
  t(chargeType === ChargeTypes.FLAT ? 'chargeType.perProject' : 'chargeType.perHour');

/** A bid as one line, such as "$45.00 per project"; nothing while there is none. */
export function getPriceString(
  { currency, bidValue, chargeType }: Pick<OfferAnswer, 'currency' | 'bidValue' | 'chargeType'>,
  t: Translate,
) {
  const value = Number(bidValue);
  return value && chargeType ? `${currency ?? ''}${formatMoney(value)} ${chargeTypeText(chargeType, t)}` : undefined;
}
