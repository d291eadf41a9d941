import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, AppState } from 'react-native';
import { Provider } from 'react-redux';
import { SnackbarProvider } from '../../../../providers/SnackbarProvider';
import { createStore } from '../../../../reducers/store';
import { answerRequests } from '../../../../services/answerRequests';
import { http } from '../../../../services/http';
import { reportFailedRequests } from '../../../../services/requestErrors';
import { deviceEvents } from '../../../../utils/deviceEvents';
import { navigate } from '../../../../utils/navigation';
import { AccountSetup } from '.';

jest.mock('../../../../utils/navigation', () => ({ ...jest.requireActual('../../../../utils/navigation'), navigate: jest.fn() }));
const Stack = createStackNavigator();
const request = 'GET /api/3.0/contractors/account-setup-requirements';

const answerWith = (requirement: string, status: string) =>
  answerRequests({ [request]: { data: { data: { contractor: {}, detailedRequirements: [{ requirement, status }] } } } });

async function openSetup() {
  render(
    <Provider store={createStore()}>
      <SnackbarProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="MarketplaceScreen" component={AccountSetup} initialParams={{ openWelcomeCallModal: true }} />
          </Stack.Navigator>
        </NavigationContainer>
      </SnackbarProvider>
    </Provider>,
  );
  await act(async () => {});
}

test('a notification opens the welcome call only once, even if the steps are reloaded', async () => {
  const asked = answerWith('welcome_call', 'initial_state');
  await openSetup();
  expect(jest.mocked(navigate).mock.calls).toEqual([['WelcomeCallScreen']]);
  await act(async () => deviceEvents.emit('ReloadRequirements'));
  expect(asked).toHaveLength(2);
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('after a return to the app, the steps reload without a spinner or an error message', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  AppState.currentState = 'active';
  const follow = jest.spyOn(AppState, 'addEventListener');
  const leaveAndReturn = async () => {
    for (const state of ['background', 'active'] as const) await act(async () => follow.mock.lastCall?.[1](state));
  };
  reportFailedRequests();
  answerWith('background_check', 'pending');
  await openSetup();
  answerWith('background_check', 'completed');
  await leaveAndReturn();
  expect(screen.getByText('Completed')).toBeVisible();

  answerRequests({ [request]: 'no connection' });
  await leaveAndReturn();
  expect(screen.getByText('Completed')).toBeVisible();
  expect(screen.queryByText('Network Error')).toBeNull();

  http.defaults.adapter = () => new Promise(() => {});
  await leaveAndReturn();
  expect(screen.UNSAFE_queryByType(ActivityIndicator)).toBeNull();
});
