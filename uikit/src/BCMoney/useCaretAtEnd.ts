import { useRef, useState } from 'react';
import type { TextInputSelectionChangeEvent } from 'react-native';

/** The tap that opens the field may fall into the amount; digits typed there would not enter from the right. */
export function useCaretAtEnd(text: string) {
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  const entered = useRef<string>(undefined);
  return {
    selection,
    enter: () => {
      entered.current = text;
    },
    follow: ({ nativeEvent }: TextInputSelectionChangeEvent) => {
      const { start, end } = nativeEvent.selection;
      if (end === text.length) return setSelection(undefined);
      const isFirstTap = start === end && entered.current === text;
      entered.current = undefined;
      setSelection(isFirstTap ? { start: text.length, end: text.length } : undefined);
    },
  };
}
