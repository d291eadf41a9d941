import { BCText } from '@brcv/brindlecove-shared-react';
import type { Channel } from 'stream-chat';
import { useChannelState } from '../../../hooks/useChannelState';
import { useChat } from '../../../hooks/useChat';
import { useNow } from '../../../hooks/useNow';
import { useT } from '../../../hooks/useT';
import { HEADER_TEXT_SCALE } from '../../../navigation/renderTitle';
import { otherMember } from '../../../utils/chatChannel';
import { dayjs } from '../../../utils/date';
import { themeColors } from '../../../utils/themeColors';

export function Presence({ channel }: { channel: Channel }) {
  const t = useT();
  const now = useNow();
  const { userId } = useChat();
  const other = useChannelState(channel, ({ state }) => otherMember(state.members, userId));
  const isWatching = useChannelState(channel, ({ state }) => other !== undefined && other.id in state.watchers);

  const lastSeen = () => {
    if (!other?.last_active) return '';
    const lastActive = dayjs(other.last_active).locale('en');
    const days = dayjs(now).startOf('day').diff(lastActive.startOf('day'), 'day');
    const recent = [t('newChat.conversationScreen.today'), t('yesterdayGeneric')][days];
    return `${t('newChat.conversationScreen.lastSeen')} ${recent ?? lastActive.format('MMM D, YYYY')}, ${lastActive.format('h:mm A')}`;
  };
  return (
    <BCText textStyle="caption" maxFontSizeMultiplier={HEADER_TEXT_SCALE} color={themeColors.gray} testID="conversation-presence">
      {other?.online || isWatching ? t('onlineGeneric') : lastSeen()}
    </BCText>
  );
}
