import { BCIconWrapper } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../../utils/themeColors';

export const InfoLine = ({ icon, size, children }: { icon: GlyphName; size: number; children: ReactNode }) => (
  <View style={styles.line}>
    <BCIconWrapper icon={<Icon name={icon} size={size} color={themeColors.gray} />} />
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 6, paddingVertical: 9 },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});
