import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../../reducers/store';
import { registerSnackbar } from '../../../utils/snackbar';
import { wait } from '../../../utils/timing';
import { AssignmentEditReason, assignmentEditReasonTestIds as ids } from '.';

const Tab = createBottomTabNavigator();
const Stack = createStackNavigator();
const Completion = () => <Text>completion</Text>;
const openSnackbar = jest.fn();
registerSnackbar(openSnackbar);

const Projects = () => (
  <Stack.Navigator screenOptions={{ animation: 'none' }}>
    <Stack.Screen name="Completion" component={Completion} />
    <Stack.Screen name="Reason" component={AssignmentEditReason} />
  </Stack.Navigator>
);

test("a reason is saved unless it is empty, and a press on the tab doesn't close the screen", async () => {
  const store = createStore();
  render(
    <Provider store={store}>
      <NavigationContainer
        initialState={{ routes: [{ name: 'Projects', state: { routes: [{ name: 'Completion' }, { name: 'Reason' }] } }] }}
      >
        <Tab.Navigator screenOptions={{ headerShown: false, tabBarButtonTestID: 'tab' }}>
          <Tab.Screen name="Projects" component={Projects} />
        </Tab.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.press(screen.getByTestId('tab'));
  // The tab bar handles the press one frame later.
  await act(() => wait(50));
  fireEvent.press(screen.getByTestId(ids.SAVE_BUTTON));
  expect(screen.getByText('The field above is required')).toBeTruthy();
  expect(openSnackbar).not.toHaveBeenCalled();

  fireEvent.changeText(screen.getByTestId(ids.REASON_INPUT), 'The guests left late.');
  await act(async () => fireEvent.press(screen.getByTestId(ids.SAVE_BUTTON)));
  expect(store.getState().project.changeReason).toBe('The guests left late.');
  expect(screen.getByText('completion')).toBeTruthy();
});
