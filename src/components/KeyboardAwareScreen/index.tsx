import { AboveKeyboard } from '@brcv/brindlecove-shared-react/AboveKeyboard';
import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps, useWindowDimensions } from 'react-native';
import { useBottomInset } from '../../hooks/useBottomInset';

type KeyboardAwareScreenProps = ScrollViewProps & {
  scrollRef?: Ref<ScrollView>;
  /** Stays visible below the scrolling content, above the keyboard. */
  footer?: ReactNode;
};

/** Scroll view for forms. The keyboard doesn't cover the focused field, and covers the footer only if there isn't room for both. */
export function KeyboardAwareScreen({ scrollRef, footer, ...props }: KeyboardAwareScreenProps) {
  const bottomInset = useBottomInset();
  const { fontScale } = useWindowDimensions();
  /** Enough for a field. */
  const minHeight = 80 * fontScale;
  return (
    <AboveKeyboard emptyFoot={footer ? bottomInset : 0}>
      <ScrollView keyboardShouldPersistTaps="handled" {...props} ref={scrollRef} style={[{ minHeight }, props.style]} />
      {footer}
    </AboveKeyboard>
  );
}
