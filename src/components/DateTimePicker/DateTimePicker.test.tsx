import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { setCurrentLocale } from '../../utils/translation';
import { type DateTimePickerProps, Picker } from '.';

const setterMethod = jest.fn();
const ownZone = Intl.DateTimeFormat().resolvedOptions().timeZone;

function Field({ datetime, ...props }: Partial<DateTimePickerProps> & { datetime: Date }) {
  const [date, setDate] = useState(datetime);
  return (
    <Picker
      text="Day"
      timezone="America/New_York"
      {...props}
      datetime={date}
      setterMethod={(chosen) => {
        setterMethod(chosen);
        setDate(chosen);
      }}
    />
  );
}

beforeEach(() => {
  setterMethod.mockClear();
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  setCurrentLocale('en');
});

/** Waits until the next view is shown, and then until it accepts taps. */
const settle = () => {
  for (const time of [500, 1000]) act(() => jest.advanceTimersByTime(time));
};
const press = (text: string) => {
  fireEvent.press(screen.getByText(text));
  settle();
};

test('asks for the date and then for the time, both in the given time zone', () => {
  render(<Field datetime={new Date('2025-03-08T04:30:00Z')} />);
  expect(screen.getByText('Mar 07 2025')).toBeOnTheScreen();
  expect(screen.getByText('11:30 PM')).toBeOnTheScreen();
  press('Day');
  press('9');
  expect(setterMethod).toHaveBeenLastCalledWith(new Date('2025-03-10T03:30:00Z'));
  fireEvent(screen.getByRole('adjustable', { value: { text: '11' } }), 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  press('OK');
  expect(setterMethod).toHaveBeenLastCalledWith(new Date('2025-03-10T02:30:00Z'));
  expect(setterMethod).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('OK')).toBeNull();
});

test("asks only for the date, in the device's time zone, if dateOnly is set", () => {
  render(<Field dateOnly mode="date" timezone="America/Chicago" maximumDate={new Date(2007, 5, 15)} datetime={new Date(2007, 5, 1)} />);
  expect(screen.queryByText(/[AP]M/)).toBeNull();
  press('Day');
  press('June 2007');
  press('2007');
  press('2005');
  press('Feb');
  press('28');
  expect(setterMethod).toHaveBeenCalledTimes(1);
  expect(setterMethod.mock.lastCall[0].toDateString()).toBe('Mon Feb 28 2005');
  settle();
  expect(screen.queryByText('February 2005')).toBeNull();
});

test('replaces textUntouched with the date after the first press, even without a choice', () => {
  render(<Field dateOnly timezone={ownZone} textUntouched="Choose a day" datetime={new Date(2025, 0, 2, 12)} />);
  press('Choose a day');
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  settle();
  expect(screen.getByText('Jan 02 2025')).toBeOnTheScreen();
  expect(setterMethod).not.toHaveBeenCalled();
});

test('shows months and times in the format of the language', () => {
  setCurrentLocale('xbr');
  render(<Field datetime={new Date('2025-04-08T18:30:00Z')} />);
  expect(screen.getByText('abr 08 2025')).toBeOnTheScreen();
  expect(screen.getByText('14:30')).toBeOnTheScreen();
});
