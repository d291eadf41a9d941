import { fireEvent, render, screen } from '@testing-library/react-native';
import { BCSlider } from '.';

const press = (key: string) => fireEvent(screen.getByRole('slider'), 'keyDown', { key, preventDefault: () => {} });

test.each([
  [{ value: 3 }, 'ArrowRight', 4],
  [{ value: 3 }, 'Home', 0],
  [{ value: 0.2, max: 1, step: 0.1 }, 'ArrowUp', 0.3],
  [{ value: 12 }, 'ArrowRight', 1],
])('with %p, the key %s reports %p', (props, key, next) => {
  const onValueChange = jest.fn();
  render(<BCSlider {...props} onValueChange={onValueChange} />);
  press(key);
  expect(onValueChange.mock.calls).toEqual([[next]]);
});

test('nothing is reported at the end of the range', () => {
  const onValueChange = jest.fn();
  render(<BCSlider value={10} onValueChange={onValueChange} />);
  press('ArrowRight');
  expect(onValueChange).not.toHaveBeenCalled();
});

test.each([
  [12, 10, '12'],
  [100, 200, '100'],
  [150, 200, '100+'],
])('the value %p with max %p shows %s', (value, max, text) => {
  render(<BCSlider value={value} max={max} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
