import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../../hooks/useT';
import { attachedKind } from '../../../../utils/chatAttachment';
import type { Quoted } from './rows';

export function QuotedMessage({ message, color }: { message: Quoted; color: string }) {
  const t = useT();
  const words = () => {
    if (message.type === 'deleted') return t('newChat.conversationScreen.messageDeleted');
    const attached = attachedKind(message);
    return message.text || (attached && t(attached.label));
  };
  return (
    <View style={[styles.quote, { borderLeftColor: color }]}>
      <BCText textStyle="body2" color={color} numberOfLines={2}>
        {words()}
      </BCText>
    </View>
  );
}

const styles = StyleSheet.create({ quote: { flexShrink: 1, paddingLeft: 8, borderLeftWidth: 3, opacity: 0.8 } });
