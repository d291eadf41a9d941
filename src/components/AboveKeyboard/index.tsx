import { useHeaderHeight } from '@react-navigation/elements';
import { KeyboardAvoidingView, StyleSheet, type ViewProps } from 'react-native';

/** A whole screen that ends where the keyboard begins, for content that scrolls by itself. */
export const AboveKeyboard = ({ style, ...props }: ViewProps) => (
  <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={useHeaderHeight()} {...props} style={[styles.screen, style]} />
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
