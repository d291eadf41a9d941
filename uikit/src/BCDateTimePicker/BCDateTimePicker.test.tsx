import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BCDateTimePicker, type BCDateTimePickerProps } from '.';

const onChange = jest.fn();

function Field({ value: first, ...props }: BCDateTimePickerProps) {
  const [value, setValue] = useState(first);
  return (
    <BCDateTimePicker
      label="Start"
      {...props}
      value={value}
      onChange={(date) => {
        onChange(date);
        setValue(date);
      }}
    />
  );
}

beforeEach(() => {
  onChange.mockClear();
  jest.useFakeTimers({ now: new Date(2025, 5, 15, 10, 20) });
});
afterEach(() => jest.useRealTimers());

/** Waits for the next view, and then until it accepts taps. */
const settle = () => {
  for (const time of [500, 1000]) act(() => jest.advanceTimersByTime(time));
};
const press = (text: string) => {
  fireEvent.press(screen.getByText(text));
  settle();
};
/** Returns the wheel on which this entry is selected. */
const wheel = (entry: string) => screen.getByRole('adjustable', { value: { text: entry } });
const turn = (entry: string, way: 'increment' | 'decrement') => {
  fireEvent(wheel(entry), 'accessibilityAction', { nativeEvent: { actionName: way } });
  settle();
};
const shownOnWheels = () => screen.getAllByRole('adjustable').map(({ props }) => props.accessibilityValue.text);

test('a press on a day in the calendar selects it and keeps the time', () => {
  render(<Field value={new Date(2025, 5, 15, 8, 5)} />);
  press('Jun 15, 2025');
  press('20');
  expect(onChange).toHaveBeenCalledWith(new Date(2025, 5, 20, 8, 5));
  expect(screen.getByText('Jun 20, 2025')).toBeOnTheScreen();
});

test("a double tap on a month doesn't also select a day", () => {
  render(<Field value={new Date(2025, 5, 15, 8, 5)} />);
  press('Jun 15, 2025');
  press('June 2025');
  fireEvent.press(screen.getByText('Feb'));
  act(() => jest.advanceTimersByTime(200));
  press('5');
  expect(onChange).not.toHaveBeenCalled();
  press('5');
  expect(onChange).toHaveBeenCalledWith(new Date(2025, 1, 5, 8, 5));
});

test('day 31 can be selected again after a look at a shorter month', () => {
  render(<Field value={new Date(2025, 0, 31, 8, 5)} />);
  press('Jan 31, 2025');
  for (const month of ['February', 'January']) {
    fireEvent.press(screen.getByRole('button', { name: month }));
    settle();
  }
  press('31');
  press('8:05 AM');
  press('OK');
  expect(onChange).toHaveBeenLastCalledWith(new Date(2025, 0, 31, 8, 5));
});

test('the wheels report nothing until OK', () => {
  render(<Field inputMode="simple" />);
  press('Start');
  expect(shownOnWheels()).toEqual(['Jun 15, 2025', '10', '20', 'AM']);
  turn('Jun 15, 2025', 'increment');
  turn('10', 'decrement');
  turn('AM', 'increment');
  turn('09', 'increment');
  expect(shownOnWheels()).toEqual(['Jun 16, 2025', '10', '20', 'PM']);
  expect(onChange).not.toHaveBeenCalled();
  press('OK');
  expect(onChange).toHaveBeenCalledWith(new Date(2025, 5, 16, 22, 20));
});

test('changes without OK are discarded', () => {
  render(<Field inputMode="simple" value={new Date(2025, 5, 15, 8, 5)} />);
  press('Start');
  turn('08', 'increment');
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  settle();
  press('Start');
  expect(shownOnWheels()).toEqual(['Jun 15, 2025', '08', '05', 'AM']);
  expect(onChange).not.toHaveBeenCalled();
});

test('in simple mode, choosing a day returns to the wheels', () => {
  render(<Field inputMode="simple" value={new Date(2025, 0, 31, 8, 5)} />);
  press('Start');
  fireEvent.press(wheel('Jan 31, 2025'), { nativeEvent: {} });
  settle();
  press('January 2025');
  press('Feb');
  press('27');
  expect(onChange).not.toHaveBeenCalled();
  settle();
  expect(shownOnWheels()).toEqual(['Feb 27, 2025', '08', '05', 'AM']);
});

test('times are shown and selected in the given time zone', () => {
  render(<Field inputMode="simple" timezone="America/New_York" value={new Date('2025-03-08T15:00:00Z')} />);
  expect(screen.getByText('10:00 AM')).toBeOnTheScreen();
  press('Start');
  turn('Mar 08, 2025', 'increment');
  press('OK');
  // Daylight saving time starts that night.
  expect(onChange).toHaveBeenCalledWith(new Date('2025-03-09T14:00:00Z'));
  expect(screen.getByText('10:00 AM')).toBeOnTheScreen();

  jest.setSystemTime(new Date('2025-06-15T02:30:00Z'));
  onChange.mockClear();
  screen.unmount();
  render(<Field inputMode="simple" timezone="America/New_York" />);
  press('Start');
  press('OK');
  expect(onChange).toHaveBeenCalledWith(new Date('2025-06-15T02:30:00Z'));
  expect(screen.getByText('10:30 PM')).toBeOnTheScreen();
});

test('nothing outside the bounds can be chosen', () => {
  const bounds = { minimumDate: new Date(2025, 5, 15, 8, 0), maximumDate: new Date(2025, 6, 10) };
  render(<Field {...bounds} mode="time_only" value={new Date(2025, 5, 15, 8, 5)} />);
  press('8:05 AM');
  turn('08', 'decrement');
  expect(shownOnWheels()).toEqual(['08', '00', 'AM']);
  screen.unmount();

  render(<Field {...bounds} value={new Date(2025, 5, 15, 8, 5)} />);
  press('Jun 15, 2025');
  expect(screen.getByRole('button', { name: 'May' })).toBeDisabled();
  expect(screen.getByRole('button', { name: '14' })).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: 'July' }));
  settle();
  expect(screen.getByRole('button', { name: '11' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'August' })).toBeDisabled();
  press('10');
  expect(onChange).toHaveBeenCalledWith(new Date(2025, 6, 10));
});

test('a disabled picker stays closed, even with a custom input', () => {
  let open = () => {};
  const renderCustomInput: BCDateTimePickerProps['renderCustomInput'] = ({ openDateTimePicker }) => {
    open = openDateTimePicker;
    return null;
  };
  render(<Field disabled renderCustomInput={renderCustomInput} />);
  act(() => open());
  settle();
  expect(screen.queryByText('OK')).toBeNull();
});
