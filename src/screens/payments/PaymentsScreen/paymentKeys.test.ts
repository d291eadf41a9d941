import type { PaymentItem } from '../../../services/payments';
import { paymentKeys } from './paymentKeys';

test("each payment has a unique key, which more pages don't change", () => {
  const payment = (id: number | string, type: number) => ({ id, type, status: 'succeeded' }) as PaymentItem;
  const first = [payment(5013, 1), payment(5013, 2), payment('-', 4), payment('-', 4)];
  const keys = [...paymentKeys([...first, payment('-', 4)]).values()];
  expect(new Set(keys).size).toBe(5);
  expect(keys.slice(0, 4)).toEqual([...paymentKeys(first).values()]);
});
