import { fireEvent, render, screen } from '@testing-library/react-native';
import { haptic } from '../haptics';
import { BCCheckbox, type BCCheckboxProps } from '.';

jest.mock('../haptics');

test.each<[BCCheckboxProps, boolean | 'mixed']>([
  [{ value: false }, false],
  [{ value: true }, true],
  [{ isIndeterminate: true }, 'mixed'],
  [{ isIndeterminate: true, value: true }, true],
])('with %p, checked is %p', (props, checked) => {
  render(<BCCheckbox {...props} />);
  expect(screen.getByRole('checkbox', { checked })).toBeOnTheScreen();
});

test('only a checkbox that can be pressed triggers haptics', () => {
  const onPress = jest.fn();
  render(<BCCheckbox haptic testId="idle" />);
  fireEvent(screen.getByLabelText('idle'), 'pressIn');
  render(<BCCheckbox haptic testId="busy" isBusy onPress={onPress} />);
  fireEvent(screen.getByLabelText('busy'), 'pressIn');
  expect(haptic).not.toHaveBeenCalled();

  render(<BCCheckbox haptic="heavy" testId="box" onPress={onPress} />);
  fireEvent(screen.getByLabelText('box'), 'pressIn');
  fireEvent.press(screen.getByLabelText('box'));
  expect(haptic).toHaveBeenCalledWith('heavy');
  expect(onPress).toHaveBeenCalledTimes(1);
});
