import { BCButton } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { InfoText } from '../../../components/InfoText';
import { ParsedText } from '../../../components/ParsedText';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { useT } from '../../../hooks/useT';
import { acceptChatTerms } from '../../../services/chat';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { ChatRulesContent } from './ChatRulesContent';
import { openChatTerms } from './openChatTerms';
import { conversationScreenTestIds } from './testIds';

/** What the cleaner agrees to before chatting with somebody who may become a customer. */
export function ChatRules({ cid, refresh }: { cid: string; refresh: () => Promise<void> }) {
  const t = useT();
  const [isAccepting, setIsAccepting] = useState(false);

  const accept = async () => {
    setIsAccepting(true);
    try {
      await acceptChatTerms(cid);
      deviceEvents.emit('chatTermsAccepted');
      await refresh();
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

const styles = StyleSheet.create({ content: { padding: 16 } });
