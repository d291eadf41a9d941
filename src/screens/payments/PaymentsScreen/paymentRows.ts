import type { PaymentHistoryPage, PaymentItem } from '../../../services/payments';

export type PaymentRow = { key: string; item: PaymentItem };

/** All payments of some pages. A project's payment and its tip have the same number, so that a key needs more than that. */
export function paymentRows(pages: readonly PaymentHistoryPage[]): PaymentRow[] {
  const counts = new Map<string, number>();
  return pages
    .flatMap(({ payments }) => payments ?? [])
    .map((item) => {
      const kind = `${item.id}-${item.status}-${item.type}`;
      const count = (counts.get(kind) ?? 0) + 1;
      counts.set(kind, count);
      return { key: `${kind}-${count}`, item };
    });
}
