import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';

type WhenSeenProps = { isNeeded?: boolean; children: ReactNode };

/** Milliseconds that a browser needs to restore the scroll position of a list that was hidden. */
const SETTLING_TIME = 150;

/**
 * In a browser, a screen in the background has no size. A list that opens at a certain row is only rendered once it is visible, and a list
 * in the background isn't updated, because it would lose its scroll position.
 */
export function WhenSeen({ isNeeded = false, children }: WhenSeenProps) {
  const isFocused = useIsFocused();
  const [isSeen, setIsSeen] = useState(!isNeeded);
  const [isInFront, setIsInFront] = useState(isFocused);
  const [shown, setShown] = useState(children);
  if (isInFront && isFocused && shown !== children) setShown(children);

  useEffect(() => {
    const timer = setTimeout(() => setIsInFront(isFocused), isFocused ? SETTLING_TIME : 0);
    return () => clearTimeout(timer);
  }, [isFocused]);

  return (
    <View
      style={{ flex: 1 }}
      onLayout={({ nativeEvent }) => {
        if (nativeEvent.layout.height > 0) setIsSeen(true);
      }}
    >
      {isSeen && shown}
    </View>
  );
}
