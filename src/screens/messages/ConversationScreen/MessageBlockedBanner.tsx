import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useEffect } from 'react';
import { Keyboard, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { ParsedText } from '../../../components/ParsedText';
import { useT } from '../../../hooks/useT';
import { HEADER_TEXT_SCALE } from '../../../navigation/renderTitle';
import { setWarning } from '../../../reducers/messages';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { openChatTerms } from './openChatTerms';

/** Explains why a message was blocked, until the cleaner closes it or leaves the conversation. */
export function MessageBlockedBanner({ channelId }: { channelId: string }) {
  const t = useT();
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(({ messages }) => messages.warnings[channelId] === true);
  const close = () => dispatch(setWarning(channelId, false));

  useEffect(() => {
    if (isShown) Keyboard.dismiss();
  }, [isShown]);
  useEffect(() => () => void dispatch(setWarning(channelId, false)), [dispatch, channelId]);
  if (!isShown) return null;

  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.strip} contentContainerStyle={styles.content}>
      <View style={styles.box}>
        <Icon name="triangle-exclamation" size={18} color={themeColors.white} />
        <ParsedText
          textStyle="body2"
          maxFontSizeMultiplier={HEADER_TEXT_SCALE}
          color={themeColors.white}
          style={styles.text}
          customLinkPress={{ goToChatTerms: openChatTerms }}
        >
          {t('newChat.conversationScreen.messageWarning')}
        </ParsedText>
        <TouchableOpacity {...setTestId('message-blocked-banner-close')} accessibilityRole="button" hitSlop={12} onPress={close}>
          <Icon name="xmark" size={18} color={themeColors.white} />
        </TouchableOpacity>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: themeColors.screen },
  content: { paddingHorizontal: 12, paddingVertical: 6 },
  box: { flexDirection: 'row', gap: 10, padding: 12, borderRadius: 4, backgroundColor: themeColors.warning },
  text: { flex: 1 },
});
