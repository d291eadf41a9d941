import { BCAvatar, BCText } from '@brcv/brindlecove-shared-react';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Channel } from 'stream-chat';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { ChatTag } from '../../../components/ChatTag';
import { GenericModal } from '../../../components/modals/GenericModal';
import { useChannelState } from '../../../hooks/useChannelState';
import { useChat } from '../../../hooks/useChat';
import { useIsKeyboardShown } from '../../../hooks/useIsKeyboardShown';
import { usePropertyInspector } from '../../../hooks/usePropertyInspector';
import { useT } from '../../../hooks/useT';
import { HEADER_TEXT_SCALE } from '../../../navigation/renderTitle';
import { openOffer, otherMember } from '../../../utils/chatChannel';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { firstWord } from '../../../utils/wording';
import { OfferSummary } from './OfferSummary';
import { Presence } from './Presence';
import { isPreConnection } from './preConnection';
import { conversationScreenTestIds } from './testIds';

export function ConversationHeader({ channel, openInspectorModal }: { channel: Channel; openInspectorModal: () => void }) {
  const t = useT();
  const navigation = useNavigation();
  const { userId } = useChat();
  const data = useChannelState(channel, (one) => one.data);
  const other = useChannelState(channel, ({ state }) => otherMember(state.members, userId));
  const { inspectedPropertiesAliases } = usePropertyInspector(channel);
  const [isCoHostInfoOpen, setIsCoHostInfoOpen] = useState(false);

  const isUnknown = isPreConnection(data, userId);
  const name = isUnknown ? firstWord(other?.name) : other?.name;
  const hostName = data?.cohost_user_id ? data.host_name : undefined;
  const offer = openOffer(data);
  const isKeyboardShown = useIsKeyboardShown();
  return (
    <View style={styles.header}>
      <View style={styles.person}>
        <BackArrowButton onPress={navigation.goBack} />
        <BCAvatar tile size={50} name={name} source={{ uri: isUnknown ? undefined : other?.image }} />
        <View style={styles.text}>
          <View style={styles.name}>
            <BCText
              {...setTestId(conversationScreenTestIds.OTHER_USER_NAME)}
              textStyle="headline1"
              maxFontSizeMultiplier={HEADER_TEXT_SCALE}
              numberOfLines={1}
              style={styles.shrinking}
            >
              {name}
            </BCText>
            <ChatTag
              isCoHost={Boolean(hostName)}
              isInspector={inspectedPropertiesAliases.length > 0}
              isCoHostOnPress={() => setIsCoHostInfoOpen(true)}
              isInspectorOnPress={openInspectorModal}
            />
          </View>
          <Presence channel={channel} />
        </View>
      </View>
      {/* Above an open keyboard, a small phone only has room for the messages. */}
      {offer && !isKeyboardShown && <OfferSummary offer={offer} />}
      <GenericModal
        show={isCoHostInfoOpen}
        close={() => setIsCoHostInfoOpen(false)}
        description={t('newChat.infoCard.coHostForCustomerName', { customerName: hostName ?? '' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: themeColors.grey, backgroundColor: themeColors.white },
  person: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingRight: 16 },
  text: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
});
