import { useEffect, useEffectEvent, useState } from 'react';
import type { Channel, StreamChat } from 'stream-chat';
import { useChat } from '../../../hooks/useChat';
import { useRouteParams } from '../../../hooks/useRouteParams';
import { connectUsers } from '../../../services/chat';
import { otherMember } from '../../../utils/chatChannel';
import { deviceEvents } from '../../../utils/deviceEvents';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

/** Identifies the conversation by its own id, or by the other member's. */
export type ConversationParams = { channelExternalId?: string | number | null; userId?: string | number | null; newConversation?: boolean };

/** Opens the conversation from the route parameters, which may change while the screen is open. */
export function useOpenChannel() {
  const { channelExternalId, userId: otherUserId, newConversation = false } = useRouteParams<'ConversationScreen'>() ?? {};
  const { status, client, userId, connectUserToStream, showChannel } = useChat();
  const [startLookup] = useState(newestWins);
  const [opened, setOpened] = useState<{ client: StreamChat; channel?: Channel }>();
  // A channel can't be used with a client other than the one that loaded it.
  const channel = opened && opened.client === client ? opened.channel : undefined;
  const [hasFailed, setHasFailed] = useState(false);

  const find = async () => {
    const id = channelExternalId ? String(channelExternalId) : await connectUsers(String(otherUserId));
    // Without an id, the chat service would return any conversation.
    if (!id) return undefined;
    const [found] = (await client?.queryChannels({ type: 'messaging', id: { $eq: id } }, [], { watch: true, presence: true })) ?? [];
    if (!found && newConversation) deviceEvents.emit('newChatCreated');
    return found;
  };

  const open = async () => {
    if (!client) return connectUserToStream();
    const isNewest = startLookup();
    if (!channelExternalId && channel && otherMember(channel.state.members, userId)?.id === String(otherUserId)) return;
    // Close the previous conversation first, so that the cleaner can't write to it by mistake.
    const loaded = client.activeChannels[`messaging:${channelExternalId}`];
    setOpened({ client, channel: loaded });
    setHasFailed(false);
    if (loaded) return;
    const found = await find().catch(logError);
    if (!isNewest()) return;
    setOpened({ client, channel: found || undefined });
    setHasFailed(!found);
  };

  const openAsked = useEffectEvent(() => void open());
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run for another conversation and after connecting
  useEffect(() => openAsked(), [client, channelExternalId, otherUserId]);

  const cid = channel?.cid;
  useEffect(() => (cid ? showChannel(cid) : undefined), [cid, showChannel]);

  return { channel, hasFailed: hasFailed || status === 'failed' || status === 'unavailable', open };
}
