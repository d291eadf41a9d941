import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { showAlert } from '../../../platform/alert';
import type { FoundAddress } from '../../../reducers/serviceAreaMKTApplication';
import { getPlaceDetailsFromId, searchForPlaces } from '../../../services/places';
import { AddressAutocompleteModal } from '.';
import { useAddressSearch } from './useAddressSearch';

jest.mock('../../../services/places');
jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn(async () => 'ok') }));
jest.spyOn(console, 'error').mockImplementation();
jest.useFakeTimers();
const search = jest.mocked(searchForPlaces);
const details = jest.mocked(getPlaceDetailsFromId);

const type = async (text: string, wait = 800) => {
  fireEvent.changeText(screen.getByPlaceholderText('Start typing your address'), text);
  await act(() => jest.advanceTimersByTimeAsync(wait));
};
const choose = () => act(async () => fireEvent.press(screen.getByText('12 Main Street')));

test('avoids needless requests while typing and when a place is chosen again', async () => {
  const close = jest.fn();
  const setDetails = jest.fn();
  search.mockResolvedValue([{ placeId: 'a', mainText: '12 Main Street', secondaryText: 'Boston, MA' }]);
  render(<AddressAutocompleteModal show close={close} setDetails={setDetails} />);

  await type('12');
  await type('12 m', 500);
  await type('12 main');
  expect(search.mock.calls).toEqual([['12 main']]);

  details.mockRejectedValueOnce(new Error('no answer'));
  await choose();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(close).not.toHaveBeenCalled();

  details.mockResolvedValue({ address: 'formatted', city: 'Boston', latitude: 42, longitude: -71 });
  await choose();
  await choose();
  const place = { address: '12 Main Street, Boston, MA', city: 'Boston', latitude: 42, longitude: -71 };
  expect(setDetails.mock.calls).toEqual([[place], [place]]);
  expect(details).toHaveBeenCalledTimes(2);
  expect(close).toHaveBeenCalledTimes(2);
});

test('ignores a late response after the search was cancelled', async () => {
  const setDetails = jest.fn();
  let answer = (_: FoundAddress) => {};
  details.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const { result } = renderHook(() => useAddressSearch(setDetails, () => {}));
  act(() => void result.current.getPlaceDetails({ placeId: 'a', mainText: '12 Main Street', secondaryText: 'Boston, MA' }));
  act(() => result.current.cancel());
  await act(async () => answer({ address: 'formatted', latitude: 42, longitude: -71 }));
  expect(setDetails).not.toHaveBeenCalled();
  expect(result.current.busy).toBeUndefined();
});

test('a failed search can be repeated', async () => {
  search.mockRejectedValueOnce(new Error('no answer')).mockResolvedValue([]);
  render(<AddressAutocompleteModal show close={() => {}} setDetails={() => {}} />);
  await type('12 main');
  await act(async () => fireEvent.press(screen.getByTestId('reload-button')));
  expect(screen.getByText('No results.')).toBeVisible();
});
