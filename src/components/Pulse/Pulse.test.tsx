import { render } from '@testing-library/react-native';
import { Animated, Text } from 'react-native';
import { Pulse } from '.';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

test.each([
  [true, 2],
  [false, 0],
])('pulses only while its screen is focused (%s)', (isFocused, times) => {
  jest.useFakeTimers();
  mockIsFocused = isFocused;
  const pulse = jest.spyOn(Animated, 'sequence').mockClear();
  render(
    <Pulse min={10} max={16}>
      <Text>•</Text>
    </Pulse>,
  );
  jest.advanceTimersByTime(3000);
  expect(pulse).toHaveBeenCalledTimes(times);
  jest.useRealTimers();
});
