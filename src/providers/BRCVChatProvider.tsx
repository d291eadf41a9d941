import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import type { StreamChat } from 'stream-chat';
import { sendInterrupted } from '../actions/chat';
import { ChatContext, type ChatContextValue } from '../hooks/useChat';
import { useDeviceEvent } from '../hooks/useDeviceEvent';
import { useGlobalChatContext } from '../hooks/useGlobalChatContext';
import { useTryAgain } from '../hooks/useTryAgain';
import { onNetworkChange } from '../platform/network';
import { updateStreamInfo } from '../reducers/contractor';
import { removeMessagesFromQueue } from '../reducers/messages';
import { useAppDispatch, useAppSelector } from '../reducers/store';
import type { ChatMember } from '../services/contractor';
import { logError } from '../utils/logError';
import { ChatConnector } from './ChatConnector';
import { openChat } from './openChat';
import { useNewMessageSound } from './useNewMessageSound';

export function BRCVChatProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { apiKey, activateNewKey } = useGlobalChatContext();
  const [connector] = useState(() => new ChatConnector());
  const connection = useSyncExternalStore(connector.subscribe, connector.get);
  const { client, userId, unreadCount } = connection.status === 'connected' ? connection : {};
  const [activeChannel, setActiveChannel] = useState<string>();

  const connect = (isQuiet: boolean) => {
    const onMember = (member: ChatMember) => dispatch(updateStreamInfo(member));
    return connector.connect(() => openChat({ apiKey, isQuiet, onMember, onKeyRefused: activateNewKey }), { isQuiet });
  };
  const connectUserToStream = () => connect(false);
  const disconnectUser = () => connector.disconnect();
  const reconectUserToStream = async () => {
    await disconnectUser();
    // An error message would replace the one that the account was saved.
    await connect(true);
  };

  useDeviceEvent('ReconnectUserToStream', connectUserToStream);

  // Android may recreate the app's components while it runs. The new ones open their own connection.
  useEffect(() => () => void connector.disconnect().catch(logError), [connector]);

  // Saving the account reconnects the chat, even during a log-out. Disconnect again, or the next cleaner would see these conversations.
  const isLoggedIn = useAppSelector((state) => state.navigation.isLoggedIn);
  useEffect(() => {
    if (!isLoggedIn) connector.disconnect().catch(logError);
  }, [connector, isLoggedIn]);

  // Retry in the background, so that a start without a connection doesn't disable the chat until the cleaner opens it.
  useTryAgain(connection.status === 'failed' && connection.failure, () => connect(true));

  useFollowNetwork(client);
  useForgetDelivered(client);
  useSendInterrupted(client);
  const setFreezeSoundNotificationUpdate = useNewMessageSound(client, activeChannel);

  const showChannel = (cid: string) => {
    setActiveChannel(cid);
    return () => setActiveChannel((current) => (current === cid ? undefined : current));
  };

  const onUnreadCount: ChatContextValue['onUnreadCount'] = (listener) => {
    const subscription = client?.on(({ total_unread_count, me }) => {
      // After a reconnect, the total is in `me`.
      const total = total_unread_count ?? me?.total_unread_count;
      if (total !== undefined) listener(total);
    });
    return () => subscription?.unsubscribe();
  };

  const value: ChatContextValue = {
    status: connection.status,
    client,
    userId,
    initialUnreadCount: unreadCount,
    onUnreadCount,
    connectUserToStream,
    reconectUserToStream,
    disconnectUser,
    showChannel,
    setFreezeSoundNotificationUpdate,
  };
  return <ChatContext.Provider value={value}>{children}</ChatContext.Provider>;
}

/** Reports network changes to the client. By itself, it notices a dead connection only after half a minute, and messages wait. */
function useFollowNetwork(client?: StreamChat) {
  useEffect(() => client && onNetworkChange((type) => client.wsConnection?.onlineStatusChanged({ type } as Event)), [client]);
}

/** Removes queued messages once the chat service delivers them, alone or with a loaded channel. */
function useForgetDelivered(client?: StreamChat) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const subscription = client?.on(({ message, queriedChannels }) => {
      const messages = message ? [message] : (queriedChannels?.channels.flatMap((channel) => channel.messages) ?? []);
      const delivered = messages.flatMap(({ customId }) => customId ?? []);
      if (delivered.length > 0) dispatch(removeMessagesFromQueue(delivered));
    });
    return () => subscription?.unsubscribe();
  }, [client, dispatch]);
}

function useSendInterrupted(client?: StreamChat) {
  const dispatch = useAppDispatch();
  const isAnyLeft = useAppSelector(({ messages }) => messages.queuedMessages.some(({ status }) => status === 'interrupted'));
  useEffect(() => {
    if (client && isAnyLeft) dispatch(sendInterrupted(client)).catch(logError);
  }, [client, isAnyLeft, dispatch]);
}
