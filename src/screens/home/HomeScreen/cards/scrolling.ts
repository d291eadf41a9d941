import { createContext, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type Listener = (offset: number) => void;

/** For what waits until it comes near the visible part of the screen: tells how far the cleaner has scrolled. */
export type Scrolling = {
  offset: () => number;
  /** Gives the way to stop. */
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
