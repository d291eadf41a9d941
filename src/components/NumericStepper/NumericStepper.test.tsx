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
  ['counts up from an empty field', 'plus', { value: '' }, 1],
  ['does nothing if the field is empty', 'minus', { value: null }, undefined],
  ['goes down to zero', 'minus', { value: 1 }, 0],
  ['stops at zero', 'minus', { value: 0 }, undefined],
  ['adds to a typed fraction', 'plus', { value: '1.5' }, 2.5],
  ['ignores an invalid number', 'plus', { value: '1.' }, undefined],
  ['stops at the upper limit', 'plus', { value: 9999, hasMinMaxValue: limits }, undefined],
  ['stops at an upper limit that was typed', 'plus', { value: '9999', hasMinMaxValue: limits }, undefined],
  ['stops at the lower limit', 'minus', { value: 1, hasMinMaxValue: limits }, undefined],
  ['may exceed a limit by less than a step', 'plus', { value: '48', step: 5, hasMinMaxValue: { min: 5, max: 50 } }, 53],
  ['does nothing while disabled', 'plus', { value: 3, disabled: true }, undefined],
])('%s (%s button)', (_, button, props, expected) => {
  const { onValueChange, control } = stepper(props);
  fireEvent.press(control(`${button}-button`));
  expect(onValueChange.mock.calls).toEqual(expected === undefined ? [] : [[expected]]);
});

test('keeps a typed value outside the limits when the field loses focus', () => {
  const { onValueChange, control } = stepper({ value: '0', hasMinMaxValue: limits });
  fireEvent(control('input'), 'blur');
  expect(onValueChange).not.toHaveBeenCalled();
});

test('reports the typed text, or only its digits if numbersOnly is set', () => {
  const free = stepper({});
  fireEvent.changeText(free.control('input'), '1.5');
  expect(free.onValueChange).toHaveBeenCalledWith('1.5');
  const digits = stepper({ numbersOnly: true });
  fireEvent.changeText(digits.control('input'), '1.5');
  expect(digits.onValueChange).toHaveBeenCalledWith('15');
});
