import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { setProfile, updateEmailConfirmed } from '../../reducers/contractor';
import { createStore } from '../../reducers/store';
import { sendEmailConfirmation } from '../../services/contactConfirmation';
import { EmailAndPhoneConfirmationPrompt } from '.';

jest.mock('../../hooks/useT', () => ({ useT: () => (key: string) => key }));
jest.mock('../../services/contactConfirmation', () => ({ sendEmailConfirmation: jest.fn(async () => {}) }));
const Stack = createStackNavigator();

type Props = ComponentProps<typeof EmailAndPhoneConfirmationPrompt>;

function renderPrompt(contractor: object, { route = 'HomeScreen', ...props }: Props & { route?: string } = {}) {
  const store = createStore();
  const profileInfo = { email: 'ana@example.com', phoneNumber: '', emailConfirmed: false, phoneConfirmed: false, ...contractor };
  store.dispatch({ type: setProfile.type, payload: { profileInfo } });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name={route}>{() => <EmailAndPhoneConfirmationPrompt {...props} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return store;
}

const buttons = () => screen.queryAllByTestId(/-action\d$/).map((button) => button.props.testID);

test.each([
  [false, false, ['home-screen-confirm-email-and-phone-prompt-action1', 'home-screen-confirm-email-and-phone-prompt-action2']],
  [false, true, ['home-screen-confirm-email-prompt-action1']],
  [true, false, ['home-screen-confirm-email-and-phone-prompt-action1']],
  [true, true, []],
])('offers only missing confirmations (e-mail confirmed: %s, phone: %s)', (emailConfirmed, phoneConfirmed, expected) => {
  renderPrompt({ emailConfirmed, phoneConfirmed });
  expect(buttons()).toEqual(expected);
});

const inMarketplace = { is_marketplace_cleaner: true };
test.each([
  ['HomeScreen', {}, 'pleaseVerifyInvite'],
  ['HomeScreen', inMarketplace, 'pleaseVerifyInviteOrJoin'],
  ['HomeScreen', { ...inMarketplace, isBannedFromMarketplace: true }, 'pleaseVerifyInvite'],
  ['MyCustomersScreen', inMarketplace, 'pleaseVerifyInvite'],
  ['MarketplaceScreen', inMarketplace, 'pleaseVerifyApplication'],
  ['MarketplaceScreen', { ...inMarketplace, finishedAccountSetup: true }, 'pleaseVerifyInviteOrJoin'],
])('on the %s with %j, shows the text "%s"', (route, contractor, key) => {
  renderPrompt(contractor, { route });
  expect(screen.getByText(`emailAndPhoneConfirmationFlow.${key}`)).toBeVisible();
});

test('shows the new e-mail address after it was changed elsewhere', async () => {
  const store = renderPrompt({ phoneConfirmed: true });
  await act(async () => store.dispatch(updateEmailConfirmed('ana.new@example.com', false)));
  expect(screen.getByLabelText('emailAndPhoneConfirmationFlow.notYourEmail')).toHaveProp('value', 'ana.new@example.com');
});

test('calls modalHandler only after an e-mail was sent to a valid address', async () => {
  const modalHandler = jest.fn();
  renderPrompt({ phoneConfirmed: true }, { modalHandler });
  const field = screen.getByLabelText('emailAndPhoneConfirmationFlow.notYourEmail');
  const send = () => act(async () => fireEvent.press(screen.getByTestId('home-screen-confirm-email-prompt-action1')));

  fireEvent.changeText(field, 'ana@');
  await send();
  expect(screen.getByText('emailAndPhoneConfirmationFlow.pleaseValidEmail')).toBeVisible();
  expect(sendEmailConfirmation).not.toHaveBeenCalled();

  await act(async () => fireEvent.changeText(field, 'ana.lopes@example.com'));
  await send();
  expect(sendEmailConfirmation).toHaveBeenCalledWith('ana.lopes@example.com');
  expect(modalHandler.mock.calls).toEqual([['email']]);
});
