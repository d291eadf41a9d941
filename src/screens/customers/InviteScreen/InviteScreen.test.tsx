import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { Provider } from 'react-redux';
import { contractorRecord } from '../../../../sandbox/areas/contractor';
import { UIWrapper } from '../../../components/UIWrapper';
import { GenericModalProvider } from '../../../providers/GenericModalProvider';
import { setProfile } from '../../../reducers/contractor';
import { updateProjectTypes } from '../../../reducers/projectTypes';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { ContractorAnswer } from '../../../services/contractor';
import { http } from '../../../services/http';
import { registerSnackbar } from '../../../utils/snackbar';
import { InviteScreen } from '.';

const Stack = createStackNavigator();
const container = createNavigationContainerRef<{ InviteScreen: undefined; JobScreen: undefined }>();
const person = { firstName: 'Ana', lastName: 'Lopes', email: 'ana@example.com' };
const types = [
  { id: 1, key: 'cleaning', translated_key: 'Cleaning' },
  { id: 7, key: 'welcoming', translated_key: 'Check-in' },
];

async function openScreen(
  answer = {},
  { phone = '+13055550142', ...cleaner }: Partial<ContractorAnswer> & { phone?: string } = {},
  known = types,
) {
  const asked = answerRequests({
    'POST /api/3.0/invites/sms/new/customer': answer,
    'POST /api/3.0/invites/whatsapp/new/customer': answer,
    'POST /api/3.0/invites/email/new/customer': answer,
  });
  const store = createStore();
  store.dispatch(setProfile({ ...(contractorRecord(5, { ...person, phone }) as ContractorAnswer), ...cleaner }));
  store.dispatch(updateProjectTypes(known));
  render(
    <Provider store={store}>
      <GenericModalProvider>
        <UIWrapper>
          <NavigationContainer ref={container}>
            <Stack.Navigator>
              <Stack.Screen name="InviteScreen" component={InviteScreen} />
              <Stack.Screen name="JobScreen">{() => null}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </UIWrapper>
      </GenericModalProvider>
    </Provider>,
  );
  return asked;
}

const press = (control: Parameters<typeof fireEvent.press>[0]) => act(async () => fireEvent.press(control));
const type = (field: string, text: string) => act(async () => fireEvent.changeText(screen.getByTestId(`invite-form-${field}-input`), text));
/** Leaves out the request that reloads the list after each invitation. */
const invitationsOf = (asked: ReturnType<typeof answerRequests>) => asked.filter(({ request }) => request.startsWith('POST'));
const send = () => press(screen.getByTestId('invite-form-send-invitation-button'));

test.each([
  ['+13055550142', 'sms', '+13055550199'],
  ['+447400123456', 'whatsapp', '+443055550199'],
  ['', 'whatsapp', '+13055550199'],
])('a cleaner with number "%s" starts with %s and their country code', async (phone, channel, phone_number) => {
  const asked = await openScreen({}, { phone });
  await type('name', 'Ruth ');
  await type('phone', '305 555-0199');
  await send();
  expect(asked[0]).toMatchObject({
    request: `POST /api/3.0/invites/${channel}/new/customer`,
    body: { name: 'Ruth', phone_number, email: '' },
  });
  expect(screen.getByText('You successfully invited Ruth to Zelmo!')).toBeOnTheScreen();
});

test('the form checks only the selected channel and sends the selected roles', async () => {
  const asked = await openScreen();
  await type('name', 'Ruth');
  await send();
  expect(screen.getByText("Client's Phone Number is required")).toBeOnTheScreen();
  await type('phone', '555 0199');
  await send();
  expect(screen.getByText('Please, add a valid phone number')).toBeOnTheScreen();
  await press(screen.getByLabelText('invite-form-email-tab'));
  await type('email', 'ruth@');
  await send();
  expect(screen.getByText('Please, enter a valid email')).toBeOnTheScreen();
  await type('email', 'ruth@example.com');

  await press(screen.getByTestId('invite-form-role-input'));
  const tick = (role: string) => press(screen.getAllByText(role).at(-1) as ReturnType<typeof screen.getByText>);
  await tick('Cleaning');
  expect(screen.getByText('Please select a role')).toBeOnTheScreen();
  for (const role of ['Check-in', 'Cleaning']) await tick(role);
  await press(screen.getByText('Save'));
  await send();
  expect(invitationsOf(asked).map(({ body }) => body)).toMatchObject([
    { email: 'ruth@example.com', phone_number: '', project_types: [7, 1] },
  ]);
});

test.each([
  [{ errors: { sms: ['Too long', 'No'] }, message: 'Refused' }, 'Too long', false],
  [{ message: 'Refused', errorCode: 'recent_offer' }, 'Refused', true],
  [{}, 'An unexpected error occurred', false],
])('a refusal with %j shows "%s" and keeps the entries', async (data, text, hasSupport) => {
  await openScreen({ status: 422, data });
  await type('name', 'Ruth');
  await type('phone', '3055550199');
  await send();
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText('Contact Customer Support') !== null).toBe(hasSupport);
  expect(screen.getByTestId('invite-form-name-input')).toHaveProp('value', 'Ruth');
});

test.each([
  ['error', 'An unexpected error occurred', '3055550101'],
  ['success', 'You successfully invited Ruth to Zelmo!', '3055550102'],
])('the %s is shown in a snackbar if another screen is open', async (outcome, message, phone) => {
  const showSnackbar = jest.fn();
  registerSnackbar(showSnackbar);
  await openScreen();
  let answer = () => {};
  http.defaults.adapter = (config) =>
    new Promise((resolve, reject) => {
      const response = { data: {}, status: 200, statusText: '', headers: {}, config };
      answer = () => (outcome === 'success' ? resolve(response) : reject(new AxiosError('Network Error', AxiosError.ERR_NETWORK, config)));
    });
  await type('name', 'Ruth');
  await type('phone', phone);
  await act(async () => void fireEvent.press(screen.getByTestId('invite-form-send-invitation-button')));
  await act(async () => container.navigate('JobScreen'));
  answerRequests({ 'GET /api/3.0/contractors/invites': 'no connection' });
  await act(async () => answer());
  expect(showSnackbar).toHaveBeenCalledWith({ type: outcome, message });
  expect(screen.queryByText('OK')).toBeNull();
});

test('roles that failed to load can be reloaded', async () => {
  await openScreen({}, {}, []);
  const address = 'GET /api/3.0/project-types';
  answerRequests({ [address]: 'no connection' });
  await press(screen.getByTestId('invite-form-role-input'));
  answerRequests({ [address]: { data: { data: { items: types } } } });
  await press(screen.getByTestId('reload-button'));
  expect(screen.getByText('Check-in')).toBeOnTheScreen();
});

test('nothing is sent before e-mail and phone are confirmed', async () => {
  const asked = await openScreen({}, { emailConfirmed: false, phoneConfirmed: false });
  await type('name', 'Ruth');
  await type('phone', '3055550199');
  await send();
  expect(screen.getByText('Ready to invite your customers?')).toBeOnTheScreen();
  expect(asked).toEqual([]);
});

test('the confirmation e-mail is requested only once', async () => {
  await openScreen({}, { emailConfirmed: false });
  const asked = answerRequests({ 'POST /api/3.0/email-confirmation/send-email': {} });
  await press(screen.getByText('Confirm my email'));
  expect(asked).toHaveLength(1);
  expect(screen.getByText(/^We just sent you an email/)).toBeOnTheScreen();
});

test('a message that is too long for SMS is rejected only in that channel', async () => {
  const asked = await openScreen();
  const tab = (channel: string) => press(screen.getByLabelText(`invite-form-${channel}-tab`));
  const border = () => JSON.stringify(screen.getByTestId('invite-form-message-input').props.style);
  await tab('email');
  await type('name', 'Ruth');
  await type('message', 'a'.repeat(200));
  const validBorder = border();
  await tab('sms');
  await type('phone', '3055550199');
  await send();
  expect(border()).not.toBe(validBorder);
  expect(screen.queryByText(/expected/)).toBeNull();
  expect(asked).toEqual([]);
  await tab('whatsapp');
  await send();
  expect(invitationsOf(asked)).toHaveLength(1);
});
