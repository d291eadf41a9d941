import { fireEvent, render, screen } from '@testing-library/react-native';
import { ActivityIndicator, Image } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { makeMutable } from 'react-native-reanimated';
import { GestureControlledImage } from '.';

test.each([
  ['pinch', { scale: 2 }],
  ['pan', { translationX: 100, translationY: 40 }],
])('sets active to true during a %s', (gesture, update) => {
  const active = makeMutable(false);
  const signals: boolean[] = [];
  active.addListener(1, (isActive) => signals.push(isActive));

  render(<GestureControlledImage uri="photo" active={active} />);
  fireGestureHandler(getByGestureTestId(gesture), [{ state: State.BEGAN }, { state: State.ACTIVE }, update]);
  expect(signals).toEqual([true, false]);
});

test('shows a spinner until the picture is loaded', () => {
  render(<GestureControlledImage uri="photo" />);
  expect(screen.UNSAFE_queryAllByType(ActivityIndicator)).toHaveLength(1);
  fireEvent(screen.UNSAFE_getByType(Image), 'loadEnd');
  expect(screen.UNSAFE_queryAllByType(ActivityIndicator)).toHaveLength(0);
});
