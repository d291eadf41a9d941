import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SnackbarProvider } from '../../../../providers/SnackbarProvider';
import { setAddressFallback } from '../../../../reducers/serviceAreaMKTApplication';
import { createStore } from '../../../../reducers/store';
import { answerRequests } from '../../../../services/answerRequests';
import { ServiceArea } from '.';

jest.mock('@react-navigation/elements', () => ({ useHeaderHeight: () => 0 }));
jest.mock('../../../../hooks/useUnsavedChangesGuard', () => ({ useUnsavedChangesGuard: () => {} }));
jest.spyOn(console, 'error').mockImplementation();
jest.useFakeTimers();

const SAVE = 'POST /api/3.0/marketplace-application/personal-information/step2';
const lookup = (city: string) => `GET /api/3.0/get-coordinates/MA/${city}/USA`;
const place = (latitude: number) => ({ data: { data: { latitude, longitude: -71 } } });

async function typeAddress(answers: Parameters<typeof answerRequests>[0]) {
  const asked = answerRequests(answers);
  const store = createStore();
  const next = jest.fn();
  // Address left over from an earlier search.
  store.dispatch(
    setAddressFallback({ address: '12 Main St', city: 'Miami', state: 'MA', country: 'USA', zip_code: '', latitude: 25, longitude: -80 }),
  );
  render(
    <Provider store={store}>
      <SnackbarProvider>
        <NavigationContainer>
          <ServiceArea parentNextStep={next} />
        </NavigationContainer>
      </SnackbarProvider>
    </Provider>,
  );
  fireEvent.press(screen.getByText("I can't find my address"));
  const type = (city: string) => fireEvent.changeText(screen.getByTestId('address-autocomplete-manual-input-city'), city);
  const press = () => act(async () => fireEvent.press(screen.getByText('Next')));
  const saved = () => asked.filter(({ request }) => request === SAVE).map(({ body }) => body);
  return { asked, next, type, press, saved };
}

test('Next waits for the coordinates, then saves once', async () => {
  const { next, type, press, saved } = await typeAddress({ [lookup('Boston')]: place(42) });
  type('Boston');
  await press();
  expect(saved()).toEqual([expect.objectContaining({ city: 'Boston', latitude: 42, longitude: -71, zip_code: null })]);
  expect(next).toHaveBeenCalledTimes(1);
});

test('text typed during the coordinates lookup is not sent', async () => {
  const { type, saved } = await typeAddress({ [lookup('Boston')]: place(42) });
  type('Boston');
  await act(async () => {
    fireEvent.press(screen.getByText('Next'));
    type('Sal');
  });
  expect(saved()).toEqual([expect.objectContaining({ city: 'Boston', latitude: 42 })]);
});

test('an unknown town is sent without the coordinates of an earlier search', async () => {
  const { type, press, saved } = await typeAddress({ [lookup('Bostn')]: { status: 422 } });
  type('Bostn');
  await act(() => jest.advanceTimersByTimeAsync(800));
  await press();
  expect(saved()).toEqual([expect.not.objectContaining({ latitude: expect.anything() })]);
});

test('after a lost connection, the next press repeats the coordinates lookup', async () => {
  const answers: Record<string, 'no connection' | ReturnType<typeof place>> = { [lookup('Boston')]: 'no connection' };
  const { asked, type, press, saved } = await typeAddress(answers);
  type('Boston');
  await act(() => jest.advanceTimersByTimeAsync(800));
  expect(asked).toHaveLength(1);
  answers[lookup('Boston')] = place(42);
  await press();
  expect(saved()).toEqual([expect.objectContaining({ latitude: 42 })]);
});

test('after a failed save, the entries stay and are only sent at the next press', async () => {
  const { next, type, press, saved } = await typeAddress({
    [lookup('Boston')]: place(42),
    [lookup('Salem')]: place(43),
    [SAVE]: { status: 500 },
  });
  type('Boston');
  await press();
  expect(next).not.toHaveBeenCalled();
  type('Salem');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(saved()).toHaveLength(1);
  await press();
  expect(saved()[1]).toMatchObject({ city: 'Salem', latitude: 43, address: '12 Main St' });
});

test.each([
  ['40', '40', 40],
  ['2', '5', 5],
  ['60', '50', 50],
  ['', '5', 5],
])('the distance "%s" becomes "%s" when the field loses focus, and is sent as %i', async (typed, left, sent) => {
  const { type, press, saved } = await typeAddress({ [lookup('Boston')]: place(42) });
  type('Boston');
  await act(() => jest.advanceTimersByTimeAsync(800));
  const field = screen.getByTestId('numeric-stepper-input-service-area-distance');
  for (const text of [typed.slice(0, 1), typed]) {
    fireEvent.changeText(field, text);
    expect(field).toHaveDisplayValue(text);
  }
  await press();
  expect(saved()).toEqual([expect.objectContaining({ willing_to_travel: sent, distance_measure: 'mi' })]);
  fireEvent(field, 'blur');
  expect(field).toHaveDisplayValue(left);
});

test("a town that the server can't locate shows an error message", async () => {
  const { type } = await typeAddress({ [lookup('Boston')]: { status: 202 } });
  type('Boston');
  await act(() => jest.advanceTimersByTimeAsync(800));
  screen.getByText(/^Something went wrong/);
});
