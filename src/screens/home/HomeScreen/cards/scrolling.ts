import { createContext, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type Listener = (offset: number) => void;

/** Scroll position, for components that render when they get near the visible area. */
export type Scrolling = {
  offset: () => number;
  /** Returns a function that unsubscribes. */
  listen: (listener: Listener) => () => void;
};

export const ScrollingContext = createContext<Scrolling>({ offset: () => 0, listen: () => () => {} });

export function useScrolling() {
  const [scrolling] = useState(createScrolling);
  return scrolling;
}

function createScrolling() {
  const listeners = new Set<Listener>();
  let current = 0;
  return {
    offset: () => current,
    listen: (listener: Listener) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      current = nativeEvent.contentOffset.y;
      for (const listener of [...listeners]) listener(current);
    },
  };
}
