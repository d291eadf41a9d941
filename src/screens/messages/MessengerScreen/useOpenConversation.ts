import type { Channel } from 'stream-chat';
import { useChat } from '../../../hooks/useChat';
import { navigate } from '../../../utils/navigation';

/** Leads to a conversation that is loaded already, so that it shows at once. */
export function useOpenConversation() {
  const { setActiveChannel } = useChat();
  return (channel: Channel) => {
    setActiveChannel(channel);
    navigate('ConversationScreen');
  };
}
