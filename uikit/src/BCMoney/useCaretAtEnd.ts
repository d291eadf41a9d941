import { useRef, useState } from 'react';
import { Platform, type TextInputSelectionChangeEvent } from 'react-native';

/** Moves the caret to the end when the first tap lands inside the amount, because digits are entered from the right. */
export function useCaretAtEnd(text: string) {
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  const entered = useRef<string>(undefined);
  // Initially true, because Android doesn't report a first tap in front of the amount.
  const isInside = useRef(true);
  const atEnd = () => ({ start: text.length, end: text.length });
  return {
    // If the text has changed since, typing has already moved the caret.
    selection: selection?.end === text.length ? selection : undefined,
    enter: () => {
      entered.current = text;
      // Android reports the position of a tap before the focus.
      if (Platform.OS === 'android' && isInside.current) setSelection(atEnd());
    },
    follow: ({ nativeEvent }: TextInputSelectionChangeEvent) => {
      const { start, end } = nativeEvent.selection;
      isInside.current = start === end && end < text.length;
      if (end === text.length) {
        if (selection) entered.current = undefined;
        return setSelection(undefined);
      }
      const isFirstTap = isInside.current && entered.current === text;
      entered.current = undefined;
      setSelection(isFirstTap ? atEnd() : undefined);
    },
  };
}
