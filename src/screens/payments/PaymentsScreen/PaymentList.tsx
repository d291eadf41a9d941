import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomInset } from '../../../components/BottomInset';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { LongList } from '../../../components/LongList';

type PaymentListProps<Row> = {
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row, index: number) => ReactElement;
  /** Scrolls with the rows. */
  header: ReactNode;
  whenEmpty: ReactElement;
  isLoading: boolean;
  hasFailed: boolean;
  hasMore?: boolean;
  reload: () => void;
  refresh: () => Promise<void>;
  loadMore?: () => void;
};

export function PaymentList<Row>({ rows, keyOf, renderRow, header, whenEmpty, isLoading, hasFailed, ...list }: PaymentListProps<Row>) {
  const { hasMore = false, reload, refresh, loadMore = () => {} } = list;
  const shown = isLoading ? [] : rows;

  const end = () => {
    if (isLoading) return <Loader fullScreen={false} py="4" />;
    return rows.length === 0 && <View style={styles.instead}>{hasFailed ? <LoadFailed reload={reload} /> : whenEmpty}</View>;
  };

  return (
    <LongList
      data={shown}
      keyExtractor={keyOf}
      renderItem={(row, index) => <View style={styles.row}>{renderRow(row, index)}</View>}
      rowHeight={84}
      unfolds
      header={<View style={styles.header}>{header}</View>}
      footer={
        <View style={styles.footer}>
          {end()}
          <BottomInset />
        </View>
      }
      onRefresh={refresh}
      moreAfter={shown.length > 0 && (hasMore || hasFailed) && { load: hasMore ? loadMore : reload, hasFailed }}
      endDistance={0.4}
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: 8, padding: 8 },
  row: { paddingHorizontal: 8 },
  footer: { paddingBottom: 16 },
  instead: { paddingTop: 24 },
});
