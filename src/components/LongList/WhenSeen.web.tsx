import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';

type WhenSeenProps = { isNeeded?: boolean; children: ReactNode };

/** How long a browser needs to scroll a list that was hidden back to its place. */
const SETTLING_TIME = 150;

/**
 * In a browser a screen behind another has no size. A list that opens at one of its rows waits until it has;
 * one that was left keeps its rows as they were, since it would lose its place if they changed.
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
