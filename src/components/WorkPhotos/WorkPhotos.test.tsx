import { fireEvent, render, screen } from '@testing-library/react-native';
import { WorkPhotos } from '.';

const photosList = [{ id: 1, photoUrl: 'stored' }, { photoUrl: 'new' }, { id: 3, photoUrl: 'after', beforeUrl: 'before' }];

test.each([
  ['approved photos', true, 3],
  ['photos that wait for review, unless they are new', false, 1],
])('removable: %s', (_, approvedPhotos, count) => {
  const remove = jest.fn();
  render(<WorkPhotos photosList={photosList} approvedPhotos={approvedPhotos} handleIconPress={remove} />);
  const badges = screen.getAllByLabelText('Delete');
  expect(badges).toHaveLength(count);
});

test('photos to look at open large, a pair with its labels', () => {
  render(<WorkPhotos photosList={photosList} approvedPhotos baseTestID="photo" />);
  expect(screen.queryByLabelText('Delete')).toBeNull();

  fireEvent.press(screen.getByTestId('photo-0'));
  expect(screen.queryByText('Before')).toBeNull();
  fireEvent.press(screen.getByTestId('modal-backdrop'));

  fireEvent.press(screen.getByTestId('photo-2'));
  expect(screen.getByText('Before')).toBeOnTheScreen();
  expect(screen.getByText('After')).toBeOnTheScreen();
});
