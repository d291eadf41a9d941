import type { PaymentHistoryPage, PaymentItem } from '../../../services/payments';
import { paymentRows } from './paymentRows';

test('every payment has a key of its own that later pages leave alone', () => {
  const item = (id: number | string, type: number) => ({ id, type, status: 'succeeded' }) as PaymentItem;
  const page = (...payments: PaymentItem[]) => ({ payments }) as PaymentHistoryPage;
  const first = page(item(5013, 1), item(5013, 2), item('-', 4), item('-', 4));
  const keys = (...pages: PaymentHistoryPage[]) => paymentRows(pages).map(({ key }) => key);

  const all = keys(first, page(item('-', 4)));
  expect(new Set(all).size).toBe(5);
  expect(all.slice(0, 4)).toEqual(keys(first));
});
