/*
 * Draws a hint box with an info icon next to a text.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../../utils/themeColors';

/**
 * `children` must be one string, so callers join translated parts before passing them.
 */
export const SuggestionBox = ({ children }: { children: string }) => (
  <View style={styles.box}>
    <Icon name="circle-info" size={16} color={themeColors.deepBlue} />
    <BCText textStyle="body2" color={themeColors.deepBlue} style={styles.text}>
      {children}
    </BCText>
  </View>
);

/**
 * `flex: 1` makes long hints wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 8, padding: 16, borderRadius: 4, backgroundColor: themeColors.lightGrey },
  text: { flex: 1 },
});
