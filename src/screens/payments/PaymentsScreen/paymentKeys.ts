import type { PaymentItem } from '../../../services/payments';

/** A key for each payment. A project's payment and its tip have the same number, so that it needs more than that. */
export function paymentKeys(payments: readonly PaymentItem[]): ReadonlyMap<PaymentItem, string> {
  const counts = new Map<string, number>();
  return new Map(
    payments.map((payment) => {
      const kind = `${payment.id}-${payment.status}-${payment.type}`;
      const count = (counts.get(kind) ?? 0) + 1;
      counts.set(kind, count);
      return [payment, `${kind}-${count}`];
    }),
  );
}
