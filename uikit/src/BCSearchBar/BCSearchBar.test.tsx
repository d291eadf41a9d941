import { fireEvent, render, screen } from '@testing-library/react-native';
import { BCSearchBar } from '.';

test('the clear button reports an empty text', () => {
  const onChangeText = jest.fn();
  render(<BCSearchBar value="Smith" onChangeText={onChangeText} clearButtonTestId="clear" />);
  fireEvent.press(screen.getByLabelText('clear'));
  expect(onChangeText.mock.calls).toEqual([['']]);
});
