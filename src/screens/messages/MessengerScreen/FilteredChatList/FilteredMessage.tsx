import { BCText } from '@brcv/brindlecove-shared-react';
import { useChat } from '../../../../hooks/useChat';
import { isBeforeAcceptance, openOffer, otherMember } from '../../../../utils/chatChannel';
import { firstWord } from '../../../../utils/wording';
import { MessengerTestIds } from '../testIds';
import type { FoundMessage } from '../useChatSearch';
import { openConversation } from '../ways';
import { HighlightedMessage } from './Highlighted';
import { ResultRow } from './ResultRow';

/** Shows the name of the other member, even if the cleaner wrote the message. */
export function FilteredMessage({ message, channel, query }: FoundMessage & { query: string }) {
  const { userId } = useChat();
  const isMine = message.user?.id === userId;
  const person = isMine && channel ? otherMember(channel.state.members, userId) : message.user;
  const name = (isBeforeAcceptance(channel?.data, userId) ? firstWord(person?.name) : person?.name) ?? '';
  return (
    <ResultRow
      testId={`${MessengerTestIds.CHAT_SEARCH_MESSAGES}-${message.created_at}`}
      name={name}
      image={person?.image}
      title={<BCText textStyle="caption2">{name}</BCText>}
      hasPendingBid={openOffer(channel?.data) !== undefined}
      text={<HighlightedMessage text={message.text} query={query} isMine={isMine} />}
      date={message.created_at}
      onPress={channel && (() => openConversation(channel))}
    />
  );
}
