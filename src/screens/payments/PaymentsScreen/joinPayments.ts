import { hashKey } from '@tanstack/react-query';
import type { PaymentHistoryPage, PaymentItem } from '../../../services/payments';

/**
 * The payments of all pages. Those that arrive meanwhile push others onto the next page, which then begins with the last known ones:
 * without a number of their own they are told by their place.
 */
export function joinPayments(pages: readonly Partial<Pick<PaymentHistoryPage, 'payments'>>[]): PaymentItem[] {
  const joined: PaymentItem[] = [];
  for (const { payments = [] } of pages) {
    let repeated = Math.min(joined.length, payments.length);
    while (repeated > 0 && hashKey(joined.slice(-repeated)) !== hashKey(payments.slice(0, repeated))) repeated -= 1;
    joined.push(...payments.slice(repeated));
  }
  return joined;
}
