/*
 * Shows the current language in the top right corner, below the safe area, and calls onPress to
 * change it. The language name gives way on a small window, but the icon stays.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCurrentLocale } from '../../../hooks/useCurrentLocale';
import { localeCodesToDisplayNames } from '../../../utils/locale';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

export function LanguageButton({ onPress }: { onPress: () => void }) {
  const locale = useCurrentLocale();
  // The font scale raises the height that the name needs. A window 800 high shows the name at
  // scale 1, where the limit is 650, but not at 1.3, where it is 845.
  const { height, fontScale } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // On a small screen, or with large letters, the logo moves up beside the button.
  const hasRoom = height > 650 * fontScale;
  return (
    <Pressable {...setTestId('language-selection-container')} role="button" style={[styles.button, { top }]} onPress={onPress}>
      {hasRoom && <BCText color="white">{localeCodesToDisplayNames[locale]}</BCText>}
      <Icon name="language" size={20} color={themeColors.white} />
    </Pressable>
  );
}

/**
 * The icon alone is 20 plus 16 of padding, so the minimum of 44 keeps the touch area large enough.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    minWidth: 44,
    minHeight: 44,
    padding: 8,
  },
});
