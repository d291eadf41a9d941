import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { themeColors } from '../../utils/themeColors';

type StepsProps = { count: number; current: number; moveTo: (index: number) => void };

export function Steps({ count, current, moveTo }: StepsProps) {
  const t = useT();
  return (
    <View style={styles.bar}>
      <Arrow icon="angle-left-regular" label={t('back')} disabled={current === 0} onPress={() => moveTo(current - 1)} />
      <View style={styles.dots}>
        {[...Array(count).keys()].map((index) => (
          <View key={index} style={[styles.dot, index === current && styles.currentDot]} />
        ))}
      </View>
      <Arrow icon="angle-right-regular" label={t('next')} disabled={current >= count - 1} onPress={() => moveTo(current + 1)} />
    </View>
  );
}

type ArrowProps = { icon: GlyphName; label: string; disabled: boolean; onPress: () => void };

const Arrow = ({ icon, label, disabled, onPress }: ArrowProps) => (
  <TouchableOpacity accessibilityRole="button" aria-label={label} disabled={disabled} style={styles.arrow} onPress={onPress}>
    <Icon name={icon} size={26} color={disabled ? themeColors.gray : themeColors.secondary} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 70, paddingHorizontal: 8 },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  dots: { flexDirection: 'row', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: themeColors.gray, opacity: 0.5 },
  currentDot: { backgroundColor: themeColors.secondary, opacity: 1 },
});
