import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

type WhenSeenProps = { isNeeded?: boolean; children: ReactNode };

/** In a browser a screen behind another has no size: a list that opens at one of its rows waits until it has. */
export function WhenSeen({ isNeeded = false, children }: WhenSeenProps) {
  const [isSeen, setIsSeen] = useState(!isNeeded);
  return (
    <View
      style={{ flex: 1 }}
      onLayout={({ nativeEvent }) => {
        if (nativeEvent.layout.height > 0) setIsSeen(true);
      }}
    >
      {isSeen && children}
    </View>
  );
}
