import { useRef, useState } from 'react';
import { Platform, type TextInputSelectionChangeEvent } from 'react-native';

/** The tap that opens the field may fall into the amount; digits typed there would not enter from the right. */
export function useCaretAtEnd(text: string) {
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  const entered = useRef<string>(undefined);
  // Android doesn't tell of a first tap before the amount.
  const isInside = useRef(true);
  const atEnd = () => ({ start: text.length, end: text.length });
  return {
    // What was typed since has moved the caret by itself.
    selection: selection?.end === text.length ? selection : undefined,
    enter: () => {
      entered.current = text;
      // Android tells where the tap has fallen before it tells that the field is open.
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
