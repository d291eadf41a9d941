import { BCDivider } from '@brcv/brindlecove-shared-react';
import { type ComponentType, Fragment, useEffect, useState } from 'react';
import { View } from 'react-native';

type RowsProps<Item> = {
  items: readonly Item[];
  Row: ComponentType<{ item: Item; index: number }>;
  /** About how high a row is with its line. */
  rowHeight: number;
  from?: number;
};

const atOnce = 8;

/** Rows with lines between them. Those further down are drawn a little later, a few at a time: a long card holds nothing up. */
export function Rows<Item>({ items, Row, rowHeight, from = 0 }: RowsProps<Item>) {
  const [isRestDrawn, setIsRestDrawn] = useState(false);
  const next = from + atOnce;
  const hasRest = items.length > next;

  useEffect(() => {
    if (!hasRest) return;
    const timer = setTimeout(() => setIsRestDrawn(true), 50);
    return () => clearTimeout(timer);
  }, [hasRest]);

  return (
    <>
      {items.slice(from, next).map((item, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a project's payment and its tip have the same number
        <Fragment key={from + i}>
          {from + i > 0 && <BCDivider light />}
          <Row item={item} index={from + i} />
        </Fragment>
      ))}
      {hasRest &&
        (isRestDrawn ? (
          <Rows items={items} Row={Row} rowHeight={rowHeight} from={next} />
        ) : (
          <View style={{ height: (items.length - next) * rowHeight }} />
        ))}
    </>
  );
}
