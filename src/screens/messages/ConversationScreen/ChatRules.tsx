import { BCButton } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import type { Channel, ChannelResponse } from 'stream-chat';
import { InfoText } from '../../../components/InfoText';
import { ParsedText } from '../../../components/ParsedText';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { useChat } from '../../../hooks/useChat';
import { useT } from '../../../hooks/useT';
import { acceptChatTerms } from '../../../services/chat';
import { notesOf } from '../../../utils/chatChannel';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { ChatRulesContent } from './ChatRulesContent';
import { openChatTerms } from './openChatTerms';
import { conversationScreenTestIds } from './testIds';

/** The cleaner has to accept these rules before chatting with a potential customer. */
export function ChatRules({ channel }: { channel: Channel }) {
  const t = useT();
  const { userId = '' } = useChat();
  const [isAccepting, setIsAccepting] = useState(false);

  const accept = async () => {
    setIsAccepting(true);
    try {
      await acceptChatTerms(channel.cid);
      deviceEvents.emit('chatTermsAccepted');
      noteAcceptance(channel, userId);
    } catch (error) {
      logError(error);
    }
    setIsAccepting(false);
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <ChatRulesContent goToTermsAndConditions={openChatTerms} />
        <InfoText
          mt="3"
          generalColor={themeColors.blueInfo}
          renderText={() => (
            <ParsedText textStyle="body2" color={themeColors.blueInfo} customLinkPress={{ goToChatTerms: openChatTerms }}>
              {t('newChat.conversationScreen.chatRules.info')}
            </ParsedText>
          )}
        />
      </ScrollView>
      <ScreenFooter backgroundColor={themeColors.white}>
        <BCButton
          {...setTestId(conversationScreenTestIds.BUTTON_AGREE_TO_CHAT_RULES)}
          fullwidth
          disabled={isAccepting}
          variant="primary"
          onPress={accept}
        >
          {isAccepting ? <ActivityIndicator size="small" color={themeColors.white} /> : t('newChat.conversationScreen.chatRules.agree')}
        </BCButton>
      </ScreenFooter>
    </>
  );
}

/** Applies the acceptance right away. The chat service reports it too, but a bad connection may delay that. */
function noteAcceptance(channel: Channel, userId: string) {
  const { cid, data } = channel;
  const changed = { ...data, [userId]: { ...notesOf(data, userId), terms: true } } as ChannelResponse;
  channel.getClient().dispatchEvent({ type: 'channel.updated', cid, channel: changed });
}

const styles = StyleSheet.create({ content: { padding: 16 } });
