import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { deviceEvents } from '../../../utils/deviceEvents';
import { navigationRef } from '../../../utils/navigation';
import { MarketplaceApplicationList } from '.';

jest.mock('../../../platform/push', () => ({ push: {} }));
const Stack = createStackNavigator();

const load = 'GET /api/3.0/contractor/marketplace-application';

async function openList(application: object, answers: Parameters<typeof answerRequests>[0] = {}) {
  answerRequests({ [load]: { data: application }, ...answers });
  render(
    <Provider store={createStore()}>
      <SnackbarProvider>
        <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Marketplace' }, { name: 'List' }] }}>
          <Stack.Navigator screenOptions={{ animation: 'none' }}>
            <Stack.Screen name="Marketplace">{() => <Text>The offers</Text>}</Stack.Screen>
            <Stack.Screen name="List" component={MarketplaceApplicationList as ComponentType} />
            <Stack.Screen name="InviteCustomerScreen">{() => <Text>Refused</Text>}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </SnackbarProvider>
    </Provider>,
  );
  await act(async () => {});
}

test('going back from a refused application skips the list of its steps', async () => {
  await openList({ id: 31, personal_information_step: 5, application_denied: true });
  expect(screen.getByText('Refused')).toBeVisible();
  await act(async () => navigationRef.goBack());
  expect(screen.getByText('The offers')).toBeVisible();
});

test('a step that is saved after the list opens is shown as completed', async () => {
  const application = { id: 31, personal_information_step: 1 };
  await openList(application);
  expect(screen.queryByText('Completed')).toBeNull();

  application.personal_information_step = 2;
  await act(async () => deviceEvents.emit('ApplicationStepSaved'));
  expect(screen.getByText('Completed')).toBeVisible();
});

test('an approved application can be reloaded until the next screen opens', async () => {
  await openList({ id: 31, references_approved_by_admin: 1 }, { 'GET /api/3.0/contractors/contractor-data': 'no connection' });
  answerRequests({ [load]: 'no connection' });
  fireEvent.press(screen.getByTestId('reload-button'));
  expect(await screen.findByTestId('reload-button')).toBeVisible();
});

test('the sheet for the phone code stays open during a reload', async () => {
  await openList({ id: 31, personal_information_step: 1 });
  fireEvent.press(screen.getByText('Confirm my phone number'));
  const sheet = await screen.findByText('Phone Number Confirmation');
  await act(async () => deviceEvents.emit('ApplicationStepSaved'));
  expect(sheet).toBeOnTheScreen();
});
