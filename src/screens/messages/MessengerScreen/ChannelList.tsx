import type { StreamChat } from 'stream-chat';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { LongList } from '../../../components/LongList';
import { ConversationPreview } from './ConversationPreview';
import { EmptyState } from './EmptyState';
import { useChannelList } from './useChannelList';

export function ChannelList({ client, hasContacts }: { client: StreamChat; hasContacts: boolean }) {
  const { channels, isLoaded, hasFailed, hasMore, hasPageFailed, load, loadMore } = useChannelList(client);
  if (hasFailed && channels.length === 0) return <LoadFailed reload={load} />;
  if (!isLoaded) return <Loader backgroundColor="transparent" />;
  if (channels.length === 0) return <EmptyState hasContacts={hasContacts} />;
  return (
    <LongList
      data={channels}
      keyExtractor={({ cid }) => cid}
      rowHeight={72}
      rowsMove
      renderItem={(channel) => <ConversationPreview key={channel.cid} channel={channel} />}
      moreAfter={hasMore && { load: loadMore, hasFailed: hasPageFailed }}
    />
  );
}
