import { BCDivider } from '@brcv/brindlecove-shared-react';
import { type ComponentType, Fragment, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { RecordBoundary } from '../../../../components/RecordBoundary';
import { ScrollingContext } from './scrolling';

type RowsProps<Item> = {
  items: readonly Item[];
  Row: ComponentType<{ item: Item; index: number }>;
  /** About how high a row is with its line. */
  rowHeight: number;
  from?: number;
  /** How many more rows are near enough to be drawn without a look. */
  ahead?: number;
};

/** What a short card has is there at once. */
const FIRST = 3;

/**
 * Rows with lines between them. In a long card those further down are drawn once the cleaner comes near,
 * one at a time: more at once would make a slow phone stutter.
 */
export function Rows<Item>({ items, Row, rowHeight, from = 0, ahead = 0 }: RowsProps<Item>) {
  /** Unknown as long as the rest is far. */
  const [aheadOfRest, setAheadOfRest] = useState<number>();
  const next = from === 0 ? FIRST : from + 1;
  return (
    <>
      {items.slice(from, next).map((item, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a project's payment and its tip have the same number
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

/** Keeps the room of rows that nobody can see yet. */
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
    // Measuring is dear: it is done again only when the place may have been reached, and then for several rows.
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
