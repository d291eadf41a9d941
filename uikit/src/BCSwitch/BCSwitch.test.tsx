import { fireEvent, render, screen } from '@testing-library/react-native';
import { BCSwitch } from '.';

test('a press asks for the other state, and the switch shows only what its owner made of it', () => {
  const onValueChange = jest.fn();
  const { rerender } = render(<BCSwitch value onValueChange={onValueChange} testID="switch" />);
  fireEvent.press(screen.getByLabelText('switch'));
  expect(onValueChange).toHaveBeenCalledWith(false);
  expect(screen.getByRole('switch', { checked: true })).toBeOnTheScreen();

  rerender(<BCSwitch value={false} onValueChange={onValueChange} />);
  expect(screen.getByRole('switch', { checked: false })).toBeOnTheScreen();
});
