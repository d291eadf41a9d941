import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { showAlert } from '../../platform/alert';
import { links } from '../../platform/links';
import { SnackbarProvider } from '../../providers/SnackbarProvider';
import { updateRequiresTosAcceptance } from '../../reducers/contractor';
import { createStore } from '../../reducers/store';
import { answerRequests } from '../../services/answerRequests';
import { deviceEvents } from '../../utils/deviceEvents';
import { BackgroundCheck } from './BackgroundCheckScreen';
import { PayoutAccount } from './PayoutAccountScreen';
import { MandatoryPayoutAccountBanner } from './PayoutAccountScreen/MandatoryPayoutAccountBanner';
import { TermsAndConditions } from './TermsAndConditionsScreen';
import { UpdatedTermsAndConditionsModal } from './UpdatedTermsAndConditionsModalScreen';

jest.mock('../../platform/alert', () => ({ showAlert: jest.fn(async () => 'open') }));
jest.spyOn(console, 'error').mockImplementation();
jest.useFakeTimers();
const open = jest.spyOn(links, 'open').mockResolvedValue();
const reload = jest.fn();
deviceEvents.on('ReloadRequirements', reload);
beforeEach(() => jest.clearAllMocks());

const LINK = 'POST /api/1.0/magic-links/generate';
const Stack = createStackNavigator();

/** Renders the screen above another one, so that it can be closed. */
function renderScreen(Screen: ComponentType<never>, params?: object) {
  const store = createStore();
  const routes = [{ name: 'Before' }, { name: 'Screen', params }];
  render(
    <Provider store={store}>
      <SnackbarProvider>
        <NavigationContainer initialState={{ index: 1, routes }}>
          <Stack.Navigator screenOptions={{ animation: 'none' }}>
            <Stack.Screen name="Before">{() => <Text>What was before</Text>}</Stack.Screen>
            <Stack.Screen name="Screen" component={Screen as ComponentType} />
          </Stack.Navigator>
        </NavigationContainer>
      </SnackbarProvider>
    </Provider>,
  );
  return store;
}
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

test.each<[ComponentType<never>, object | undefined, string, string, number]>([
  [BackgroundCheck, undefined, 'Check Out', '/marketplace-application/premium-badges/buy/?badge=background-check', 1000],
  [PayoutAccount, undefined, 'Connect with Stripe', '/cleaner/account-setup/set-up-payment', 500],
  [PayoutAccount, { stripe_url: '/stripe/42' }, 'Connect with Stripe', '/stripe/42', 500],
])('%p %j opens the web page and then reloads the requirements', async (Screen, params, button, page, delay) => {
  const asked = answerRequests({ [LINK]: { data: { magic_link_url: '/magic/1' } } });
  renderScreen(Screen, params);
  await press(button);
  expect(asked[0]?.body).toEqual({ redirectTo: page });
  expect(open).toHaveBeenCalledTimes(1);

  await act(() => jest.advanceTimersByTimeAsync(delay - 1));
  expect(showAlert).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(reload).toHaveBeenCalledTimes(1);
  expect(screen.getByText('What was before')).toBeVisible();
});

test('a failed sign-in link leaves the button enabled', async () => {
  answerRequests({ [LINK]: { status: 500 } });
  renderScreen(BackgroundCheck);
  await press('Check Out');
  expect(screen.getByRole('button', { name: 'Check Out' })).toBeEnabled();
});

test('all three initials are required and accept only letters', async () => {
  const asked = answerRequests({});
  renderScreen(TermsAndConditions);
  const field = (which: string) => screen.getByTestId(`marketplace-agreement-terms-initials-${which}`);
  fireEvent.changeText(field('first'), 'Ö. Ü. 2');
  expect(field('first')).toHaveDisplayValue('ÖÜ');
  fireEvent.changeText(field('second'), 'LR');

  await press('marketplace-agreement-terms-button');
  expect(screen.getAllByText('Please add your initials to agree with our Terms & Conditions.')).toHaveLength(1);
  expect(asked).toHaveLength(0);

  fireEvent.changeText(field('third'), 'LR');
  await press('marketplace-agreement-terms-button');
  expect(asked[0]?.request).toBe('POST /api/3.0/contractors/agree-to-application-terms');
  expect(reload).toHaveBeenCalledTimes(1);
});

test('agreeing to the new terms closes the screen even if the request fails', async () => {
  answerRequests({ 'PUT /api/3.0/marketplace/contractors/terms-of-service': { status: 500 } });
  const store = renderScreen(UpdatedTermsAndConditionsModal);
  store.dispatch(updateRequiresTosAcceptance(true));
  await press('I Agree');
  expect(store.getState().contractor.requiresTosAcceptance).toBe(false);
  expect(screen.getByText('What was before')).toBeVisible();
});

test.each([
  [false, 'Contact Stripe', 'https://support.stripe.com/contact'],
  [true, 'Contact Customer Support', undefined],
])('a disabled payout account (address not supported: %s) offers the right contact', async (addressNotSupported, button, address) => {
  renderScreen(() => <MandatoryPayoutAccountBanner isVisible addressNotSupported={addressNotSupported} />);
  await press(button);
  expect(open.mock.calls).toEqual(address ? [[address]] : []);
});
