import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { InputItemPill } from '.';

const onChange = jest.fn();

function Form() {
  const [value, setValue] = useState(['12', '7']);
  const change = (next: string[]) => {
    onChange(next);
    setValue(next);
  };
  return <InputItemPill value={value} onChange={change} testId="ids" />;
}

const field = () => screen.getByTestId('ids');

beforeEach(() => {
  onChange.mockClear();
  render(<Form />);
});

test('the submit key adds the value only once, before the other values', () => {
  fireEvent.changeText(field(), '7 ');
  const { onSubmitEditing, onBlur } = field().props;
  act(() => {
    onSubmitEditing();
    onBlur();
  });
  expect(onChange.mock.calls).toEqual([[['7 ', '12', '7']]]);
  expect(field()).toHaveDisplayValue('');
});

test.each(['', '12'])('leaving the field with "%s" adds nothing and empties it', (typed) => {
  fireEvent.changeText(field(), typed);
  fireEvent(field(), 'blur');
  expect(onChange).not.toHaveBeenCalled();
  expect(field()).toHaveDisplayValue('');
});

test('a press on a pill removes its value', () => {
  fireEvent.press(screen.getByText('12'));
  expect(onChange).toHaveBeenCalledWith(['7']);
});
