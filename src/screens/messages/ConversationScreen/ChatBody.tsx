import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Channel } from 'stream-chat';
import { CustomerNeedsPaymentBanner } from './CustomerNeedsPaymentBanner';
import { CustomInput } from './CustomInput';
import { MessageBlockedBanner } from './MessageBlockedBanner';
import { MessageList } from './MessageList';
import type { ShownMessage } from './MessageList/rows';
import { useMarkRead } from './useMarkRead';

/** What was said, and the place to answer. */
export function ChatBody({ channel }: { channel: Channel }) {
  const [answered, setAnswered] = useState<ShownMessage>();
  useMarkRead(channel);
  return (
    <View style={styles.body}>
      <MessageList channel={channel} onReply={setAnswered} />
      <CustomerNeedsPaymentBanner channel={channel} />
      <MessageBlockedBanner />
      <CustomInput channel={channel} answered={answered} endReply={() => setAnswered(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
