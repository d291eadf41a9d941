import { fireEvent, render, screen } from '@testing-library/react-native';
import { SelectionPicker } from '.';

const [anna, bert, carla] = [
  { label: 'Anna', value: 1 },
  { label: 'Bert', value: 2 },
  { label: 'Carla', value: null },
] as const;
const options = [anna, bert, carla];
const picker = { label: 'Customers', placeholder: 'All', options, onChange: jest.fn(), testId: 'field' };
beforeEach(() => picker.onChange.mockClear());

const open = () => fireEvent.press(screen.getByTestId('field'));
const press = (text: string) => fireEvent.press(screen.getByText(text));
const ticked = () => screen.queryAllByRole('checkbox', { checked: true }).length;

test('onChange is called only when the ticked options are saved', () => {
  render(<SelectionPicker multiple {...picker} selected={[anna]} />);
  open();
  press('Bert');
  press('Select All');
  expect(ticked()).toBe(3);
  press('Unselect all');
  expect(ticked()).toBe(0);
  press('Carla');
  press('Bert');
  press('Carla');
  expect(picker.onChange).not.toHaveBeenCalled();
  press('Save');
  expect(picker.onChange.mock.calls).toEqual([[[bert]]]);
});

test('ticks that were not saved are gone when the sheet opens again', () => {
  render(<SelectionPicker multiple {...picker} selected={[]} />);
  open();
  press('Anna');
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  expect(screen.getByText('All')).toBeOnTheScreen();
  open();
  expect(ticked()).toBe(0);
  press('Bert');
  press('Save');
  expect(picker.onChange.mock.calls).toEqual([[[bert]]]);
});

test('the field shows how many other options are chosen', () => {
  const { rerender } = render(<SelectionPicker multiple {...picker} selected={[anna]} />);
  expect(screen.queryByText(/more/)).toBeNull();
  rerender(<SelectionPicker multiple {...picker} selected={[anna, bert, carla]} />);
  expect(screen.getByText('(+2 more)')).toBeOnTheScreen();
});

test('ticks survive a search that shows other options', () => {
  const { rerender } = render(<SelectionPicker multiple {...picker} selected={[anna]} options={[anna]} />);
  open();
  rerender(<SelectionPicker multiple {...picker} selected={[anna]} options={[bert, carla]} />);
  press('Bert');
  press('Select All');
  press('Unselect all');
  press('Select All');
  press('Save');
  expect(picker.onChange).toHaveBeenCalledWith([anna, bert, carla]);
});

test('a single choice stays chosen when it is pressed again', () => {
  render(<SelectionPicker {...picker} selected={carla} />);
  open();
  expect(ticked()).toBe(1);
  press('Anna');
  press('Anna');
  expect(ticked()).toBe(1);
  press('Save');
  expect(picker.onChange.mock.calls).toEqual([[anna]]);
});
