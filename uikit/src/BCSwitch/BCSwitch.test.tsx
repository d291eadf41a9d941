import { fireEvent, render, screen } from '@testing-library/react-native';
import { BCSwitch } from '.';

test('a press calls onValueChange, but only the value prop changes the switch', () => {
  const onValueChange = jest.fn();
  const { rerender } = render(<BCSwitch value onValueChange={onValueChange} testID="switch" />);
  fireEvent.press(screen.getByLabelText('switch'));
  expect(onValueChange).toHaveBeenCalledWith(false);
  expect(screen.getByRole('switch', { checked: true })).toBeOnTheScreen();

  rerender(<BCSwitch value={false} onValueChange={onValueChange} />);
  expect(screen.getByRole('switch', { checked: false })).toBeOnTheScreen();
});
