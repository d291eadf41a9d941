import type { PaymentItem } from '../../../services/payments';

/** Returns a key for each payment. The id isn't enough, because a project's payment and its tip share it. */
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
