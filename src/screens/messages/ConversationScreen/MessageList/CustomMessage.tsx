import { BCText } from '@brcv/brindlecove-shared-react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Channel, LocalMessage } from 'stream-chat';
import { sendAgain } from '../../../../actions/chat';
import { CustomMessageStatus, isBlocked } from '../../../../components/CustomMessageStatus';
import { useChannelState } from '../../../../hooks/useChannelState';
import { useChat } from '../../../../hooks/useChat';
import { useFormatDate } from '../../../../hooks/useFormatDate';
import { useT } from '../../../../hooks/useT';
import { unselectable } from '../../../../platform/unselectable';
import { useAppDispatch } from '../../../../reducers/store';
import type { QueuedMessage } from '../../../../services/chat';
import { themeColors } from '../../../../utils/themeColors';
import { Attachments } from './Attachments';
import { CustomMessageAvatar } from './CustomMessageAvatar';
import { QuotedMessage } from './QuotedMessage';
import { Reactions } from './Reactions';
import { type ShownMessage, toShownMessage } from './rows';
import { withLinks } from './withLinks';

type CustomMessageProps = {
  channel: Channel;
  message: LocalMessage | QueuedMessage;
  onLongPress: (message: ShownMessage) => void;
  onPressPicture: (url: string) => void;
};

export function CustomMessage({ channel, message: record, onLongPress, onPressPicture }: CustomMessageProps) {
  const t = useT();
  const formatDate = useFormatDate();
  const dispatch = useAppDispatch();
  const { userId } = useChat();
  const message = toShownMessage(record, channel.state.messages);
  const { user, text, attachments, at, status, quoted, reactions, isDeleted, queued } = message;
  const isMine = queued !== undefined || user?.id === userId;
  const color = isMine ? themeColors.white : themeColors.text;
  const openActions = () => onLongPress(message);
  const resend = queued && status === 'failed' ? () => dispatch(sendAgain(queued, channel)) : undefined;

  return (
    <View style={[styles.row, isMine && styles.ownRow]}>
      {!isMine && <CustomMessageAvatar channel={channel} user={user} />}
      <View style={[styles.column, isMine && styles.ownColumn]}>
        <Pressable
          testID="message-bubble"
          onLongPress={isDeleted ? undefined : openActions}
          onPress={resend}
          style={[styles.bubble, isMine && styles.ownBubble, isMine && isBlocked(status) && styles.blocked]}
        >
          {quoted && <QuotedMessage message={quoted} color={color} />}
          <Attachments attachments={attachments} color={color} onPressPicture={onPressPicture} onPress={resend} onLongPress={openActions} />
          {isDeleted && (
            <BCText color={color} style={styles.deleted}>
              {t('newChat.conversationScreen.messageDeleted')}
            </BCText>
          )}
          {text !== '' && <BCText color={color}>{queued ? text : withLinks(text, color, openActions)}</BCText>}
        </Pressable>
        <Reactions reactions={reactions} />
        <View style={styles.below}>
          <BCText textStyle="caption" style={styles.time}>
            {formatDate(at, 'LT')}
          </BCText>
          {isMine && <DeliveryMark channel={channel} message={message} />}
        </View>
      </View>
    </View>
  );
}

/** A separate component, so that only this mark re-renders when the message is read. */
function DeliveryMark({ channel, message: { id, at, status } }: { channel: Channel; message: ShownMessage }) {
  const { userId } = useChat();
  const isRead = useChannelState(channel, ({ state }) =>
    Object.values(state.read).some(({ user, last_read }) => user.id !== userId && last_read >= at),
  );
  return <CustomMessageStatus status={id && isRead ? 'read' : status} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, paddingHorizontal: 12, paddingVertical: 4 },
  ownRow: { justifyContent: 'flex-end' },
  column: { flexShrink: 1, maxWidth: '80%', alignItems: 'flex-start' },
  ownColumn: { alignItems: 'flex-end' },
  bubble: {
    maxWidth: '100%',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
    borderBottomLeftRadius: 2,
    backgroundColor: themeColors.white,
    ...unselectable,
  },
  ownBubble: { borderBottomLeftRadius: 16, borderBottomRightRadius: 2, backgroundColor: themeColors.main },
  blocked: { backgroundColor: themeColors.gray },
  deleted: { fontFamily: 'Lato-Italic', opacity: 0.7 },
  below: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 2 },
  time: { color: themeColors.dotGrey },
});
