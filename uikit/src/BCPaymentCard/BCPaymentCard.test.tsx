import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { BCPaymentCard } from '.';

const mockClose = jest.fn();
type SwipeableProps = { children: ReactNode; renderRightActions: (...all: unknown[]) => ReactNode };
jest.mock('react-native-gesture-handler/ReanimatedSwipeable', () => ({
  __esModule: true,
  default: ({ children, renderRightActions }: SwipeableProps) => (
    <>
      {children}
      {renderRightActions(null, null, { close: mockClose })}
    </>
  ),
}));

test.each([
  [12, true],
  [0, false],
  ['', false],
])('the project number "%s" is shown: %s', (id, isShown) => {
  render(<BCPaymentCard id={id} testIdPrefix="payout" price="$85.00" name="Ana" />);
  expect(screen.queryAllByText(`#${id}`)).toHaveLength(isShown ? 1 : 0);
  expect(screen.getAllByLabelText('payout-property-name')).toHaveLength(2);
});

test('a payment can be opened, and its row closes before voiding', () => {
  const [onPress, handleVoid] = [jest.fn(), jest.fn(() => expect(mockClose).toHaveBeenCalledTimes(1))];
  render(<BCPaymentCard voidable voidText="Cancel" name="Ana" onPress={onPress} handleVoid={handleVoid} />);
  fireEvent.press(screen.getByText('Ana'));
  fireEvent.press(screen.getByText('Cancel'));
  expect(handleVoid).toHaveBeenCalledTimes(1);
  expect(onPress).toHaveBeenCalledTimes(1);
});
