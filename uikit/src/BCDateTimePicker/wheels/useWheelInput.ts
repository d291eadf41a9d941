import { useRef } from 'react';
import type { AccessibilityActionEvent } from 'react-native';

type KeyEvent = { key: string; preventDefault: () => void };

const keys: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 };

/** Turns a wheel by keyboard, mouse or screen reader. */
export function useWheelInput(turnBy: (rows: number) => void) {
  const scrolled = useRef(0);

  const keyboardAndMouse = {
    onKeyDown: (event: KeyEvent) => {
      const rows = keys[event.key];
      if (!rows) return;
      event.preventDefault();
      turnBy(rows);
    },
    /** Turns one row for each notch of a mouse wheel. The many small steps of a touchpad are added up. */
    onWheel: ({ deltaY }: { deltaY: number }) => {
      scrolled.current += deltaY;
      if (Math.abs(scrolled.current) < pixelsPerRow) return;
      turnBy(Math.sign(scrolled.current));
      scrolled.current = 0;
    },
  };

  const screenReader = {
    accessibilityRole: 'adjustable',
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) => turnBy(nativeEvent.actionName === 'increment' ? 1 : -1),
  } as const;

  return { keyboardAndMouse, screenReader };
}

const pixelsPerRow = 40;
