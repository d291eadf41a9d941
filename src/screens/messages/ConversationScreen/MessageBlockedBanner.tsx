import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity, View } from 'react-native';
import { ParsedText } from '../../../components/ParsedText';
import { useT } from '../../../hooks/useT';
import { deviceEvents } from '../../../utils/deviceEvents';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { openChatTerms } from './openChatTerms';

/** Says why a message was kept back, until the cleaner closes it. */
export function MessageBlockedBanner() {
  const t = useT();
  const [isShown, setIsShown] = useState(false);
  useEffect(
    () =>
      deviceEvents.on('messageContainedInfraction', () => {
        setIsShown(true);
        Keyboard.dismiss();
      }),
    [],
  );
  if (!isShown) return null;

  return (
    <View style={styles.strip}>
      <View style={styles.box}>
        <Icon name="triangle-exclamation" size={18} color={themeColors.white} />
        <ParsedText textStyle="body2" color={themeColors.white} style={styles.text} customLinkPress={{ goToChatTerms: openChatTerms }}>
          {t('newChat.conversationScreen.messageWarning')}
        </ParsedText>
        <TouchableOpacity {...setTestId('message-blocked-banner-close')} role="button" hitSlop={12} onPress={() => setIsShown(false)}>
          <Icon name="xmark" size={18} color={themeColors.white} />
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: 12, paddingVertical: 6, backgroundColor: themeColors.screen },
  box: { flexDirection: 'row', gap: 10, padding: 12, borderRadius: 4, backgroundColor: themeColors.warning },
  text: { flex: 1 },
});
