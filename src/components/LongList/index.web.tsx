import { type CSSProperties, type ReactElement, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { followScroll, moveRows, rowAt } from './drawnRows';
import type { LongListProps } from './props';

/** With so few rows left before an end, more are asked for. */
const ROWS_AHEAD = 20;
/** With so few left, the header or the footer is drawn: a spinner there would keep the browser busy. */
const ROWS_TO_EDGE = 8;

/**
 * Draws only the rows around those that show, and hardly ever more than one in a frame, so that none takes long.
 * When rows come above, or turn out higher than guessed, the browser keeps in place what shows.
 */
export function LongList<Item>({
  data,
  keyExtractor,
  renderItem,
  rowHeight,
  initialIndex = 0,
  header,
  footer,
  onStartReached,
  onEndReached,
  onTopIndex,
}: LongListProps<Item>) {
  const frame = useRef<HTMLDivElement>(null);
  const list = useRef<HTMLDivElement>(null);
  const nextFrame = useRef(0);

  const [drawnData, setDrawnData] = useState(data);
  const [rows, setRows] = useState({ first: initialIndex, last: initialIndex + 2, heightAbove: initialIndex * rowHeight });
  if (drawnData !== data) {
    const topKeys = drawnData.slice(rows.first, rows.first + 1).map(keyExtractor);
    const index = data.findIndex((item) => topKeys.includes(keyExtractor(item)));
    setDrawnData(data);
    setRows(moveRows(rows, index, rowHeight));
  }

  const follow = useEffectEvent(() => {
    const [view, drawn] = [frame.current, list.current];
    if (!view?.clientHeight || !drawn) return;
    // At the very top the browser would keep nothing in place.
    if (view.scrollTop === 0 && (rows.first > 0 || onStartReached)) view.scrollTop = 1;

    const top = view.scrollTop;
    const rowsTop = topOf(drawn);
    const heights = Array.from(drawn.children, ({ clientHeight }) => clientHeight);
    setRows(followScroll(rows, { top, bottom: top + view.clientHeight, rowsTop, heights }, data.length, rowHeight));
    onTopIndex?.(rows.first + rowAt(top - rowsTop, heights));
  });

  const followSoon = useEffectEvent(() => {
    cancelAnimationFrame(nextFrame.current);
    nextFrame.current = requestAnimationFrame(() => follow());
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the list opens
  useLayoutEffect(() => {
    if (frame.current && list.current && initialIndex > 0) frame.current.scrollTop = topOf(list.current);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each drawn row may show that another one is missing
  useEffect(() => followSoon(), [rows]);

  useEffect(() => {
    const view = frame.current;
    if (!view) return;
    const onChange = () => followSoon();
    const sizes = new ResizeObserver(onChange);
    sizes.observe(view);
    view.addEventListener('scroll', onChange, { passive: true });
    return () => {
      sizes.disconnect();
      view.removeEventListener('scroll', onChange);
      cancelAnimationFrame(nextFrame.current);
    };
  }, []);

  useAsk(onStartReached, rows.first < ROWS_AHEAD, data);
  useAsk(onEndReached, rows.last > data.length - ROWS_AHEAD, data);

  return (
    <div ref={frame} style={styles.frame}>
      <div style={styles.edge}>{rows.first < ROWS_TO_EDGE && header}</div>
      <div style={{ ...styles.edge, height: rows.heightAbove }} />
      <div ref={list} style={styles.rows}>
        {data.slice(rows.first, rows.last).map((item, i) => (
          <Row key={keyExtractor(item)} item={item} index={rows.first + i} renderItem={renderItem} />
        ))}
      </div>
      <div style={{ ...styles.edge, height: Math.max(0, data.length - rows.last) * rowHeight }} />
      <div style={styles.edge}>{rows.last > data.length - ROWS_TO_EDGE && footer}</div>
    </div>
  );
}

const topOf = ({ firstElementChild }: HTMLElement) => (firstElementChild instanceof HTMLElement ? firstElementChild.offsetTop : 0);

type RowProps<Item> = { item: Item; index: number; renderItem: (item: Item, index: number) => ReactElement };

const Row = <Item,>({ item, index, renderItem }: RowProps<Item>) => <div style={styles.row}>{renderItem(item, index)}</div>;

/** Asks for more each time that an end comes near, and for each list of rows that still ends there. */
function useAsk(ask: (() => void) | undefined, isNear: boolean, data: unknown) {
  const onNear = useEffectEvent(() => ask?.());
  const canAsk = ask !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: other rows are another reason
  useEffect(() => {
    if (isNear && canAsk) onNear();
  }, [isNear, canAsk, data]);
}

const styles = {
  // In a layer of its own, what is drawn moves without being painted again.
  frame: { position: 'relative', flex: 1, overflowY: 'auto', transform: 'translateZ(0)' },
  edge: { overflowAnchor: 'none' },
  // Without a box of its own the browser can't take the whole for what is to stay in place.
  rows: { display: 'contents' },
  row: { display: 'flex', flexDirection: 'column' },
} satisfies Record<string, CSSProperties>;
