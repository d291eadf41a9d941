import type { LegendListRef } from '@legendapp/list/react-native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Channel } from 'stream-chat';
import { wait } from '../../../utils/timing';
import { CustomerNeedsPaymentBanner } from './CustomerNeedsPaymentBanner';
import { CustomInput } from './CustomInput';
import { MessageBlockedBanner } from './MessageBlockedBanner';
import { MessageList } from './MessageList';
import { useMarkRead } from './useMarkRead';

/** How long the list needs to take the room that the sent text leaves. A browser stops it at its old end meanwhile. */
const SETTLING_TIME = 150;

/** What was said, and the place to answer. */
export function ChatBody({ channel }: { channel: Channel }) {
  const list = useRef<LegendListRef>(null);
  const [isEndInSight, setIsEndInSight] = useState(false);
  useMarkRead(channel, isEndInSight);

  const showEnd = async () => {
    await wait(SETTLING_TIME);
    list.current?.scrollToEnd({ animated: false });
  };
  return (
    <View style={styles.body}>
      <MessageList ref={list} channel={channel} onEndInSight={setIsEndInSight} />
      <CustomerNeedsPaymentBanner channel={channel} />
      <MessageBlockedBanner channelId={channel.id ?? ''} />
      <CustomInput channel={channel} onSend={showEnd} />
    </View>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 } });
