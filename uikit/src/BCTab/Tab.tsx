import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { BCChip } from '../BCChip';
import { BCText } from '../BCText';
import { toStyleValue } from '../style';
import { setTestId } from '../testId';
import { useTheme } from '../theme';

export type TabItem = {
  name: string;
  /** Defaults to the name. */
  key?: string;
  testId?: string;
  /** Shown in a red chip, unless it is 0. */
  counter?: number | string;
  /** Called when any tab is pressed while this one is current. */
  handler?: () => void;
  render?: () => ReactNode;
};

type TabProps = {
  item: TabItem;
  isCurrent: boolean;
  isFirst: boolean;
  isLast: boolean;
  isEven: boolean;
  invertedColors: boolean;
  onPress: () => void;
};

export function Tab({ item, isCurrent, isFirst, isLast, isEven, invertedColors, onPress }: TabProps) {
  const { colors, fontSizes, paddings, radii } = useTheme();
  const fontSize = Number(toStyleValue(fontSizes[1]));
  const isFilled = isCurrent !== invertedColors;
  const isOneWord = !item.name.includes(' ');
  const radius = radii[2];
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isCurrent}
      hitSlop={{ top: 2, bottom: 2 }}
      {...setTestId(item.testId)}
      onPress={onPress}
      style={[
        styles.tab,
        isEven && styles.even,
        !isOneWord && styles.breakable,
        {
          paddingHorizontal: Number(toStyleValue(paddings.p1)),
          backgroundColor: isFilled ? colors.main : '#FFF',
          borderColor: invertedColors ? '#FFF' : colors.main,
        },
        isFirst && { borderLeftWidth: 1, borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
        isLast && { borderTopRightRadius: radius, borderBottomRightRadius: radius },
      ]}
    >
      <BCText
        adjustsFontSizeToFit={isOneWord}
        numberOfLines={isOneWord ? 1 : undefined}
        textAlign="center"
        style={[styles.label, { color: isFilled ? '#FFF' : colors.main, fontSize, lineHeight: fontSize }]}
      >
        {item.name}
      </BCText>
      {item.counter ? (
        <BCChip variant="danger" py={0} px={2} mx={0} style={styles.counter}>
          {item.counter}
        </BCChip>
      ) : null}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    borderWidth: 1,
    borderLeftWidth: 0,
  },
  even: { flexBasis: 0 },
  // If there isn't enough space, names with several words shrink first, because a single word can't wrap.
  breakable: { flexShrink: 10_000 },
  // Without padding, the small line height would cut off letters such as "g".
  label: { flexShrink: 1, paddingVertical: 2 },
  counter: { alignSelf: 'center', flexShrink: 0, minHeight: 20, marginLeft: 5 },
});
