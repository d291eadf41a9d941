import { fireEvent, render, screen } from '@testing-library/react-native';
import { deviceEvents } from '../../../utils/deviceEvents';
import { FirstMarketplaceProjectReminder } from '.';

jest.mock('../../../services/analytics', () => ({ track: jest.fn() }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
const mockGoBack = jest.fn();
let mockReminders: object[];
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ goBack: mockGoBack }),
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
