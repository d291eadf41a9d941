import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../../../reducers/store';
import { getCalendarEvents } from '../../../../services/projectCalendar';
import type { CalendarEvent } from '../../../../services/projects';
import { Schedule } from '.';
import { addDays, today } from './days';

jest.mock('../../../../services/projectCalendar', () => ({ getCalendarEvents: jest.fn() }));

const Stack = createStackNavigator();

test('the agenda moves to the new day when the app becomes active, even offline', async () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 4, 20) });
  AppState.currentState = 'active';
  const follow = jest.spyOn(AppState, 'addEventListener');
  const go = (state: AppStateStatus) => act(async () => follow.mock.calls.forEach(([, change]) => void change(state)));
  const job = { projectId: 5, propertyAlias: 'Loft by the sea', status: 'not_started', project_type: null } as CalendarEvent;
  jest.mocked(getCalendarEvents).mockResolvedValue({ [addDays(today(), 1)]: [job] });
  render(
    <Provider store={createStore()}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="CalendarScreen">{() => <Schedule navigateToProjectDetails={() => {}} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(() => jest.advanceTimersByTimeAsync(500));
  await go('background');
  jest.setSystemTime(new Date(2026, 4, 5, 7));
  jest.mocked(getCalendarEvents).mockResolvedValue(undefined);
  await go('active');
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.getByText('Loft by the sea')).toBeOnTheScreen();
  jest.useRealTimers();
});
