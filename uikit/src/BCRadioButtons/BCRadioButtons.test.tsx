import { fireEvent, render, screen } from '@testing-library/react-native';
import { BCRadioButtons } from '.';

test("a press calls the option's onPress unless disabled", () => {
  const onPress = jest.fn();
  const options = [
    { label: 'Per project', value: true, onPress: jest.fn() },
    { label: 'Per hour', onPress },
  ];
  const { rerender } = render(<BCRadioButtons options={options} />);
  fireEvent.press(screen.getByText('Per hour'));
  expect(onPress.mock.calls).toEqual([[]]);

  rerender(<BCRadioButtons options={options} disabled />);
  fireEvent.press(screen.getByText('Per hour'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
