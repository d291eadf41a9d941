import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { showAlert } from '../../../../platform/alert';
import { http } from '../../../../services/http';
import type { Payout } from '../../../../services/payments';
import { PayoutCard } from '.';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => mockIsFocused }) }));
jest.mock('../../../../platform/alert', () => ({ showAlert: jest.fn() }));

const get = jest.spyOn(http, 'get');
const payout: Payout = {
  id: 'po_1',
  status: 'in_transit',
  amount: '100',
  currency: '$',
  arrival_date: '2025-03-04',
  destination: 'MY BANK',
};
const details = [
  { amount: '80.00', currency: '$', assignment_completed_at: 'Mar 1', customer_name: 'Olivia', type: 1, property_alias: 'Loft' },
  { amount: '5.00', currency: '$', assignment_completed_at: 'Mar 2', customer_name: 'Noah', type: 3, property_alias: null },
];

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

const press = () => act(async () => fireEvent.press(screen.getByTestId('payout-box-button-0')));

test('loads its payments once, even if it is expanded several times', async () => {
  get.mockResolvedValue({ data: details });
  render(<PayoutCard payout={{ ...payout, funds_from_other_sources: true }} index={0} />);
  for (const _ of '123') await press();
  expect(get.mock.calls.map(([path]) => path)).toEqual(['/api/3.0/contractors/payments/get-payout-details/po_1']);
  for (const text of ['Loft', 'Bonus', '$15.00']) expect(screen.getByText(text)).toBeTruthy();
});

test('loads again after a failure, but not after an empty response', async () => {
  get.mockRejectedValueOnce(new Error()).mockResolvedValue({ data: [] });
  render(<PayoutCard payout={payout} index={0} />);
  await press();
  expect(showAlert).toHaveBeenLastCalledWith(
    expect.objectContaining({ title: '', message: expect.stringContaining('Something went wrong') }),
  );
  await press();
  expect(get).toHaveBeenCalledTimes(1);

  for (const _ of '123') await press();
  expect(get).toHaveBeenCalledTimes(2);
  expect(showAlert).toHaveBeenLastCalledWith(expect.objectContaining({ title: 'Information' }));
});

test("doesn't report a failure after the cleaner has left the screen", async () => {
  get.mockRejectedValueOnce(new Error());
  render(<PayoutCard payout={payout} index={0} />);
  mockIsFocused = false;
  await press();
  expect(showAlert).not.toHaveBeenCalled();
});

test("doesn't expand while the payout is still processing", async () => {
  render(<PayoutCard payout={{ ...payout, arrival_date: 'Still Processing' }} index={0} />);
  await press();
  expect(get).not.toHaveBeenCalled();
  expect(screen.getByText('STILL PROCESSING')).toBeTruthy();
});
