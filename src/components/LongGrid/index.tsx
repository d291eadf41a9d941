import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { LongList } from '../LongList';
import type { LongListProps } from '../LongList/props';

type LongGridProps<Item> = Omit<LongListProps<readonly Item[]>, 'data' | 'keyExtractor' | 'renderItem' | 'typeOf'> & {
  data: readonly Item[];
  columns: number;
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactElement;
};

/** Virtualised grid, based on `LongList`. */
export const LongGrid = <Item,>({ data, columns, keyExtractor, renderItem, ...props }: LongGridProps<Item>) => (
  <LongList
    {...props}
    data={inRows(data, columns)}
    keyExtractor={([first]) => keyExtractor(first as Item)}
    renderItem={(row, index) => <View style={styles.row}>{row.map((item, column) => renderItem(item, index * columns + column))}</View>}
  />
);

const inRows = <Item,>(items: readonly Item[], columns: number) =>
  Array.from({ length: Math.ceil(items.length / columns) }, (_, row) => items.slice(row * columns, (row + 1) * columns));

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
