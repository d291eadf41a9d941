import { fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';
import { defaultValues, type ItemValues, paymentRequestItemFormTestsIds as ids } from './itemForm';
import { QuantityField } from './QuantityField';

const Form = () => <QuantityField control={useForm<ItemValues>({ defaultValues }).control} />;
const quantity = () => screen.getByTestId(ids.QUANTITY_INPUT);
const type = (text: string) => fireEvent.changeText(quantity(), text);
const append = (key: string) => type(quantity().props.value + key);

test.each([
  ['a number is typed', () => type('5'), '5'],
  ['a fraction is typed', () => [...'2.5'].forEach(append), '2.'],
  ['a fraction is typed in Persian', () => [...'۲٫۵'].forEach(append), '2٫'],
  ['plus is pressed', () => fireEvent.press(screen.getByTestId(ids.INCREASE_QUANTITY_BUTTON)), '1'],
  ['minus is pressed', () => fireEvent.press(screen.getByTestId(ids.DECREASE_QUANTITY_BUTTON)), '1'],
])('a cleared quantity stays empty until %s', (_, fill, filled) => {
  render(<Form />);
  type('');
  expect(quantity()).toHaveProp('value', '');
  fill();
  expect(quantity()).toHaveProp('value', filled);
});
