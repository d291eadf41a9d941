import type { Channel } from 'stream-chat';
import { useChannelState } from '../../../hooks/useChannelState';
import { useChat } from '../../../hooks/useChat';
import { isBeforeAcceptance, openOffer, otherMember } from '../../../utils/chatChannel';
import { firstWord } from '../../../utils/wording';

/**
 * Returns the other member of a conversation. Until a bid is accepted, `name` is only the first name. `isPreConnection` is also true for a
 * "marketplace_cleaner", unlike in an open conversation.
 */
export function useChatPartner(channel: Channel) {
  const { userId } = useChat();
  const other = useChannelState(channel, ({ state }) => otherMember(state.members, userId));
  const data = useChannelState(channel, (one) => one.data);
  const isPreConnection = other !== undefined && isBeforeAcceptance(data, userId);
  return {
    name: (isPreConnection ? firstWord(other.name) : other?.name) ?? '',
    image: other?.image,
    isPreConnection,
    hasPendingBid: openOffer(data) !== undefined,
  };
}
