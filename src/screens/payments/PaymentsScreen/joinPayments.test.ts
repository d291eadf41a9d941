import type { PaymentItem } from '../../../services/payments';
import { joinPayments } from './joinPayments';

const page = (...ids: number[]) => ({ payments: ids.map((id) => ({ id, amount: 120 }) as PaymentItem) });

test.each([
  ['no payment is added between the requests', [page(9, 8, 7), page(6, 5)], [9, 8, 7, 6, 5]],
  ['two payments are added between the requests', [page(9, 8, 7), page(8, 7, 6), page(5)], [9, 8, 7, 6, 5]],
  ['a whole page is added between the requests', [page(9, 8, 7), page(9, 8, 7), page(6)], [9, 8, 7, 6]],
  ['one job has two payments', [page(9, 8, 8), page(7)], [9, 8, 8, 7]],
])('the history contains each payment once when %s', (_, pages, ids) => {
  expect(joinPayments(pages).map(({ id }) => id)).toEqual(ids);
});
