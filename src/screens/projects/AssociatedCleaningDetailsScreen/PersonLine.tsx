import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { getPropertyOwnerShortnedName } from '../../../utils/wording';

type PersonLineProps = { label: string; name?: string | null; userId?: number | null; testId: string };

/** Person who is involved in the cleaning, with a button for the chat. */
export function PersonLine({ label, name, userId, testId }: PersonLineProps) {
  return (
    <View style={styles.line}>
      <BCText style={styles.text}>
        {label.trim()} {getPropertyOwnerShortnedName(name)}
      </BCText>
      {userId ? (
        <TouchableOpacity
          {...setTestId(testId)}
          accessibilityRole="button"
          style={styles.chat}
          onPress={() => navigate('ConversationScreen', { userId })}
        >
          <Icon name="messages" size={18} color={themeColors.main} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  text: { flex: 1 },
  chat: { padding: 13 },
});
