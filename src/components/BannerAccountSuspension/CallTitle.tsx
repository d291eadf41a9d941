import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../utils/themeColors';

export const CallTitle = ({ children }: { children: string }) => (
  <View style={styles.row}>
    <Icon name="phone-flip" size={15} color={themeColors.white} />
    <BCText textStyle="title4" color="white" style={styles.title}>
      {children}
    </BCText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Overrides the colour of the named text style.
  title: { flex: 1, color: themeColors.white },
});
