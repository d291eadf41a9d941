import { StyleSheet, View } from 'react-native';
import { BCText } from '../../BCText';
import { Icon } from '../../Icon';
import { useTheme } from '../../theme';
import { HighlightButton } from '../HighlightButton';

type Step = { label: string; isEnabled: boolean; onPress: () => void };

type HeaderProps = { title: string; onPressTitle: () => void; previous: Step; next: Step };

export const Header = ({ title, onPressTitle, previous, next }: HeaderProps) => (
  <View style={styles.header}>
    <Arrow icon="chevron-left" {...previous} />
    <HighlightButton style={styles.title} onPress={onPressTitle}>
      {(isPressed) => (
        <BCText allowFontScaling={false} color={isPressed ? 'main' : 'text'} textStyle="caption2" style={styles.titleText}>
          {title}
        </BCText>
      )}
    </HighlightButton>
    <Arrow icon="chevron-right" {...next} />
  </View>
);

function Arrow({ icon, label, isEnabled, onPress }: Step & { icon: 'chevron-left' | 'chevron-right' }) {
  const { colors } = useTheme();
  return (
    <HighlightButton aria-label={label} disabled={!isEnabled} style={styles.arrow} onPress={onPress}>
      {(isPressed) => <Icon name={icon} size={20} color={isPressed ? colors.main : isEnabled ? '#757575' : colors.disabled} />}
    </HighlightButton>
  );
}

// The header is 36 high. The touch areas are 44 high and overlap its surroundings.
const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', height: 36, paddingHorizontal: 16 },
  title: { flexGrow: 1, height: 44, marginTop: -6, justifyContent: 'center' },
  titleText: { fontSize: 20, lineHeight: 24, textAlign: 'center' },
  arrow: { width: 44, height: 44, marginTop: -6, alignItems: 'center', justifyContent: 'center' },
});
