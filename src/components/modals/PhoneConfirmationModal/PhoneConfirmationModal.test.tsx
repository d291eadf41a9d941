import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { Provider } from 'react-redux';
import { updatePhoneNumber } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { confirmPhoneNumber, sendPhoneConfirmation } from '../../../services/contactConfirmation';
import { http } from '../../../services/http';
import { acceptTermsOfService } from '../../../services/legal';
import { keptDrafts } from '../../../utils/keptDrafts';
import { registerSnackbar } from '../../../utils/snackbar';
import { componentTestIds } from '../../../utils/testIds';
import { PhoneConfirmationModal } from '.';

jest.mock('../../../services/contactConfirmation', () => ({ confirmPhoneNumber: jest.fn(), sendPhoneConfirmation: jest.fn() }));
jest.mock('../../../services/legal', () => ({ acceptTermsOfService: jest.fn() }));
const send = jest.mocked(sendPhoneConfirmation);
beforeEach(() => jest.clearAllMocks());
const Stack = createStackNavigator();

const failure = (status?: number, message?: string) =>
  new AxiosError('failed', undefined, undefined, undefined, status ? ({ status, data: { message } } as AxiosResponse) : undefined);

function openSheet(storedNumber: string, store = createStore()) {
  store.dispatch(updatePhoneNumber(storedNumber));
  const [close, openSnackbar] = [jest.fn(), jest.fn()];
  registerSnackbar(openSnackbar);
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="HomeScreen">{() => <PhoneConfirmationModal isVisible close={close} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return { store, close, openSnackbar };
}

const confirm = () => act(async () => fireEvent.press(screen.getByTestId('confirm-phone-button-confirm')));

test('a foreign number is shown without country code but sent with it', async () => {
  openSheet('+5511961234567');
  expect(screen.getByTestId('confirm-phone-input').props.value).toBe('11961234567');
  await confirm();
  expect(send).toHaveBeenCalledWith('+5511961234567');
  expect(acceptTermsOfService).toHaveBeenCalledWith(false);
  expect(screen.getByText(/code to \+5511961234567/)).toBeVisible();
});

test.each(['', '179111234567'])('the invalid number "%s" isn\'t sent', async (typed) => {
  openSheet('');
  fireEvent.changeText(screen.getByTestId('confirm-phone-input'), typed);
  await confirm();
  expect(screen.getByText('Please insert a valid phone number.')).toBeVisible();
  expect(send).not.toHaveBeenCalled();
});

test.each([
  ['a network error', failure(), /Something went wrong/, 0],
  ['a server error', failure(503), /Something went wrong/, 0],
  ['too many codes', failure(429, 'Tomorrow again'), 'Tomorrow again', 1],
  ['too many codes without a message', failure(429), undefined, 0],
])("after %s, the number is kept and the terms aren't accepted", async (_, error, message, closings) => {
  send.mockRejectedValueOnce(error);
  const { close, openSnackbar } = openSheet('+13055550142');
  await confirm();
  expect(openSnackbar.mock.calls).toEqual(message ? [[{ type: 'error', message: expect.stringMatching(message) }]] : []);
  expect(close).toHaveBeenCalledTimes(closings);
  expect(screen.getByTestId('confirm-phone-input').props.value).toBe('3055550142');
  expect(acceptTermsOfService).not.toHaveBeenCalled();
});

test.each([
  ['the sheet still asks for the code', 50, true],
  ['the sheet asks for the number again', 70, false],
])('after a restart, %s %d minutes after it was sent', async (_, minutes, asksForCode) => {
  await keptDrafts.keep('', 'phone_code', { to: '+13055550142', at: Date.now() - minutes * 60_000 });
  openSheet('');
  await act(async () => {});
  expect(screen.queryByTestId(componentTestIds.CODE_INPUT) !== null).toBe(asksForCode);
});

test('another sheet asks for the same code until it is an hour old', async () => {
  const { store } = openSheet('+13055550142');
  await confirm();
  screen.unmount();
  openSheet('+13055550142', store);
  expect(screen.getByTestId(componentTestIds.CODE_INPUT)).toBeVisible();

  screen.unmount();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  openSheet('+13055550142', store);
  expect(screen.getByTestId('confirm-phone-input')).toBeVisible();
  clock.mockRestore();
});

test('the error for a number in use is shown until the next digit', async () => {
  send.mockRejectedValueOnce(failure(400));
  openSheet('+13055550142');
  await confirm();
  expect(screen.getByText(/already in use/)).toBeVisible();
  await act(async () => fireEvent.changeText(screen.getByTestId('confirm-phone-input'), '3055550143'));
  expect(screen.queryByText(/already in use/)).toBeNull();
});

test.each([
  ['+13055550142', /was successfully confirmed/],
  ['+13055550199', /^Something went wrong/],
])("after a lost response, the result depends on the server's number: %s", async (phoneNumber, message) => {
  jest.mocked(confirmPhoneNumber).mockRejectedValueOnce(failure());
  jest.spyOn(http, 'get').mockResolvedValueOnce({ data: { phoneConfirmed: true, phoneNumber } });
  openSheet('+13055550142');
  await confirm();
  await act(async () => fireEvent.changeText(screen.getByTestId(componentTestIds.CODE_INPUT), '123456'));
  expect(screen.getByText(message)).toBeVisible();
});
