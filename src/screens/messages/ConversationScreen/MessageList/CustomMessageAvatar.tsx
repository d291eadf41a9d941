import { BCAvatar } from '@brcv/brindlecove-shared-react';
import type { Channel, UserResponse } from 'stream-chat';
import { useChannelState } from '../../../../hooks/useChannelState';
import { useChat } from '../../../../hooks/useChat';
import { otherMember } from '../../../../utils/chatChannel';
import { themeColors } from '../../../../utils/themeColors';
import { firstWord } from '../../../../utils/wording';
import { isPreConnection } from '../preConnection';

/** A message without an author is from the other member. Their picture is hidden while `isPreConnection` is true. */
export function CustomMessageAvatar({ channel, user: author }: { channel: Channel; user?: UserResponse | null }) {
  const { userId } = useChat();
  const user = useChannelState(channel, ({ state }) => author ?? otherMember(state.members, userId));
  const isUnknown = useChannelState(channel, ({ data }) => isPreConnection(data, userId));
  const image = isUnknown || user?.image?.includes('generic') ? undefined : user?.image;
  return (
    <BCAvatar
      size={28}
      name={isUnknown ? firstWord(user?.name) : user?.name}
      source={{ uri: image }}
      avatarBackgroundColor={themeColors.disabledInputText}
    />
  );
}
