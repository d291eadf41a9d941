import { Pressable, StyleSheet } from 'react-native';
import { BCText } from '../../BCText';

export const OkButton = ({ label = 'OK', onPress }: { label?: string; onPress: () => void }) => (
  <Pressable role="button" style={styles.button} onPress={onPress}>
    <BCText allowFontScaling={false} color="secondary" textStyle="caption2" style={styles.label}>
      {label}
    </BCText>
  </Pressable>
);

// The padding enlarges the touch area, and the negative margin compensates for it.
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', marginTop: -12, marginBottom: 4, paddingVertical: 12, paddingLeft: 30, paddingRight: 20 },
  label: { fontSize: 16 },
});
