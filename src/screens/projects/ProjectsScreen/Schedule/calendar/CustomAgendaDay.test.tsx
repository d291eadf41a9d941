import { fireEvent, render, screen } from '@testing-library/react-native';
import { DashedLine } from '../../../../../components/DashedLine';
import { CustomAgendaDay } from './CustomAgendaDay';

test.each([
  ['2025-03-05', 1],
  ['2025-03-06', 0],
])('%s is underlined %d times and opens its day', (dateString, lines) => {
  const onPress = jest.fn();
  render(<CustomAgendaDay date={{ dateString }} dots={{}} offerAvailabilityByDate={{ '2025-03-05': true }} onPress={onPress} />);
  expect(screen.UNSAFE_queryAllByType(DashedLine)).toHaveLength(lines);
  fireEvent.press(screen.getByText(String(Number(dateString.slice(8)))));
  expect(onPress).toHaveBeenCalledWith(dateString);
});
