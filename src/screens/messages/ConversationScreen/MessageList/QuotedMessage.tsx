import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../../hooks/useT';
import type { Quoted } from './rows';

const attachmentNames: Readonly<Record<string, string>> = { image: 'newChat.photo', video: 'newChat.video', file: 'newChat.file' };

/** The beginning of the message that another one answers. */
export function QuotedMessage({ message: { text, attachments }, color }: { message: Quoted; color: string }) {
  const t = useT();
  const attachment = attachmentNames[attachments?.[0]?.type ?? ''];
  return (
    <View style={[styles.quote, { borderLeftColor: color }]}>
      <BCText textStyle="body2" color={color} numberOfLines={2}>
        {text || (attachment && t(attachment))}
      </BCText>
    </View>
  );
}

const styles = StyleSheet.create({ quote: { flexShrink: 1, paddingLeft: 8, borderLeftWidth: 3, opacity: 0.8 } });
