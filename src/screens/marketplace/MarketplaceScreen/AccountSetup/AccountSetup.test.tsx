import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SnackbarProvider } from '../../../../providers/SnackbarProvider';
import { createStore } from '../../../../reducers/store';
import { answerRequests } from '../../../../services/answerRequests';
import { deviceEvents } from '../../../../utils/deviceEvents';
import { navigate } from '../../../../utils/navigation';
import { AccountSetup } from '.';

jest.mock('../../../../utils/navigation', () => ({ ...jest.requireActual('../../../../utils/navigation'), navigate: jest.fn() }));
const Stack = createNativeStackNavigator();

test('a notification opens the welcome call only once, even if the steps are reloaded', async () => {
  const requirement = { requirement: 'welcome_call', status: 'initial_state' };
  const asked = answerRequests({
    'GET /api/3.0/contractors/account-setup-requirements': { data: { data: { contractor: {}, detailedRequirements: [requirement] } } },
  });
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
  expect(jest.mocked(navigate).mock.calls).toEqual([['WelcomeCallScreen']]);
  await act(async () => deviceEvents.emit('ReloadRequirements'));
  expect(asked).toHaveLength(2);
  expect(navigate).toHaveBeenCalledTimes(1);
});
