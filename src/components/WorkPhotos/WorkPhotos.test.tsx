import { fireEvent, render, screen } from '@testing-library/react-native';
import { WorkPhotos } from '.';

const photosList = [{ id: 1, photoUrl: 'stored' }, { photoUrl: 'new' }, { id: 3, photoUrl: 'after', beforeUrl: 'before' }];

test.each([
  ['all approved photos', true, photosList],
  ['only new photos during the review', false, photosList.slice(1, 2)],
])('the cleaner can delete %s', (_, approvedPhotos, removable) => {
  const remove = jest.fn();
  render(<WorkPhotos photosList={photosList} approvedPhotos={approvedPhotos} handleIconPress={remove} />);
  for (const badge of screen.getAllByLabelText('Delete')) fireEvent.press(badge);
  expect(remove.mock.calls).toEqual(removable.map((photo) => [photo]));
  expect(screen.queryByTestId('modal-backdrop')).toBeNull();
});

test('a press enlarges a photo, or a pair with its labels', () => {
  render(<WorkPhotos photosList={photosList} approvedPhotos baseTestID="photo" />);
  expect(screen.queryByLabelText('Delete')).toBeNull();

  fireEvent.press(screen.getByTestId('photo-0'));
  expect(screen.queryByText('Before')).toBeNull();
  fireEvent.press(screen.getByTestId('modal-backdrop'));

  fireEvent.press(screen.getByTestId('photo-2'));
  expect(screen.getByText('Before')).toBeOnTheScreen();
  expect(screen.getByText('After')).toBeOnTheScreen();
});
