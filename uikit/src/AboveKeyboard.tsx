import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type ViewProps } from 'react-native';

/** A whole screen that ends where the keyboard begins, for content that scrolls by itself. */
export function AboveKeyboard({ style, children, ...props }: ViewProps) {
  const screen = useRef<View>(null);
  const [covered, setCovered] = useState(0);

  useEffect(() => {
    const showing = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      // Both from the window's top edge: what lies above the screen may have any height. `measureInWindow` would leave out the status bar.
      screen.current?.measure((_x, _y, _width, height, _pageX, pageY) => setCovered(Math.max(pageY + height - endCoordinates.screenY, 0))),
    );
    const hiding = Keyboard.addListener('keyboardDidHide', () => setCovered(0));
    return () => {
      showing.remove();
      hiding.remove();
    };
  }, []);

  return (
    <View ref={screen} {...props} style={[styles.screen, style]}>
      <View pointerEvents={props.pointerEvents} style={[styles.screen, { paddingBottom: covered }]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
