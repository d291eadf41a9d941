import { type ReactNode, useRef } from 'react';
import { Animated, type GestureResponderEvent, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useTheme } from '../../theme';
import type { WheelEntries, WheelEntry } from './entries';
import { ROW_HEIGHT, useTurning } from './useTurning';
import { useWheelInput } from './useWheelInput';

type WheelListPickerProps<Value> = {
  dataSource: WheelEntries<Value>;
  selectedIndex: number;
  onValueChange: (value: Value) => void;
  renderItem: (row: { item: WheelEntry<Value>; index: number; isSelected: boolean }) => ReactNode;
  /** Whether the entries repeat endlessly in both directions. */
  shouldUseInfiniteScroll?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** List that turns like a wheel. The entry in the middle is selected. Only the rows near it are rendered. */
export function WheelListPicker<Value>({
  dataSource,
  selectedIndex,
  onValueChange,
  renderItem,
  shouldUseInfiniteScroll = false,
  onPress,
  style,
}: WheelListPickerProps<Value>) {
  const { colors } = useTheme();
  const { length } = dataSource;
  const { offset, middleRow, indexOf, gesture, turnBy } = useTurning({
    length,
    isEndless: shouldUseInfiniteScroll,
    selectedIndex,
    onTurn: (index) => {
      const entry = dataSource.at(index);
      if (entry) onValueChange(entry.value);
    },
  });
  const { keyboardAndMouse, screenReader } = useWheelInput(turnBy);

  // Browsers report a drag that ends on the wheel as a press.
  const pressedAt = useRef(0);
  const press = ({ nativeEvent }: GestureResponderEvent) => {
    const wasDragged = Math.abs(nativeEvent.pageY - pressedAt.current) > 5;
    if (!wasDragged) onPress?.();
  };

  const rows = Array.from({ length: 2 * rowsAround + 1 }, (_, place) => middleRow - rowsAround + place);
  const isInList = (row: number) => shouldUseInfiniteScroll || (row >= 0 && row < length);

  return (
    <GestureDetector gesture={gesture}>
      <View {...keyboardAndMouse} style={[styles.wheel, style]}>
        <View style={[styles.box, { backgroundColor: colors.greenInputBackground, borderColor: colors.greenInputSelected }]} />
        <Pressable
          {...screenReader}
          aria-valuetext={dataSource.at(selectedIndex)?.label}
          style={styles.fill}
          onPressIn={({ nativeEvent }) => {
            pressedAt.current = nativeEvent.pageY;
          }}
          onPress={press}
        >
          {/* The wheel handles touches itself, because the row under the finger may be removed before the touch ends. */}
          <Animated.View pointerEvents="none" style={[styles.rows, { transform: [{ translateY: offset }] }]}>
            {rows.filter(isInList).map((row) => {
              const item = dataSource.at(indexOf(row));
              return (
                <View key={row} style={[styles.row, { top: row * ROW_HEIGHT }]}>
                  {item && renderItem({ item, index: indexOf(row), isSelected: row === middleRow })}
                </View>
              );
            })}
          </Animated.View>
        </Pressable>
      </View>
    </GestureDetector>
  );
}

/** Rows on each side of the middle one. Only the nearest is visible, the others are rendered in advance for quick turns. */
const rowsAround = 4;
const boxTop = 55;

const styles = StyleSheet.create({
  wheel: { overflow: 'hidden' },
  fill: { flex: 1 },
  box: { position: 'absolute', top: boxTop, width: '100%', height: 44, borderWidth: 1, borderRadius: 4 },
  rows: { position: 'absolute', top: boxTop, width: '100%' },
  row: { position: 'absolute', width: '100%' },
});
