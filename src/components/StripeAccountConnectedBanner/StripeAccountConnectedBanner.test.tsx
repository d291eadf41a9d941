import { act, render, screen } from '@testing-library/react-native';
import { StripeAccountConnectedBanner } from '.';

const banner = (...statuses: string[]) => (
  <StripeAccountConnectedBanner accountSetupRequirements={statuses.map((status) => ({ requirement: 'set_up_payment_account', status }))} />
);

const isShown = () => screen.queryByText('Your Stripe account is connected!') !== null;

beforeEach(() => jest.useFakeTimers());

test('shows for five seconds when the account becomes connected', () => {
  render(banner('pending'));
  expect(isShown()).toBe(false);

  screen.rerender(banner('completed'));
  act(() => jest.advanceTimersByTime(4999));
  expect(isShown()).toBe(true);
  act(() => jest.advanceTimersByTime(1));
  expect(isShown()).toBe(false);
});

test('stays hidden if the account was already connected', () => {
  render(banner());
  screen.rerender(banner('completed'));
  expect(isShown()).toBe(false);
});
