import { fireEvent, render, screen } from '@testing-library/react-native';
import { Chip } from './Chip';

test('a chip has a cross only if it can be removed', () => {
  const [onChipPress, onDismiss] = [jest.fn(), jest.fn()];
  render(<Chip text="5,4" onChipPress={onChipPress} />);
  fireEvent.press(screen.getByText('5,4'));
  expect(screen.queryByLabelText('Delete')).toBeNull();
  screen.rerender(<Chip text="5,4" onChipPress={onChipPress} onDismiss={onDismiss} />);
  fireEvent.press(screen.getByLabelText('Delete'));
  expect([onChipPress, onDismiss].map((called) => called.mock.calls.length)).toEqual([1, 1]);
});
