import { BCDivider } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type BoxElementListProps = {
  /** The first of a card has no line above it. */
  isFirstElement?: boolean;
  /** The space above and below the content. */
  padding?: number;
  children: ReactNode;
};

/** The frame of every element: a line that parts it from the one above, and its content. */
export const BoxElementList = ({ isFirstElement = false, padding = 13, children }: BoxElementListProps) => (
  <View style={styles.box}>
    {!isFirstElement && <BCDivider my="0" />}
    <View style={{ paddingVertical: padding }}>{children}</View>
  </View>
);

const styles = StyleSheet.create({ box: { paddingHorizontal: 10 } });
