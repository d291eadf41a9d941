import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ColorProps, createResolver, type FlexProps, type SpacingProps } from '../style';
import { useTheme } from '../theme';
import { Tab, type TabItem } from './Tab';

export type BCTabProps = {
  items: readonly TabItem[];
  /** Index of the initial tab. If it changes, that tab is shown. */
  indexToStart?: number;
  hideHeaderBorder?: boolean;
  invertedColors?: boolean;
  /** Whether all tabs have the same width. */
  evenTabs?: boolean;
  tabHeaderProps?: SpacingProps & ColorProps;
  tabContentProps?: SpacingProps & Pick<FlexProps, 'flex'> & Pick<ColorProps, 'bg'>;
  onChangeIndex?: (index: number) => void;
};

const resolveHeader = createResolver('spacing', 'color');
const resolveContent = createResolver('spacing', 'flex', 'color');

export function BCTab({
  items,
  indexToStart,
  hideHeaderBorder = false,
  invertedColors = false,
  evenTabs = false,
  tabHeaderProps = {},
  tabContentProps = {},
  onChangeIndex,
}: BCTabProps) {
  const theme = useTheme();
  const [current, setCurrent] = useState(indexToStart ?? 0);
  const [requested, setRequested] = useState(indexToStart);
  if (indexToStart !== requested) {
    setRequested(indexToStart);
    if (indexToStart !== undefined) setCurrent(indexToStart);
  }

  const report = useEffectEvent((index: number) => onChangeIndex?.(index));
  useEffect(() => report(current), [current]);

  const press = (index: number) => {
    items[current]?.handler?.();
    setCurrent(index);
  };

  const pane = items[current]?.render;
  return (
    <>
      <View
        accessible={false}
        accessibilityRole="tablist"
        style={[
          styles.header,
          !hideHeaderBorder && { borderBottomWidth: 1, borderBottomColor: theme.colors.blacks[3] },
          resolveHeader(theme, tabHeaderProps).style,
        ]}
      >
        {items.map((item, index) => (
          <Tab
            key={item.key ?? item.name}
            item={item}
            isCurrent={index === current}
            isFirst={index === 0}
            isLast={index > 0 && index === items.length - 1}
            isEven={evenTabs}
            invertedColors={invertedColors}
            onPress={() => press(index)}
          />
        ))}
      </View>
      {pane && (
        <View accessible={false} style={resolveContent(theme, tabContentProps).style}>
          {pane()}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ header: { flexDirection: 'row', width: '100%', paddingBottom: 10 } });

export type { TabItem } from './Tab';
