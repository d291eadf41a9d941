import { AboveKeyboard } from '@brcv/brindlecove-shared-react/AboveKeyboard';
import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useBottomInset } from '../../hooks/useBottomInset';

type KeyboardAwareScreenProps = ScrollViewProps & {
  scrollRef?: Ref<ScrollView>;
  /** Stays in sight under the content, above the keyboard. */
  footer?: ReactNode;
};

/** The place of a screen's form: the keyboard covers neither the active field nor the buttons at the foot. */
export function KeyboardAwareScreen({ scrollRef, footer, ...props }: KeyboardAwareScreenProps) {
  const bottomInset = useBottomInset();
  return (
    <AboveKeyboard emptyFoot={footer ? bottomInset : 0}>
      <ScrollView keyboardShouldPersistTaps="handled" {...props} ref={scrollRef} />
      {footer}
    </AboveKeyboard>
  );
}
