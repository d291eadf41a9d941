import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BCMoney, type BCMoneyProps } from '.';

const reports = jest.fn();
beforeEach(() => reports.mockClear());

/** Passes each reported price back to the field, like the app's screens do. */
function Owner({ price: initial = '0.00', ...props }: BCMoneyProps) {
  const [price, setPrice] = useState(initial);
  const store = (text: string) => {
    reports(text);
    setPrice(text);
  };
  return <BCMoney label="Price" price={price} setDisplayPrice={store} {...props} />;
}

const field = () => screen.getByLabelText('Price');
const shown = () => field().props.value;
const type = (keys: string) => {
  for (const key of keys) fireEvent.changeText(field(), shown() + key);
};
const deleteLast = () => fireEvent.changeText(field(), shown().slice(0, -1));

test.each(['123', '١٢٣', '۱۲۳'])('the typed digits %s enter from the right', (keys) => {
  render(<Owner />);
  expect(shown()).toBe('  0.00');
  type(keys);
  expect(shown()).toBe('  1.23');
  expect(reports.mock.calls).toEqual([['0.01'], ['0.12'], ['1.23']]);
});

test.each(['$ ', 'Fr.', 'S/.'])("the unit %p isn't part of the reported amount", (unit) => {
  render(<Owner unit={unit} price="1234.50" />);
  expect(shown()).toBe(` ${unit}1,234.50`);
  expect(reports.mock.calls).toEqual([['1234.50']]);
});

test('deleting at the end removes a digit, not the suffix', () => {
  render(<Owner price="12.30" suffixUnit=" €" />);
  deleteLast();
  expect(shown()).toBe('  1.23 €');
});

test.each(['$', 'R$ ', 'SEK '])('digits beyond maxLength are ignored, also with the unit %p', (unit) => {
  render(<Owner unit={unit} maxLength={8} />);
  type('1234567');
  expect(shown()).toBe(` ${unit}1,234.56`);
});

test('a price changed by the parent is shown but not reported', () => {
  const { rerender } = render(<BCMoney label="Price" price="12.00" setDisplayPrice={reports} />);
  rerender(<BCMoney label="Price" price="85.00" setDisplayPrice={reports} />);
  expect(shown()).toBe('  85.00');
  expect(reports.mock.calls).toEqual([['12.00']]);
});

test('a read-only field shows a new price and reports nothing', () => {
  const { rerender } = render(<BCMoney label="Price" price="" setDisplayPrice={reports} editable={false} />);
  rerender(<BCMoney label="Price" price={85} setDisplayPrice={reports} editable={false} />);
  expect(shown()).toBe('  85.00');
  expect(reports).not.toHaveBeenCalled();
});

const tapAt = (position: number) =>
  fireEvent(field(), 'selectionChange', { nativeEvent: { selection: { start: position, end: position } } });
const open = () => fireEvent(field(), 'focus');

test.each([
  ['a browser', [open, () => tapAt(3)]],
  ['Android', [() => tapAt(3), open]],
])('in %s, the first tap puts the caret at the end, and later taps move it', (_, events) => {
  render(<Owner price="85.00" />);
  for (const happen of events) happen();
  expect(field().props.selection).toEqual({ start: 7, end: 7 });
  tapAt(7);
  tapAt(3);
  expect(field().props.selection).toBeUndefined();
});
