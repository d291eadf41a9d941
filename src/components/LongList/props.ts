import type { ReactElement } from 'react';

export type LongListProps<Item> = {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Rows of one type take over one another's views as they come and go. */
  typeOf?: (item: Item) => string;
  /** About how high a row is. */
  rowHeight: number;
  /** The row at the top when the list opens. */
  initialIndex?: number;
  header?: ReactElement;
  footer?: ReactElement;
  /** Called before the scrolling reaches the first row, and again when there are other rows by then. */
  onStartReached?: () => void;
  onEndReached?: () => void;
  /** Hears which row is the topmost while one scrolls. */
  onTopIndex?: (index: number) => void;
};
