import { fireEvent, render, screen } from '@testing-library/react-native';
import { links } from '../../../../platform/links';
import type { PaymentItem } from '../../../../services/payments';
import { PaymentCard } from '.';

const payment: PaymentItem = {
  id: 5013,
  status: 'succeeded',
  customer_name: 'Olivia Bennett',
  formatted_payment_date: 'Mar 4, 2025',
  amount: '98.50',
  currency: '€',
  type: 1,
  project_type: { key: 'cleaning' },
  cleaner_amount: '95.50',
};
const taxed = {
  is_us_taxable_property: true,
  property_state_fee: '6.69',
  state_fee_rate: 7,
  property_state: 'Florida',
  amount_after_fees: '88.81',
};

function open(fields: Partial<PaymentItem>) {
  render(<PaymentCard paymentItem={{ ...payment, ...fields }} />);
  fireEvent.press(screen.getByRole('button'));
}

test('shows amounts as the server sends them', () => {
  open({ currency: '¥', amount: '1500', platform_fee: 45.5, cleaner_amount: '1,454.50' });
  for (const text of ['¥1500', '¥45.5', '¥1,454.50']) expect(screen.getByText(text)).toBeTruthy();
});

test.each<[string, Partial<PaymentItem>, (string | RegExp)[], (string | RegExp)[]]>([
  ['a taxed job', taxed, ['€6.69', 'Sales Tax - Florida 7%', '€88.81', /already been paid on your behalf/], []],
  ['a taxed bonus', { ...taxed, type: 3 }, ['Bonus', /remitted for this bonus/], [/on your behalf/]],
  ['a job with incomplete tax data', { ...taxed, amount_after_fees: null }, ['€95.50'], [/Sales Tax/]],
  ["a payment without the cleaner's share", { cleaner_amount: null }, ['€98.50'], [/null/, 'I receive']],
  ['a payment without a currency or project', { currency: null, id: null }, ['98.50', '95.50', '-'], [/null|#/]],
  ['a payment without any details', { amount: null, customer_name: null, formatted_payment_date: null, status: null }, [], [/null|^€$/i]],
  ['a tip', { type: 2, project_type: null }, ['€95.50'], ['Type:']],
  ['a job without a type', { project_type: null }, ['€95.50'], ['Type:']],
  ['a reimbursement without a project', { id: '-', type: 4, description: 'A mop' }, ['-', 'Reimbursement', 'A mop'], [/#/]],
  [
    'a bonus with a message',
    { type: 3, property_alias: 'Loft', description: 'Thanks!' },
    ['Thanks!', /Performance Bonus from Olivia Bennett .* at Loft/],
    [],
  ],
])('shows the available details of %s', (_, fields, shown, missing) => {
  open(fields);
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const text of missing) expect(screen.queryByText(text)).toBeNull();
});

test("doesn't render a bare 0 for a fee of 0, which would crash on a phone", () => {
  open({ platform_fee: 0 });
  expect(screen.UNSAFE_root.findAll(({ children }) => children.includes('0')).length).toBe(0);
});

test('marks a pending payment as processing, and links to the help article', () => {
  const openLink = jest.spyOn(links, 'open').mockResolvedValue();
  open({ status: 'pending' });
  expect(screen.getByText('Processing')).toBeTruthy();
  fireEvent.press(screen.getByText(/Depending on the payment method/));
  expect(openLink).toHaveBeenCalledWith('https://help.zelmo.example/when-do-i-get-paid');
});
