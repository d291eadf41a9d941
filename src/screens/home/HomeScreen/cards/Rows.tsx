import { BCDivider } from '@brcv/brindlecove-shared-react';
import { type ComponentType, Fragment, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { RecordBoundary } from '../../../../components/RecordBoundary';
import { ScrollingContext } from './scrolling';

type RowsProps<Item> = {
  items: readonly Item[];
  Row: ComponentType<{ item: Item; index: number }>;
  /** Approximate height of a row, including its divider. */
  rowHeight: number;
  from?: number;
  /** Number of further rows that are close enough to be rendered without measuring. */
  ahead?: number;
};

/** Number of rows that are rendered immediately. A short card has no more. */
const FIRST = 3;

/**
 * Rows with dividers. In a long card, further rows are rendered one at a time when the cleaner scrolls near them, because rendering several
 * at once would make a slow phone stutter.
 */
export function Rows<Item>({ items, Row, rowHeight, from = 0, ahead = 0 }: RowsProps<Item>) {
  /** Undefined while the remaining rows are far away. */
  const [aheadOfRest, setAheadOfRest] = useState<number>();
  const next = from === 0 ? FIRST : from + 1;
  return (
    <>
      {items.slice(from, next).map((item, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a project's payment and its tip have the same id
        <Fragment key={from + i}>
          {from + i > 0 && <BCDivider light />}
          <RecordBoundary of={item}>
            <Row item={item} index={from + i} />
          </RecordBoundary>
        </Fragment>
      ))}
      {next < items.length &&
        (aheadOfRest === undefined ? (
          <Rest height={(items.length - next) * rowHeight} rowHeight={rowHeight} ahead={ahead} onNear={setAheadOfRest} />
        ) : (
          <Rows items={items} Row={Row} rowHeight={rowHeight} from={next} ahead={aheadOfRest} />
        ))}
    </>
  );
}

type RestProps = { height: number; rowHeight: number; ahead: number; onNear: (ahead: number) => void };

/** Placeholder for rows that aren't rendered yet. */
function Rest({ height, rowHeight, ahead, onNear }: RestProps) {
  const scrolling = useContext(ScrollingContext);
  const place = useRef<View>(null);
  const { height: windowHeight } = useWindowDimensions();
  const tell = useEffectEvent(onNear);

  useEffect(() => {
    if (ahead > 0) {
      const timer = setTimeout(() => tell(ahead - 1));
      return () => clearTimeout(timer);
    }
    // Measuring is expensive, so it's only repeated when the cleaner may have reached the placeholder, and then covers several rows.
    let nearAt = Number.POSITIVE_INFINITY;
    const look = () =>
      place.current?.measureInWindow((_x, y) => {
        const distance = y - windowHeight * 1.5;
        if (distance <= 0) tell(Math.floor((windowHeight / 2 - distance) / rowHeight));
        else nearAt = scrolling.offset() + distance;
      });
    look();
    return scrolling.listen((offset) => offset >= nearAt && look());
  }, [scrolling, windowHeight, rowHeight, ahead]);
  return <View ref={place} collapsable={false} style={{ height }} />;
}
