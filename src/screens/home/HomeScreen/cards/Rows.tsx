import { BCDivider } from '@brcv/brindlecove-shared-react';
import { type ComponentType, Fragment, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { ScrollingContext } from './scrolling';

type RowsProps<Item> = {
  items: readonly Item[];
  Row: ComponentType<{ item: Item; index: number }>;
  /** About how high a row is with its line. */
  rowHeight: number;
  from?: number;
};

/** What a short card has is there at once. */
const FIRST = 3;

/**
 * Rows with lines between them. In a long card those further down are drawn once the cleaner comes near,
 * one at a time: more at once would make a slow phone stutter.
 */
export function Rows<Item>({ items, Row, rowHeight, from = 0 }: RowsProps<Item>) {
  const [isRestNear, setIsRestNear] = useState(false);
  const next = from === 0 ? FIRST : from + 1;
  return (
    <>
      {items.slice(from, next).map((item, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a project's payment and its tip have the same number
        <Fragment key={from + i}>
          {from + i > 0 && <BCDivider light />}
          <Row item={item} index={from + i} />
        </Fragment>
      ))}
      {next < items.length &&
        (isRestNear ? (
          <Rows items={items} Row={Row} rowHeight={rowHeight} from={next} />
        ) : (
          <Rest height={(items.length - next) * rowHeight} onNear={() => setIsRestNear(true)} />
        ))}
    </>
  );
}

/** Keeps the room of rows that nobody can see yet. */
function Rest({ height, onNear }: { height: number; onNear: () => void }) {
  const scrolling = useContext(ScrollingContext);
  const place = useRef<View>(null);
  const { height: windowHeight } = useWindowDimensions();
  const tell = useEffectEvent(onNear);

  useEffect(() => {
    // Measuring is dear: it is done again only when the place may have been reached.
    let nearAt = Number.POSITIVE_INFINITY;
    const look = () =>
      place.current?.measureInWindow((_x, y) => {
        const distance = y - windowHeight * 1.5;
        if (distance <= 0) tell();
        else nearAt = scrolling.offset() + distance;
      });
    look();
    return scrolling.listen((offset) => offset >= nearAt && look());
  }, [scrolling, windowHeight]);
  return <View ref={place} collapsable={false} style={{ height }} />;
}
