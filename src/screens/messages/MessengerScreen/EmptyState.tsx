import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

export function EmptyState({ hasContacts }: { hasContacts: boolean }) {
  const t = useT();
  return (
    <View style={styles.middle}>
      <Icon name={hasContacts ? 'message-minus-regular' : 'message-medical-regular'} size={88} color={themeColors.gray} />
      <BCText textStyle="headline1" textAlign="center">
        {t('newChat.messagesScreen.noChats')}
      </BCText>
    </View>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 } });
