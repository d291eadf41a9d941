import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../reducers/store';
import { getDistanceText } from '../../utils/getDistanceText';
import { setCurrentLocale, t } from '../../utils/translation';
import { OfferCardBody, type OfferCardOffer } from '.';

const offer: OfferCardOffer = {
  id: 7,
  status: 'PENDING',
  address: '12 Ocean Drive',
  sentAt: new Date(Date.now() - 3 * 3_600_000).toISOString(),
  distance: 2.5,
  isDistanceInMiles: true,
  bedrooms: 3,
  beds: 5,
  bathrooms: 0,
  projectsPerMonth: '1',
  sizeFormatted: '900 sq ft',
};

const icons = /^[\ue000-\uffff]$/;

function textsOf(changes: OfferCardOffer) {
  render(
    <Provider store={createStore()}>
      <OfferCardBody offer={{ ...offer, ...changes }} />
    </Provider>,
  );
  return screen.queryAllByText(/./).flatMap(({ props }) => (icons.test(String(props.children)) ? [] : [String(props.children)]));
}

test.each<[string, OfferCardOffer, string[]]>([
  [
    'all details of an open offer',
    {},
    ['12 Ocean Drive', '3 hours ago', '3 miles away', '3', '5', '0', '1 project per month', '900 sq ft'],
  ],
  [
    'an accepted offer without its age',
    { status: 'ACCEPTED' },
    ['12 Ocean Drive', '3 miles away', '3', '5', '0', '1 project per month', '900 sq ft'],
  ],
  [
    'only the known details of an offer',
    { sentAt: null, distance: null, beds: 0, projectsPerMonth: null, sizeFormatted: '' },
    ['12 Ocean Drive', '3', '0', '0 projects per month'],
  ],
  ['nothing for a missing offer', { id: 0 }, []],
])('shows %s', (_, changes, texts) => expect(textsOf(changes)).toEqual(texts));

test.each([
  [0.99, true, '< 1 mile away'],
  [0, false, '< 1 km away'],
  [1.4, true, '1 mile away'],
  [1.5, false, '2 kms away'],
])('formats a distance of %s (in miles: %s)', (distance, isInMiles, text) => expect(getDistanceText(t, distance, isInMiles)).toBe(text));

test("shows the age of an offer in the app's language", () => {
  act(() => setCurrentLocale('xbr'));
  expect(textsOf({})).toContain('há 3 horas');
  act(() => setCurrentLocale('en'));
});
