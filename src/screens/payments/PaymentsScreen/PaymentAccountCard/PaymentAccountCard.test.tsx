import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../../../reducers/store';
import { http } from '../../../../services/http';
import { redirectToLink } from '../../../../services/magicLinks';
import { PaymentAccountCard } from '.';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));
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

test('without a link a press asks for one, and opens it', async () => {
  get.mockRejectedValueOnce(new Error()).mockResolvedValueOnce({ data: { data: { link: 'https://stripe.example/login' } } });
  show('express');
  fireEvent.press(await screen.findByText('Update Stripe Account'));
  await waitFor(() => expect(openedAddress()).toBe('https://stripe.example/login'));
});

test('accounts of another kind lead to the dashboard', () => {
  show(null);
  fireEvent.press(screen.getByText('Update Stripe Account'));
  expect(openedAddress()).toBe('https://dashboard.stripe.com');
  expect(get).not.toHaveBeenCalled();
});

test('an account that lacks nothing needs no card', () => {
  show('express', false);
  expect(screen.toJSON()).toBeNull();
});
