import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import type { LongListProps } from './props';

/** A list of any length, of which only the rows around those that show are drawn. */
export function LongList<Item>({
  data,
  keyExtractor,
  renderItem,
  typeOf,
  initialIndex,
  header,
  footer,
  onStartReached,
  onEndReached,
  onTopIndex,
}: LongListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  return (
    <FlashList
      ref={list}
      data={data}
      keyExtractor={keyExtractor}
      renderItem={({ item, index }) => renderItem(item, index)}
      getItemType={typeOf}
      initialScrollIndex={initialIndex}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      onStartReached={onStartReached}
      onEndReached={onEndReached}
      onScroll={onTopIndex && (() => onTopIndex(list.current?.getFirstVisibleIndex() ?? 0))}
    />
  );
}
