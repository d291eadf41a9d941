import { BCIconWrapper, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type LineProps = { icon: ReactNode; text: ReactNode };

/** Icon with a text that may wrap. A string fills the width of the row, other nodes are only as wide as their content. */
export const Line = ({ icon, text }: LineProps) =>
  icon && text ? (
    <View style={[styles.line, typeof text === 'string' && styles.fill]}>
      <BCIconWrapper icon={icon} />
      <BCText style={styles.text}>{text}</BCText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', flexShrink: 1 },
  fill: { flex: 1 },
  text: { flexShrink: 1, marginLeft: 4 },
});
