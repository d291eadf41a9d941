import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { QuotedMessage } from '../MessageList/QuotedMessage';
import type { Quoted } from '../MessageList/rows';

export const ReplyPreview = ({ message, cancel }: { message: Quoted; cancel: () => void }) => (
  <View style={styles.row}>
    <View style={styles.quote}>
      <QuotedMessage message={message} color={themeColors.main} />
    </View>
    <TouchableOpacity {...setTestId('reply-cancel')} accessibilityRole="button" hitSlop={12} onPress={cancel}>
      <Icon name="xmark" size={18} color={themeColors.gray} />
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 8, paddingBottom: 8 },
  quote: { flex: 1 },
});
