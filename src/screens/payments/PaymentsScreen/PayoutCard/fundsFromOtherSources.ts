import type { Payout, PayoutDetailItem } from '../../../../services/payments';

/** Returns the part of a payout that isn't in its details, or "" if an amount is missing. Calculates in cents to avoid rounding errors. */
export function fundsFromOtherSources({ amount }: Pick<Payout, 'amount'>, details: readonly Pick<PayoutDetailItem, 'amount'>[]): string {
  const rest = details.reduce((cents, detail) => cents - inCents(detail.amount), inCents(amount));
  return Number.isNaN(rest) ? '' : (rest / 100).toFixed(2);
}

const inCents = (amount: Payout['amount']) => Math.round(Number(amount ?? Number.NaN) * 100);
