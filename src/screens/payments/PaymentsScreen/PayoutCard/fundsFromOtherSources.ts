import type { Payout, PayoutDetailItem } from '../../../../services/payments';

/** What a payout holds beside the payments of its details, worked out in whole cents; nothing while one of the amounts is missing. */
export function fundsFromOtherSources({ amount }: Pick<Payout, 'amount'>, details: readonly Pick<PayoutDetailItem, 'amount'>[]): string {
  const rest = details.reduce((cents, detail) => cents - inCents(detail.amount), inCents(amount));
  return Number.isNaN(rest) ? '' : (rest / 100).toFixed(2);
}

const inCents = (amount: Payout['amount']) => Math.round(Number(amount ?? Number.NaN) * 100);
