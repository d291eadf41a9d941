import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { deviceEvents } from '../../../utils/deviceEvents';
import { MarketplaceApplicationList } from '.';

jest.mock('../../../platform/push', () => ({ push: {} }));
const Stack = createStackNavigator();

test('a step that was still being saved when the cleaner went back shows as done', async () => {
  const application = { id: 31, personal_information_step: 1 };
  answerRequests({ 'GET /api/3.0/contractor/marketplace-application': { data: application } });
  render(
    <Provider store={createStore()}>
      <SnackbarProvider>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ animation: 'none' }}>
            <Stack.Screen name="List" component={MarketplaceApplicationList as ComponentType} />
          </Stack.Navigator>
        </NavigationContainer>
      </SnackbarProvider>
    </Provider>,
  );
  await act(async () => {});
  expect(screen.queryByText('Completed')).toBeNull();

  application.personal_information_step = 2;
  await act(async () => deviceEvents.emit('ApplicationStepSaved'));
  expect(screen.getByText('Completed')).toBeVisible();
});
