import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { NumericStepper } from '.';

type Props = Partial<ComponentProps<typeof NumericStepper>>;

const limits = { min: 1, max: 9999 };

function stepper(props: Props) {
  const onValueChange = jest.fn();
  render(<NumericStepper value={null} testIDPostfix="years" {...props} onValueChange={onValueChange} />);
  return { onValueChange, control: (name: string) => screen.getByTestId(`numeric-stepper-${name}-years`) };
}

test.each<[string, 'plus' | 'minus', Props, number | undefined]>([
  ['counts on from nothing', 'plus', { value: '' }, 1],
  ['has nothing to take from', 'minus', { value: null }, undefined],
  ['goes down to zero', 'minus', { value: 1 }, 0],
  ['stops at zero', 'minus', { value: 0 }, undefined],
  ['adds to a typed fraction', 'plus', { value: '1.5' }, 2.5],
  ['leaves what is no number', 'plus', { value: '1.' }, undefined],
  ['stops at the upper limit', 'plus', { value: 9999, hasMinMaxValue: limits }, undefined],
  ['stops at a typed limit', 'plus', { value: '9999', hasMinMaxValue: limits }, undefined],
  ['stops at the lower limit', 'minus', { value: 1, hasMinMaxValue: limits }, undefined],
  ['passes a limit by less than a step', 'plus', { value: '48', step: 5, hasMinMaxValue: { min: 5, max: 50 } }, 53],
  ['rests while disabled', 'plus', { value: 3, disabled: true }, undefined],
])('%s (%s)', (_, button, props, expected) => {
  const { onValueChange, control } = stepper(props);
  fireEvent.press(control(`${button}-button`));
  expect(onValueChange.mock.calls).toEqual(expected === undefined ? [] : [[expected]]);
});

test('what is typed stays beyond the limits, also once the field is left', () => {
  const { onValueChange, control } = stepper({ value: '0', hasMinMaxValue: limits });
  fireEvent(control('input'), 'blur');
  expect(onValueChange).not.toHaveBeenCalled();
});

test('reports what is typed, its digits alone where only numbers count', () => {
  const free = stepper({});
  fireEvent.changeText(free.control('input'), '1.5');
  expect(free.onValueChange).toHaveBeenCalledWith('1.5');
  const digits = stepper({ numbersOnly: true });
  fireEvent.changeText(digits.control('input'), '1.5');
  expect(digits.onValueChange).toHaveBeenCalledWith('15');
});
