import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import type { Channel } from 'stream-chat';
import { useChannelState } from '../../../hooks/useChannelState';
import { useChat } from '../../../hooks/useChat';
import { useT } from '../../../hooks/useT';
import { attachedKind } from '../../../utils/chatAttachment';
import { notesOf, openOffer } from '../../../utils/chatChannel';
import { themeColors } from '../../../utils/themeColors';
import { firstLetters } from '../../../utils/wording';

const MOST_LETTERS = 37;

/** While a bid is pending, the text is hidden until the cleaner has accepted the chat rules. */
export function MessagePreview({ channel }: { channel: Channel }) {
  const t = useT();
  const { userId } = useChat();
  const last = useChannelState(channel, ({ state }) => state.latestMessages.at(-1));
  const data = useChannelState(channel, (one) => one.data);

  const attached = last && last.type !== 'deleted' ? attachedKind(last) : undefined;
  if (attached) {
    return (
      <View style={styles.attachment}>
        <Icon name={attached.icon} size={14} color={themeColors.gray} />
        <BCText textStyle="caption">{t(attached.label)}</BCText>
      </View>
    );
  }

  const getPreviewText = () => {
    if (last?.type === 'deleted') return t('newChat.conversationScreen.messageDeleted');
    if (!last?.text) return t('newChat.messagesScreen.noMessagesYet');
    const { 'contractor-type': kind, terms } = notesOf(data, userId);
    if (openOffer(data) && kind === 'marketplace_connection' && !terms) return t('newChat.messagesScreen.termsNotAcceptedPendingMessages');
    return firstLetters(last.text, MOST_LETTERS).replace(/\s+/g, ' ');
  };
  return <BCText textStyle="caption">{getPreviewText()}</BCText>;
}

const styles = StyleSheet.create({ attachment: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
