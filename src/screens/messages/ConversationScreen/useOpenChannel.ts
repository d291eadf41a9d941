import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useChat } from '../../../hooks/useChat';
import { connectUsers } from '../../../services/chat';
import { otherMember } from '../../../utils/chatChannel';
import { deviceEvents } from '../../../utils/deviceEvents';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

/** Names the conversation; without any of them it is the one that the caller has made active. */
type ConversationParams = { channelExternalId?: string | number | null; userId?: string | number | null; newConversation?: boolean };

/** Finds the conversation that the screen was opened for, also when another one is asked for while it shows. */
export function useOpenChannel() {
  const { channelExternalId, userId: otherUserId, newConversation = false } = (useRoute().params ?? {}) as ConversationParams;
  const { status, client, userId, connectUserToStream, activeChannel, setActiveChannel } = useChat();
  const [startLookup] = useState(newestWins);
  const [hasFailed, setHasFailed] = useState(false);

  const lookUp = async (findId: () => Promise<string> | string) => {
    const isNewest = startLookup();
    setHasFailed(false);
    try {
      const id = await findId();
      const [channel] = (await client?.queryChannels({ type: 'messaging', id: { $eq: id } }, [], { watch: true, presence: true })) ?? [];
      if (!isNewest()) return;
      if (channel) return setActiveChannel(channel);
      setHasFailed(true);
      if (newConversation) deviceEvents.emit('newChatCreated');
    } catch (error) {
      logError(error);
      if (isNewest()) setHasFailed(true);
    }
  };

  const open = async () => {
    if (!client) return connectUserToStream();
    // Until the asked one is found nobody may write to the one before.
    if (channelExternalId) {
      if (activeChannel?.id !== String(channelExternalId)) setActiveChannel(undefined);
      await lookUp(() => String(channelExternalId));
    } else if (otherUserId) {
      if (activeChannel && otherMember(activeChannel.state.members, userId)?.id === String(otherUserId)) return;
      setActiveChannel(undefined);
      await lookUp(() => connectUsers(String(otherUserId)));
    }
  };

  const openAsked = useEffectEvent(() => void open());
  // biome-ignore lint/correctness/useExhaustiveDependencies: for another conversation, and once the cleaner is connected
  useEffect(() => openAsked(), [client, channelExternalId, otherUserId]);

  const leave = useEffectEvent(() => {
    startLookup();
    setActiveChannel(undefined);
  });
  useEffect(() => () => leave(), []);

  const cantConnect = status === 'failed' || status === 'unavailable';
  const isNothingAsked = client !== undefined && !channelExternalId && !otherUserId;
  return { channel: activeChannel, hasFailed: hasFailed || cantConnect || isNothingAsked, open };
}
