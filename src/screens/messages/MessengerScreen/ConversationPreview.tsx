import { BCAvatar, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Channel } from 'stream-chat';
import { ChatTag } from '../../../components/ChatTag';
import { CustomMessageStatus } from '../../../components/CustomMessageStatus';
import { useChannelState } from '../../../hooks/useChannelState';
import { useChat } from '../../../hooks/useChat';
import { useFormatDate } from '../../../hooks/useFormatDate';
import { useNow } from '../../../hooks/useNow';
import { usePropertyInspector } from '../../../hooks/usePropertyInspector';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { MessagePreview } from './MessagePreview';
import { MessengerTestIds } from './testIds';
import { useChatPartner } from './useChatPartner';
import { openConversation } from './ways';

export function ConversationPreview({ channel }: { channel: Channel }) {
  const { name, image, isPreConnection, hasPendingBid } = useChatPartner(channel);
  const { inspectedPropertiesAliases } = usePropertyInspector(channel);
  return (
    <TouchableOpacity
      {...setTestId(`${MessengerTestIds.CHAT_CARD}-${channel.data?.created_at}`)}
      accessibilityRole="button"
      style={styles.row}
      onPress={() => openConversation(channel)}
    >
      <BCAvatar tile size={40} name={name} source={{ uri: isPreConnection ? undefined : image }} />
      <View style={styles.text}>
        <View style={styles.name}>
          <BCText textStyle="caption2" numberOfLines={1} style={styles.shrinking}>
            {name}
          </BCText>
          <ChatTag isInspector={inspectedPropertiesAliases.length > 0} hasPendingBid={hasPendingBid} />
        </View>
        <MessagePreview channel={channel} />
      </View>
      <View style={styles.end}>
        <LastTime channel={channel} />
        <UnreadBadge channel={channel} />
      </View>
    </TouchableOpacity>
  );
}

function LastTime({ channel }: { channel: Channel }) {
  const formatDate = useFormatDate();
  const now = useNow();
  const at = useChannelState(channel, ({ state }) => state.latestMessages.at(-1)?.created_at);
  if (!at) return null;
  const isToday = at.getTime() > new Date(now).setHours(0, 0, 0, 0);
  return <BCText textStyle="caption">{formatDate(at, isToday ? 'hh:mm A' : 'MMM D')}</BCText>;
}

/** Number of unread messages, or else the delivery status if the last message is the cleaner's. */
function UnreadBadge({ channel }: { channel: Channel }) {
  const { userId } = useChat();
  const unread = useChannelState(channel, ({ state }) => state.unreadCount);
  const last = useChannelState(channel, ({ state }) => state.latestMessages.at(-1));
  const isRead = useChannelState(channel, ({ state }) =>
    Object.values(state.read).some(({ user, last_read }) => user.id !== userId && last !== undefined && last_read >= last.created_at),
  );
  if (unread > 0) {
    return (
      <View style={styles.badge}>
        <BCText style={styles.count}>{unread}</BCText>
      </View>
    );
  }
  return <CustomMessageStatus isMyMessage={last?.user?.id === userId} status={isRead ? 'read' : 'received'} />;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: themeColors.grey,
  },
  text: { flex: 1, gap: 4 },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  shrinking: { flexShrink: 1 },
  end: { alignItems: 'flex-end', gap: 6 },
  badge: {
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 10,
    backgroundColor: themeColors.red,
  },
  count: { fontSize: 10, lineHeight: 14, fontFamily: 'Lato-Bold', color: themeColors.white },
});
