import { fireEvent, render, screen } from '@testing-library/react-native';
import { SettingSelector } from '.';

const options = [
  { value: 0, label: 'Sunday' },
  { value: 1, label: 'Monday' },
];

test.each([
  ['line', 0, 'Sunday'],
  ['box', 0, 'Sunday'],
  ['line', undefined, 'Select option'],
  ['box', 7, 'Select option'],
] as const)('with style %s, the value %s shows "%s"', (style, value, label) => {
  render(<SettingSelector style={style} options={options} value={value} onChange={() => {}} />);
  expect(screen.getByText(label)).toBeOnTheScreen();
});

test.each(['hide', 'small', 'big'] as const)('with checkboxStyle "%s", a press on an option calls onChange once', (checkboxStyle) => {
  const onChange = jest.fn();
  const selector = { style: 'box', errorMessage: 'Choose one', checkboxStyle, options, onChange, testId: 'day' } as const;
  render(<SettingSelector {...selector} value={0} />);
  expect(screen.getByText('Choose one')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('day'));
  fireEvent.press(screen.getByText('Monday'));
  expect(onChange.mock.calls).toEqual([[1]]);
});
