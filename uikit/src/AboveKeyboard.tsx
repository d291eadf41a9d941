import { useEffect, useRef, useState } from 'react';
import { Dimensions, Keyboard, StyleSheet, View, type ViewProps } from 'react-native';

type AboveKeyboardProps = ViewProps & {
  /** Height that the content leaves free for the system navigation bar. The keyboard may cover it. */
  emptyFoot?: number;
};

/** Full-screen container that ends above the keyboard, for content that scrolls by itself. */
export function AboveKeyboard({ emptyFoot = 0, style, children, ...props }: AboveKeyboardProps) {
  const screen = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    const showing = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      // `measureInWindow` would leave out the status bar, which `screenY` includes.
      screen.current?.measure((_x, _y, _width, height, _pageX, pageY) => {
        // While a screen slides in from below, `pageY` is still its start position below the display.
        const end = Math.min(pageY + height, Dimensions.get('screen').height);
        setCovered(end - endCoordinates.screenY);
      }),
    );
    const hiding = Keyboard.addListener('keyboardDidHide', () => setCovered(0));
    return () => {
      showing.remove();
      hiding.remove();
    };
  }, []);

  return (
    <View ref={screen} {...props} style={[styles.screen, style]}>
      <View pointerEvents={props.pointerEvents} style={[styles.screen, { paddingBottom: Math.max(covered - emptyFoot, 0) }]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
