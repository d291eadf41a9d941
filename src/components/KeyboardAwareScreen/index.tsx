import { AboveKeyboard } from '@brcv/brindlecove-shared-react/AboveKeyboard';
import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { useBottomInset } from '../../hooks/useBottomInset';

type KeyboardAwareScreenProps = ScrollViewProps & {
  scrollRef?: Ref<ScrollView>;
  /** Stays visible below the scrolling content, above the keyboard. */
  footer?: ReactNode;
};

/** Scroll view for forms. The keyboard covers neither the focused field nor the footer. */
export function KeyboardAwareScreen({ scrollRef, footer, ...props }: KeyboardAwareScreenProps) {
  const bottomInset = useBottomInset();
  return (
    <AboveKeyboard emptyFoot={footer ? bottomInset : 0}>
      <ScrollView keyboardShouldPersistTaps="handled" {...props} ref={scrollRef} style={[styles.form, props.style]} />
      {footer}
    </AboveKeyboard>
  );
}

// If there isn't enough room for both, the keyboard covers the footer.
const styles = StyleSheet.create({ form: { minHeight: 120 } });
