import { useEffect, useRef, useState } from 'react';
import { Dimensions, Keyboard, StyleSheet, View, type ViewProps } from 'react-native';

type AboveKeyboardProps = ViewProps & {
  /** How high the strip is that the content leaves free for the phone's own bar. The keyboard may cover it. */
  emptyFoot?: number;
};

/** A whole screen that ends where the keyboard begins, for content that scrolls by itself. */
export function AboveKeyboard({ emptyFoot = 0, style, children, ...props }: AboveKeyboardProps) {
  const screen = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    const showing = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      // Both from the window's top edge: what lies above the screen may have any height. `measureInWindow` would leave out the status bar.
      screen.current?.measure((_x, _y, _width, height, _pageX, pageY) => {
        // While a screen slides in from below, it is told to lie where it began, under the phone's edge.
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
