import { BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Channel } from 'stream-chat';
import { InfoText } from '../../../components/InfoText';
import { GenericModal } from '../../../components/modals/GenericModal';
import { ParsedText } from '../../../components/ParsedText';
import { useChannelState } from '../../../hooks/useChannelState';
import { useChat } from '../../../hooks/useChat';
import { useIsKeyboardShown } from '../../../hooks/useIsKeyboardShown';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { otherMember } from '../../../utils/chatChannel';
import { themeColors } from '../../../utils/themeColors';
import { isPreConnection } from './preConnection';

/** Explains that a customer without a payment method can't answer. Hidden while the keyboard is open. */
export function CustomerNeedsPaymentBanner({ channel }: { channel: Channel }) {
  const t = useT();
  const { userId } = useChat();
  const isMarketplaceCleaner = useAppSelector(({ contractor }) => contractor.isMarketplaceCleaner);
  const isWaiting = useChannelState(
    channel,
    ({ data, state }) => isPreConnection(data, userId) && !otherMember(state.members, userId)?.has_payment_method,
  );
  const isKeyboardShown = useIsKeyboardShown();
  const [isReasonOpen, setIsReasonOpen] = useState(false);
  if (!isWaiting || !isMarketplaceCleaner || isKeyboardShown) return null;

  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.strip} contentContainerStyle={styles.content}>
      <View style={styles.box}>
        <BCText color={themeColors.deepBlue}>{t('customerAddPaymentToChat.title')}</BCText>
        <InfoText
          generalColor={themeColors.deepBlue}
          renderText={() => (
            <ParsedText textStyle="body2" color={themeColors.deepBlue} customLinkPress={{ link: () => setIsReasonOpen(true) }}>
              {t('customerAddPaymentToChat.infoLink')}
            </ParsedText>
          )}
        />
      </View>
      <GenericModal
        show={isReasonOpen}
        close={() => setIsReasonOpen(false)}
        title={t('customerAddPaymentToChatModal.title')}
        description={t('customerAddPaymentToChatModal.description')}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Leaves room for the messages if the text is enlarged, and shrinks before the note about a blocked message.
  strip: { flexGrow: 0, flexShrink: 100, maxHeight: '50%', backgroundColor: themeColors.screen },
  content: { paddingHorizontal: 12, paddingVertical: 6 },
  box: {
    gap: 4,
    padding: 10,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: themeColors.deepBlue,
    backgroundColor: themeColors.bannerBlue,
  },
});
