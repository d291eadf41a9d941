import { fireEvent, render, screen } from '@testing-library/react-native';
import { PropertyInspectorModal } from '.';

jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
const { navigate } = jest.requireMock('../../../utils/navigation');

const names = (count: number) => Array.from({ length: count }, (_, index) => `House ${index + 1}`);

const open = (named: number, count: number, onClose = jest.fn()) =>
  render(
    <PropertyInspectorModal
      isVisible
      onClose={onClose}
      propertiesAliases={names(named)}
      inspectingPropertiesCount={count}
      inspectingCustomerName="Ana"
    />,
  );

test.each([
  [3, 3],
  [5, 5],
  [7, 7],
  [0, 0],
])('shows no link for %d names of %d properties', (named, count) => {
  open(named, count);
  screen.getByText(`Inspector for ${names(named).join(', ')}`);
});

test('shows a link to the customer if there are more properties', () => {
  const onClose = jest.fn();
  open(5, 8, onClose);
  fireEvent.press(screen.getByText(', and 3 more.'));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(navigate).toHaveBeenCalledWith({ stack: 'MoreOptionsStack', screen: 'MyCustomersScreen' }, { customerName: 'Ana' });
});
