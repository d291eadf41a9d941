import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, Keyboard, type KeyboardEvent, Text, View } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

test('the content ends above the keyboard, even while the screen slides in', () => {
  const listeners: Record<string, (event: KeyboardEvent) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener;
    return { remove: () => {} } as ReturnType<typeof Keyboard.addListener>;
  });
  render(
    <AboveKeyboard>
      <Text>Form</Text>
    </AboveKeyboard>,
  );
  const [whole, room] = screen.UNSAFE_getAllByType(View);
  const place = jest.spyOn(whole?.instance as View, 'measure');
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 800, scale: 2, fontScale: 1 });

  const onceInPlace = 100;
  const slidingIn = 900;
  for (const top of [onceInPlace, slidingIn]) {
    place.mockImplementation((tell) => tell(0, 0, 390, 700, 0, top));
    act(() => listeners.keyboardDidShow?.({ endCoordinates: { screenY: 500 } } as KeyboardEvent));
    expect(room?.props.style).toContainEqual({ paddingBottom: 300 });
    act(() => listeners.keyboardDidHide?.({} as KeyboardEvent));
    expect(room?.props.style).toContainEqual({ paddingBottom: 0 });
  }
});
