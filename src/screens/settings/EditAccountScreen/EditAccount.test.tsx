import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { contractorRecord } from '../../../../sandbox/areas/contractor';
import { AdminSessionContext } from '../../../hooks/useAdminSession';
import { HardwareAuthContext, initialHardwareAuthState } from '../../../hooks/useHardwareAuthContext';
import { setProfile, updateEmailConfirmed } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { ContractorAnswer } from '../../../services/contractor';
import { registerSnackbar } from '../../../utils/snackbar';
import { Account } from '.';

jest.spyOn(console, 'error').mockImplementation();
const Stack = createStackNavigator();
const save = 'POST /api/3.0/cleaner/settings/account/update';
const record = 'GET /api/3.0/contractors/contractor-data';
const ana = contractorRecord(5, { firstName: 'Ana', lastName: 'Lopes', email: 'ana@example.com', phone: '+13055550142' });

function openAccount({ known = {}, changedElsewhere = {}, answer = {}, adminSession = false, enabled = false } = {}) {
  const stored = { ...ana, ...known } as ContractorAnswer;
  const asked = answerRequests({
    [save]: answer,
    [record]: {
      get data() {
        return { ...stored, ...changedElsewhere };
      },
    },
  });
  const store = createStore();
  store.dispatch(setProfile(stored));
  const merged = jest.fn();
  const openSnackbar = jest.fn();
  registerSnackbar(openSnackbar);
  const hardwareAuth = {
    hardwareAuthState: { ...initialHardwareAuthState, enabled },
    mergeHardwareAuthState: merged,
  } as unknown as React.ContextType<typeof HardwareAuthContext>;
  const admin = { authState: { adminSession, adminId: null }, setAdminSession: () => {}, setAdminId: () => {} };
  render(
    <Provider store={store}>
      <AdminSessionContext.Provider value={admin}>
        <HardwareAuthContext.Provider value={hardwareAuth}>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="EditAccountScreen" component={Account} />
            </Stack.Navigator>
          </NavigationContainer>
        </HardwareAuthContext.Provider>
      </AdminSessionContext.Provider>
    </Provider>,
  );
  const sent = () =>
    asked.flatMap(({ request, body }) => (request === save ? [Object.fromEntries(body as Iterable<[string, string]>)] : []));
  return { sent, store, merged, openSnackbar };
}

const field = (name: string) => screen.getByTestId(`edit-account-screen-${name}`);
const type = (name: string, text: string) => act(async () => fireEvent.changeText(field(`${name}-input`), text));
const update = () => act(async () => fireEvent.press(field('update-button')));

test.each([
  [
    'without biometric log-in',
    {},
    [{ email: 'ana@example.com', enabled: false, biometricAuthentication: false, password: 'new-password' }],
  ],
  [
    'with biometric log-in',
    { enabled: true },
    [
      {
        email: 'ana@example.com',
        enabled: true,
        biometricAuthentication: true,
        name: 'Ana Lopes',
        picture: ana.image_full_url,
        password: 'new-password',
      },
    ],
  ],
  ['except in an administrator’s session', { adminSession: true }, []],
])('the phone stores a new password %s', async (_, options, kept) => {
  const { merged } = openAccount(options);
  await type('old-password', 'old');
  await type('new-password', 'new-password');
  await update();
  expect(merged.mock.calls.flat()).toEqual(kept);
  expect(field('new-password-input')).toHaveProp('value', '');
});

test('only typed fields overwrite changes from another phone', async () => {
  const changedElsewhere = {};
  const { sent, store } = openAccount({ changedElsewhere });
  await type('phone', '3055550199');
  Object.assign(changedElsewhere, { usesMiles: 0, email: 'ana.lopes@example.com' });
  await act(async () => store.dispatch(updateEmailConfirmed('ana.lopes@example.com')));
  await update();
  expect(sent()).toMatchObject([{ email: 'ana.lopes@example.com', phone_number: '+13055550199', preferred_unit_of_length: '0' }]);
});

test('a new phone number is confirmed only if the server says so', async () => {
  const { store } = openAccount();
  await type('phone', '3055550199');
  answerRequests({ [record]: { data: { ...ana, phoneNumber: '+13055550199', phoneConfirmed: false } } });
  await update();
  expect(store.getState().contractor).toMatchObject({ phoneNumber: '+13055550199', phoneConfirmed: false });
});

test('a missing preference is required, and boolean values are accepted', async () => {
  const { sent } = openAccount({ known: { usesMilitaryTime: true, usesMiles: null } });
  expect(screen.getByText('24 hours')).toBeOnTheScreen();
  await update();
  expect(screen.getByText('This field is required.')).toBeOnTheScreen();
  expect(sent()).toEqual([]);
});

test.each([
  ['that is invalid', { phoneNumber: '+10000000000' }, '0000000000'],
  ['without a country code', { phoneNumber: '3055550142' }, ''],
])('a stored phone number %s must be entered again', async (_, known, shown) => {
  const { sent } = openAccount({ known });
  expect(field('phone-input')).toHaveProp('value', shown);
  await update();
  expect(screen.getByText('Please, add a valid phone number')).toBeOnTheScreen();
  await type('phone', '3055550142');
  await update();
  expect(sent()).toMatchObject([{ phone_number: '+13055550142' }]);
});

test.each([
  [{ status: 422, data: { errors: { email: ['Taken.', 'Try another.'] }, message: 'Invalid' } }, 'Taken.,Try another.'],
  [{ status: 422, data: { message: 'The current password is wrong.' } }, 'The current password is wrong.'],
  ['no connection', "We couldn't save your changes. Please try again."],
])('the error %j shows a message and keeps the typed text', async (answer, message) => {
  const { openSnackbar, merged } = openAccount({ answer: answer as object });
  await type('email', 'eva@example.com');
  await update();
  expect(openSnackbar).toHaveBeenCalledWith({ type: 'error', message });
  expect(field('email-input')).toHaveProp('value', 'eva@example.com');
  expect(merged).not.toHaveBeenCalled();
});
