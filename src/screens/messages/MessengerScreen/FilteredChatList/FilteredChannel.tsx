import { BCText } from '@brcv/brindlecove-shared-react';
import type { Channel } from 'stream-chat';
import { useChannelState } from '../../../../hooks/useChannelState';
import { useT } from '../../../../hooks/useT';
import { MessengerTestIds } from '../testIds';
import { useChatPartner } from '../useChatPartner';
import { openConversation } from '../ways';
import { HighlightedName } from './Highlighted';
import { ResultRow } from './ResultRow';

export function FilteredChannel({ channel, query }: { channel: Channel; query: string }) {
  const t = useT();
  const { name, image, hasPendingBid } = useChatPartner(channel);
  const last = useChannelState(channel, ({ state }) => state.latestMessages.at(-1));
  return (
    <ResultRow
      testId={`${MessengerTestIds.CHAT_SEARCH_CONVERSATIONS}-${channel.data?.created_at}`}
      name={name}
      image={image}
      title={<HighlightedName text={name} query={query} />}
      hasPendingBid={hasPendingBid}
      text={
        <BCText textStyle="body2" numberOfLines={1}>
          {last?.type === 'deleted' ? t('newChat.conversationScreen.messageDeleted') : last?.text || 'No messages yet...'}
        </BCText>
      }
      date={last?.created_at}
      onPress={() => openConversation(channel)}
    />
  );
}
