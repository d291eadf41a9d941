import { BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ParsedText } from '../../../../components/ParsedText';
import { useT } from '../../../../hooks/useT';
import { themeColors } from '../../../../utils/themeColors';

type OnboardingCarouselProps = { items: readonly { icon: GlyphName; description: string }[] };

export function OnboardingCarousel({ items }: OnboardingCarouselProps) {
  const t = useT();
  const [current, setCurrent] = useState(0);
  const move = (steps: number) => () => setCurrent((current + steps + items.length) % items.length);
  const item = items[current];
  return (
    <View style={styles.carousel}>
      <BCText textStyle="title3" textAlign="center">
        {t('paymentsInitialState.benefits.title')}
      </BCText>
      {item && (
        <View style={styles.slide}>
          <Icon name={item.icon} size={24} color={themeColors.main} />
          <ParsedText textAlign="center">{item.description}</ParsedText>
        </View>
      )}
      <View style={styles.controls}>
        <Control icon="circle-chevron-left" label={t('back')} onPress={move(-1)} />
        {items.map(({ icon }, index) => (
          <View key={icon} style={[styles.dot, index === current && styles.currentDot]} />
        ))}
        <Control icon="circle-chevron-right" label={t('next')} onPress={move(1)} />
      </View>
    </View>
  );
}

const Control = ({ icon, label, onPress }: { icon: GlyphName; label: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} hitSlop={10} onPress={onPress}>
    <Icon name={icon} size={24} color={themeColors.main} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  carousel: { gap: 16 },
  slide: { minHeight: 120, alignItems: 'center', justifyContent: 'center', gap: 12 },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: themeColors.passiveDotColor },
  currentDot: { backgroundColor: themeColors.main },
});
