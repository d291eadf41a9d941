/*
 * Checks that a component that is already on the screen shows its date in the new language after
 * `setCurrentLocale`, without being mounted again.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setCurrentLocale } from '../utils/translation';
import { useFormatDate } from './useFormatDate';

const Day = () => {
  const formatDate = useFormatDate();
  return <Text>{formatDate('2024-05-06', 'D MMMM')}</Text>;
};

test('an open screen updates its dates when the language changes', () => {
  render(<Day />);
  expect(screen.getByText('6 May')).toBeOnTheScreen();
  act(() => setCurrentLocale('it'));
  expect(screen.getByText('6 maggio')).toBeOnTheScreen();
});
