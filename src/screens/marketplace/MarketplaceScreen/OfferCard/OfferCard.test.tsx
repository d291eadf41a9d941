/*
 * Renders the card chooser with a real store and checks what each offer type shows and which
 * callbacks a press reaches. Cases start from one pending offer and override just the fields they
 * need.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../../../reducers/store';
import type { OfferAnswer } from '../../../../services/marketplace';
import { OfferCard, type OfferCardProps } from '.';

// The cards are rendered without a navigation container, so focus is fixed to true; the rest of
// the module stays real.
jest.mock('@react-navigation/native', () => ({ ...jest.requireActual('@react-navigation/native'), useIsFocused: () => true }));

const offer = {
  id: 9,
  offerType: 'pending',
  status: 'PENDING',
  address: 'Miami, Florida',
  host_name: 'Noah Fischer',
  currency: '$',
  bidValue: '80',
  chargeType: 'FLAT',
  isCreatedByAdmin: true,
} as OfferAnswer;

const renderCard = (changes: Partial<OfferAnswer>, props: Partial<OfferCardProps> = {}) =>
  render(
    <Provider store={createStore()}>
      <OfferCard offer={{ ...offer, ...changes }} testIdIndex={2} {...props} />
    </Provider>,
  );

test('a new offer can be opened, rejected or bid on', () => {
  const [goToOfferBiddingScreen, showRejectOfferModal, onOfferPress] = [jest.fn(), jest.fn(), jest.fn()];
  renderCard({}, { goToOfferBiddingScreen, showRejectOfferModal, onOfferPress });
  // The empty part presses the card itself. The single onOfferPress call expected below shows that
  // the two buttons don't trigger it as well.
  for (const part of ['', '-bid-now', '-reject-offer']) fireEvent.press(screen.getByTestId(`marketplace-screen-offer-card-2${part}`));
  expect(onOfferPress).toHaveBeenCalledTimes(1);
  expect(goToOfferBiddingScreen).toHaveBeenCalledWith(9, true);
  expect(showRejectOfferModal).toHaveBeenCalledWith(offer);
});

/**
 * A day has 86,400,000 milliseconds. The dates are relative to the real clock, so the expected "2
 * days" holds whenever the tests run.
 */
const [inTwoDays, twoDaysAgo] = [2, -2].map((days) => new Date(Date.now() + days * 86_400_000).toISOString());

test.each<[Partial<OfferAnswer>, string[]]>([
  [{ offerType: 'bid_sent', expiresAt: inTwoDays }, ['$80.00 per project', 'Expires in 2 days']],
  [{ offerType: 'bid_sent', expired: true, expiresAt: twoDaysAgo }, ['Expired 2 days ago']],
  [{ offerType: 'lost' }, ['$80.00 per project', 'Lost Bid']],
  [{ offerType: 'expired' }, ['Expired']],
  [{ offerType: 'accepted', isStillConnectedToAccount: true, acceptedAt: '2024-03-05T12:00:00Z' }, ['Noah Fischer', 'Since March 2024']],
  [{ offerType: 'accepted', isStillConnectedToAccount: false }, ['Customer no longer available', '$80.00 per project']],
])('an offer with %j shows %j', (changes, texts) => {
  renderCard(changes);
  for (const text of texts) screen.getByText(text);
});

test('the remaining time is updated while the card is visible', () => {
  jest.useFakeTimers({ now: Date.parse('2026-05-06T10:00:00Z') });
  renderCard({ offerType: 'bid_sent', expiresAt: '2026-05-08T10:00:00Z' });
  screen.getByText('Expires in 2 days');
  // Moves the clock without firing timers; the minute advanced next triggers the update. It is
  // then 07:01, and the remaining 2 hours 59 minutes are rounded to 3 hours.
  jest.setSystemTime(Date.parse('2026-05-08T07:00:00Z'));
  act(() => jest.advanceTimersByTime(60_000));
  screen.getByText('Expires in 3 hours');
  jest.setSystemTime(Date.parse('2026-05-08T12:00:00Z'));
  act(() => jest.advanceTimersByTime(60_000));
  screen.getByText('Expired 2 hours ago');
  // Restores the real clock for the tests that follow.
  jest.useRealTimers();
});

test('an unknown offer type renders nothing', () => {
  // "constructor" exists on every plain object, so a lookup that accepts inherited keys would find
  // something to render.
  renderCard({ offerType: 'constructor' as 'pending' });
  expect(screen.toJSON()).toBeNull();
});
