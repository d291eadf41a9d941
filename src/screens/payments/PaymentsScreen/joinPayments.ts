import { hashKey } from '@tanstack/react-query';
import type { PaymentHistoryPage, PaymentItem } from '../../../services/payments';

/**
 * Joins the pages. New payments move others to the next page, which then starts with known ones. Payments have no unique id, so duplicates
 * are found by their position.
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

/** Compares the ids first, because comparing whole payments is slow. */
const isSame = (one: PaymentItem, other?: PaymentItem) => one.id === other?.id && hashKey([one]) === hashKey([other]);
