import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../../../reducers/store';
import { http } from '../../../../services/http';
import { redirectToLink } from '../../../../services/magicLinks';
import { PaymentAccountCard } from '.';

const mockIsFocused = jest.fn(() => true);
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: mockIsFocused }) }));
jest.mock('../../../../services/magicLinks', () => ({ redirectToLink: jest.fn() }));

const get = jest.spyOn(http, 'get');

const show = (accountType: string | null, hasMissingFutureRequirements = true) =>
  render(
    <Provider store={createStore()}>
      <PaymentAccountCard stripeEnabled missingRequirements={{ accountType, hasMissingFutureRequirements }} />
    </Provider>,
  );
const openedAddress = () => jest.mocked(redirectToLink).mock.lastCall?.[0];

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('each press requests a new link, even after a failure', async () => {
  const link = (name: string) => ({ data: { data: { link: `https://stripe.example/${name}` } } });
  get.mockRejectedValueOnce(new Error()).mockResolvedValueOnce(link('first')).mockResolvedValueOnce(link('second'));
  show('express');
  for (const address of [undefined, 'https://stripe.example/first', 'https://stripe.example/second']) {
    await act(async () => fireEvent.press(screen.getByText('Update Stripe Account')));
    expect(openedAddress()).toBe(address);
  }
});

test('a link that arrives after the cleaner has left the screen is not opened', async () => {
  get.mockResolvedValueOnce({ data: { data: { link: 'https://stripe.example/late' } } });
  mockIsFocused.mockReturnValueOnce(false);
  show('express');
  await act(async () => fireEvent.press(screen.getByText('Update Stripe Account')));
  expect(mockIsFocused).toHaveBeenCalled();
  expect(redirectToLink).not.toHaveBeenCalled();
});

test('other account types open the dashboard', () => {
  show(null);
  fireEvent.press(screen.getByText('Update Stripe Account'));
  expect(openedAddress()).toBe('https://dashboard.stripe.com');
  expect(get).not.toHaveBeenCalled();
});

test('an account without missing requirements shows no card', () => {
  show('express', false);
  expect(screen.toJSON()).toBeNull();
});
