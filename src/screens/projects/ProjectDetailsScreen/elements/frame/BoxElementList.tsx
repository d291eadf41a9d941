import { BCDivider } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type BoxElementListProps = {
  /** Whether this is the first element of a card, which has no line above it. */
  isFirstElement?: boolean;
  /** Space above and below the content. */
  padding?: number;
  children: ReactNode;
};

/** Frame of all elements. */
export const BoxElementList = ({ isFirstElement = false, padding = 13, children }: BoxElementListProps) => (
  <View style={styles.box}>
    {!isFirstElement && <BCDivider my="0" />}
    <View style={{ paddingVertical: padding }}>{children}</View>
  </View>
);

const styles = StyleSheet.create({ box: { paddingHorizontal: 10 } });
