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
  // The named text style has a colour of its own.
  title: { flex: 1, color: themeColors.white },
});
