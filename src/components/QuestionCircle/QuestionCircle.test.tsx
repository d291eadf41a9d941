import { fireEvent, render, screen } from '@testing-library/react-native';
import { QuestionCircle } from '.';

test('opens its explanation when pressed, if there is any', () => {
  const { rerender } = render(<QuestionCircle />);
  expect(screen.getByRole('button')).toBeDisabled();

  rerender(<QuestionCircle modalText="What the platform keeps" />);
  expect(screen.queryByText('What the platform keeps')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Help' }));
  expect(screen.getByText('What the platform keeps')).toBeOnTheScreen();
});
