import { fireEvent, render, screen } from '@testing-library/react-native';
import { Selector } from '.';

test.each([
  [3, '(+2 more)'],
  [2, '(+1 more)'],
  [1, undefined],
])('the field shows the first of %p choices and then %p', (totalAmount, more) => {
  render(<Selector multiple text="10:00 AM" totalAmount={totalAmount} />);
  expect(screen.getByText('10:00 AM')).toBeOnTheScreen();
  if (more) expect(screen.getByText(more)).toBeOnTheScreen();
  else expect(screen.queryByText(/more/)).toBeNull();
});

test('a disabled field does nothing', () => {
  const onPress = jest.fn();
  render(<Selector disabled text="10:00 AM" onPress={onPress} />);
  fireEvent.press(screen.getByText('10:00 AM'));
  expect(onPress).not.toHaveBeenCalled();
});
