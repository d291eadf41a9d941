import { fireEvent, render, screen } from '@testing-library/react-native';
import { SimplePickChoose } from '.';

const options = [
  { label: 'E-mail', value: 'email' },
  { label: 'Phone number', value: 'phone' },
];
const [email, phone] = options;

test('reports the first option once at the start, then each change', () => {
  const setChosen = jest.fn();
  const { rerender } = render(<SimplePickChoose options={options} value={phone} setChosen={setChosen} testId="field" />);
  rerender(<SimplePickChoose options={options} value={email} setChosen={setChosen} testId="field" />);
  expect(setChosen.mock.calls).toEqual([[email]]);

  for (const name of ['E-mail', 'Phone number']) {
    fireEvent.press(screen.getByTestId('field'));
    fireEvent.press(screen.getAllByText(name).at(-1) as ReturnType<typeof screen.getByText>);
  }
  expect(setChosen.mock.calls).toEqual([[email], [phone]]);
});

test.each([
  [phone, true, 'Phone n...'],
  [phone, false, 'Phone number'],
  [{ label: 'Seven77', value: 7 }, true, 'Seven77'],
  [undefined, true, 'E-mail'],
])('shows %p with shouldFormatValueLabel %p as %s', (value, isCut, text) => {
  render(<SimplePickChoose<unknown> options={options} value={value} shouldFormatValueLabel={isCut} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
