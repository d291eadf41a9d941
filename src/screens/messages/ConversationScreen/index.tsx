import { LoadFailed } from '../../../components/LoadFailed';
import { ChatLoader } from './ChatLoader';
import { CustomChannel } from './CustomChannel';
import { useOpenChannel } from './useOpenChannel';

/** One conversation of the cleaner's, however it was opened. */
export function Conversation() {
  const { channel, hasFailed, open } = useOpenChannel();
  if (channel?.id) return <CustomChannel key={channel.cid} channel={channel} />;
  return <ChatLoader>{hasFailed && <LoadFailed reload={open} />}</ChatLoader>;
}
