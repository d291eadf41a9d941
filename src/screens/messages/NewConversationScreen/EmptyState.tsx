import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { useIsKeyboardShown } from '../../../hooks/useIsKeyboardShown';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

export function EmptyState() {
  const t = useT();
  const isKeyboardShown = useIsKeyboardShown();
  return (
    <View style={styles.middle}>
      {/* Above an open keyboard, a small phone only has room for the texts. */}
      {!isKeyboardShown && <Icon name="magnifying-glass" size={95} color={themeColors.gray} />}
      <View style={styles.text}>
        <BCText textStyle="title4" textAlign="center">
          {t('newChat.messagesScreen.couldntFindResults')}
        </BCText>
        <BCText textStyle="body1" textAlign="center">
          {t('newChat.messagesScreen.adjustSearch')}
        </BCText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { maxWidth: '75%', gap: 8 },
});
