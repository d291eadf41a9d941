import { StyleSheet, TouchableOpacity } from 'react-native';
import { Picture } from '../../../../components/Picture';
import { greyPaperPlane, paperPlane } from '../../../../images/conversation/paperPlane';
import { setTestId } from '../../../../utils/testIds';

export const CustomSendButton = ({ disabled, onPress }: { disabled: boolean; onPress: () => void }) => (
  <TouchableOpacity
    {...setTestId('message-send-button')}
    accessibilityRole="button"
    disabled={disabled}
    style={styles.button}
    onPress={onPress}
  >
    <Picture source={disabled ? greyPaperPlane : paperPlane} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } });
