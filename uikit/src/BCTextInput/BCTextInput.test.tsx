import { fireEvent, render, screen } from '@testing-library/react-native';
import { BCTextInput, type BCTextInputProps } from '.';

const red = '#FF3B30';

test.each<[string, BCTextInputProps, { isRed: boolean; message: boolean }]>([
  ["an error without a message isn't shown", { error: true, errorMessage: '' }, { isRed: false, message: false }],
  [
    'forceErrorStyle shows an error without a message',
    { error: true, errorMessage: '', forceErrorStyle: true },
    { isRed: true, message: false },
  ],
  ['an error with a message is shown', { error: true, errorMessage: 'Too short' }, { isRed: true, message: true }],
  ["a message without an error isn't shown", { errorMessage: 'Too short' }, { isRed: false, message: false }],
])('%s', (_, props, { isRed, message }) => {
  render(<BCTextInput label="Name" required {...props} />);
  expect(screen.getByText('Name*')).toHaveStyle({ color: isRed ? red : '#3D4465' });
  expect(screen.getByLabelText('Name')).toHaveStyle({ borderColor: isRed ? red : '#F9F9F9' });
  expect(screen.queryByText('Too short') !== null).toBe(message);
});

test('renderInputOnly keeps the red border', () => {
  render(<BCTextInput renderInputOnly testId="name" label="Name" maxLength={5} showCounter error errorMessage="Too short" />);
  expect(screen.getByLabelText('name')).toHaveStyle({ borderColor: red });
  for (const text of ['Name', 'Too short', '0']) expect(screen.queryByText(text)).toBeNull();
});

test.each([
  [15, 15, false],
  [20, 20, false],
  [100, 80, false],
  [100, 81, true],
])('with maxLength %d, the counter %d is red: %s', (maxLength, length, isMarked) => {
  render(<BCTextInput value={'x'.repeat(length)} maxLength={maxLength} showCounter />);
  expect(screen.getByText(`${length}`)).toHaveStyle({ color: isMarked ? red : '#8A8A8F' });
});

test.each<[BCTextInputProps, string]>([
  [{}, 'default'],
  [{ doNotAllowEmoji: true }, 'visible-password'],
  [{ doNotAllowEmoji: true, keyboardType: 'numeric' }, 'numeric'],
])('with %j the %s keyboard opens', (props, keyboardType) => {
  render(<BCTextInput label="Name" {...props} />);
  expect(screen.getByLabelText('Name').props.keyboardType).toBe(keyboardType);
});

test('a focused field changes its border and calls onFocus', () => {
  const onFocus = jest.fn();
  render(<BCTextInput label="Name" onFocus={onFocus} />);
  fireEvent(screen.getByLabelText('Name'), 'focus');
  expect(screen.getByLabelText('Name')).toHaveStyle({ borderColor: '#29C2AF' });
  expect(onFocus).toHaveBeenCalledTimes(1);
  fireEvent(screen.getByLabelText('Name'), 'blur');
  expect(screen.getByLabelText('Name')).toHaveStyle({ borderColor: '#F9F9F9' });
});
