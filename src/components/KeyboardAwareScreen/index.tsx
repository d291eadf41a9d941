import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

type KeyboardAwareScreenProps = ScrollViewProps & {
  scrollRef?: Ref<ScrollView>;
  /** Stays in sight under the content, above the keyboard. */
  footer?: ReactNode;
};

/** The place of a screen's form: the keyboard covers neither the active field nor the buttons at the foot. */
export const KeyboardAwareScreen = ({ scrollRef, footer, ...props }: KeyboardAwareScreenProps) => (
  <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={useHeaderHeight()} style={styles.screen}>
    <ScrollView keyboardShouldPersistTaps="handled" {...props} ref={scrollRef} />
    {footer}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
