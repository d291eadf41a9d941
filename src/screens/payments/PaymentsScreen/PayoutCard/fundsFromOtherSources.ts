import type { Payout, PayoutDetailItem } from '../../../../services/payments';

/** What a payout holds beside the payments of its details, worked out in whole cents. */
export function fundsFromOtherSources({ amount }: Pick<Payout, 'amount'>, details: readonly Pick<PayoutDetailItem, 'amount'>[]): string {
  const rest = details.reduce((cents, detail) => cents - inCents(detail.amount), inCents(amount));
  return (rest / 100).toFixed(2);
}

const inCents = (amount: number | string) => Math.round(Number(amount) * 100);
