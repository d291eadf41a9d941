import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { deviceEvents } from '../../../utils/deviceEvents';
import { FirstMarketplaceProjectReminder } from '.';

jest.mock('../../../platform/network', () => ({ onNetworkChange: () => () => {} }));
jest.mock('../../../services/analytics', () => ({ track: jest.fn() }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
const mockGoBack = jest.fn();
const mockNavigation = { goBack: mockGoBack, isFocused: () => true, addListener: () => () => {} };
let mockReminders: object[];
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => mockNavigation,
  useRoute: () => ({ params: { reminders: mockReminders } }),
}));

const reminder = (userId: number, firstName: string) => ({
  customer: { userId, firstName, lastName: 'Brooks' },
  project: {
    id: 5001,
    assignmentId: 25001,
    isToday: true,
    startTime: '9:00 AM',
    formattedStartDate: 'Mar 5',
    property: { alias: 'Loft', color: null },
    projectType: { key: 'cleaning' },
  },
});
beforeEach(() => jest.clearAllMocks());

const [ethan, alsoEthan, yuki] = [reminder(1, 'Ethan'), reminder(1, 'Ethan'), reminder(2, 'Yuki')];

test('continues with the next customer when it is put off', () => {
  mockReminders = [ethan, alsoEthan, yuki];
  const emit = jest.spyOn(deviceEvents, 'emit');
  render(<FirstMarketplaceProjectReminder />);
  screen.getByText('Your first project with Ethan starts today at 9:00 AM');
  fireEvent.press(screen.getByText('I’ll do it later'));
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect(emit.mock.calls).toEqual([['FirstProjectPutOff', [yuki]]]);

  mockReminders = [yuki];
  screen.rerender(<FirstMarketplaceProjectReminder />);
  fireEvent.press(screen.getByText('I’ll do it later'));
  expect(emit).toHaveBeenCalledTimes(1);
});

test('closes on the next day, and lets the home screen load the reminders again', () => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  const follow = jest.spyOn(AppState, 'addEventListener');
  const emit = jest.spyOn(deviceEvents, 'emit');
  mockReminders = [ethan];
  render(<FirstMarketplaceProjectReminder />);
  const leaveAndReturn = () => {
    for (const state of ['background', 'active'] as const) act(() => follow.mock.calls.forEach(([, change]) => void change(state)));
  };
  leaveAndReturn();
  expect(mockGoBack).not.toHaveBeenCalled();
  jest.setSystemTime(Date.now() + 24 * 3_600_000);
  leaveAndReturn();
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect(emit.mock.calls).toEqual([['ConnectionCheckCompleted']]);
});
