import { Modal } from '@brcv/brindlecove-shared-react/Modal';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Channel } from 'stream-chat';
import { InfoText } from '../../../../components/InfoText';
import { ParsedText } from '../../../../components/ParsedText';
import { useChannelState } from '../../../../hooks/useChannelState';
import { useChat } from '../../../../hooks/useChat';
import { useT } from '../../../../hooks/useT';
import { notesOf, otherMember } from '../../../../utils/chatChannel';
import { themeColors } from '../../../../utils/themeColors';
import { ChatRulesContent } from '../ChatRulesContent';
import { openChatTerms } from '../openChatTerms';

/** Note at the beginning of a conversation. It depends on how the two members are connected. */
export function CustomFooterComponent({ channel }: { channel: Channel }) {
  const t = useT();
  const { userId } = useChat();
  const other = useChannelState(channel, ({ state }) => otherMember(state.members, userId));
  const kind = useChannelState(channel, ({ data }) => notesOf(data, userId)['contractor-type']);
  const [areRulesOpen, setAreRulesOpen] = useState(false);
  const isInvited = kind === 'non_marketplace_connection';
  // The text for an invited customer contains the name.
  if (!other || (isInvited && !other.name)) return null;

  const closeRules = () => setAreRulesOpen(false);
  const text = isInvited
    ? t('newChat.conversationScreen.beginningInviteCustomer', { user: other.name })
    : t('newChat.conversationScreen.thisChatIsMonitored');
  return (
    <View style={styles.text}>
      <InfoText
        generalColor={themeColors.blueInfo}
        renderText={() => (
          <ParsedText textStyle="body2" color={themeColors.blueInfo} customLinkPress={{ goToChatTerms: () => setAreRulesOpen(true) }}>
            {text}
          </ParsedText>
        )}
      />
      <Modal isVisible={areRulesOpen} animationIn="zoomInDown" animationOut="zoomOutDown" onBackdropPress={closeRules}>
        <ScrollView bounces={false} style={styles.rules}>
          <ChatRulesContent
            goToTermsAndConditions={() => {
              closeRules();
              openChatTerms();
            }}
          />
        </ScrollView>
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({ text: { paddingHorizontal: 24, paddingVertical: 16 }, rules: { flexGrow: 0 } });
