import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { BCTab } from '.';

const leave = { offers: jest.fn(), bids: jest.fn() };
const items = [
  { name: 'Offers', counter: 3, handler: leave.offers, render: () => <Text>List of offers</Text> },
  { name: 'Bids', counter: 0, handler: leave.bids, render: () => <Text>List of bids</Text> },
];

test("a press calls the current tab's handler, and onChangeIndex with the new index", () => {
  const onChangeIndex = jest.fn();
  render(<BCTab items={items} onChangeIndex={onChangeIndex} />);
  expect(onChangeIndex.mock.calls).toEqual([[0]]);
  expect(screen.getByText('List of offers')).toBeTruthy();

  fireEvent.press(screen.getByText('Bids'));
  expect(onChangeIndex.mock.calls).toEqual([[0], [1]]);
  expect(screen.getByText('List of bids')).toBeTruthy();
  expect(leave.offers).toHaveBeenCalledTimes(1);
  expect(leave.bids).not.toHaveBeenCalled();
});

test('a new indexToStart switches the tab', () => {
  const { rerender } = render(<BCTab items={items} indexToStart={1} />);
  expect(screen.getByText('List of bids')).toBeTruthy();
  rerender(<BCTab items={items} indexToStart={0} />);
  expect(screen.getByText('List of offers')).toBeTruthy();
});

test('only a counter above 0 is shown', () => {
  render(<BCTab items={items} />);
  expect(screen.getByText('3')).toBeTruthy();
  expect(screen.queryByText('0')).toBeNull();
});
