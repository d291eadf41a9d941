import { fireEvent, render, screen } from '@testing-library/react-native';
import { BottomOptionsModal } from '.';

test('a loading option ignores presses, other options and "Cancel" still work', () => {
  const [download, remove, onClose] = [jest.fn(), jest.fn(), jest.fn()];
  const options = [
    { title: 'Download', onPress: download, testId: 'download', isLoading: true },
    { title: 'Delete', onPress: remove },
  ];
  render(<BottomOptionsModal isVisible onClose={onClose} options={options} />);

  expect(screen.queryByText('Download')).toBeNull();
  fireEvent.press(screen.getByTestId('download'));
  expect(download).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Delete'));
  expect(remove).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Cancel'));
  expect(onClose).toHaveBeenCalledTimes(1);
});
