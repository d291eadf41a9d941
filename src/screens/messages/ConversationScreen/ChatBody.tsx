import type { LegendListRef } from '@legendapp/list/react-native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Channel } from 'stream-chat';
import { useOnceInFront } from '../../../hooks/useOnceInFront';
import { useRouteParams } from '../../../hooks/useRouteParams';
import { wait } from '../../../utils/timing';
import { CustomerNeedsPaymentBanner } from './CustomerNeedsPaymentBanner';
import { CustomInput } from './CustomInput';
import { MessageBlockedBanner } from './MessageBlockedBanner';
import { MessageList } from './MessageList';
import { useMarkRead } from './useMarkRead';

/** Milliseconds that the list needs to grow after the input has shrunk. Until then, a browser would scroll only to the old end. */
const SETTLING_TIME = 150;

export function ChatBody({ channel }: { channel: Channel }) {
  const list = useRef<LegendListRef>(null);
  const [isEndInSight, setIsEndInSight] = useState(false);
  useMarkRead(channel, isEndInSight);

  const showEnd = async () => {
    await wait(SETTLING_TIME);
    list.current?.scrollToEnd({ animated: false });
  };
  // A tapped push message opens the conversation again, with new parameters.
  useOnceInFront(useRouteParams<'ConversationScreen'>(), showEnd);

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
