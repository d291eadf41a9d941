import { hashKey } from '@tanstack/react-query';
import type { PaymentHistoryPage, PaymentItem } from '../../../services/payments';

/**
 * The payments of all pages. Those that arrive meanwhile push others onto the next page, which then begins with the last known ones:
 * without a number of their own they are told by their place.
 */
export function joinPayments(pages: readonly Pick<PaymentHistoryPage, 'payments'>[]): PaymentItem[] {
  const joined: PaymentItem[] = [];
  for (const { payments } of pages) {
    let repeated = Math.min(joined.length, payments.length);
    while (repeated > 0 && !joined.slice(-repeated).every((payment, i) => isSame(payment, payments[i]))) repeated -= 1;
    joined.push(...payments.slice(repeated));
  }
  return joined;
}

/** Few have the same project, and only those are looked at as a whole: it takes long. */
const isSame = (one: PaymentItem, other?: PaymentItem) => one.id === other?.id && hashKey([one]) === hashKey([other]);
