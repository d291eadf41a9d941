/*
 * Lists inventory items with their quantities as plain text. It serves the inventory of an
 * inspected cleaning, and also the cleaner's own inventory before the job starts and after it is
 * completed. Where `isReported` is false, a text takes the place of the value; otherwise the
 * number or the capitalized level is shown.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GetServerTranslation } from '../../../components/GetServerTranslation';
import { LongList } from '../../../components/LongList';
import { useT } from '../../../hooks/useT';
import type { InventoryItem } from '../../../services/job';
import { isReported } from '../../../utils/inventory';
import { themeColors } from '../../../utils/themeColors';
import { capitalize } from '../../../utils/wording';

type InventoryReportDetailsProps = { items?: readonly InventoryItem[]; projectId: number | null };

/**
 * A missing list counts as empty, which `InspectedReport` relies on when it has neither a
 * checklist nor an inventory.
 */
export function InventoryReportDetails({ items = [], projectId }: InventoryReportDetailsProps) {
  const t = useT();
  // There is no button bar below this list, so its footer includes the safe-area inset. With an
  // inset of 34 it is 44 high, and the last row can be scrolled clear of the screen's edge.
  const { bottom } = useSafeAreaInsets();
  // Differs from the key of the editable form, so the two views of a project don't share one.
  const masterKey = `inventoryReportNonStarted_${projectId}`;
  return (
    <LongList
      data={items}
      keyExtractor={({ id }) => String(id)}
      rowHeight={48}
      header={
        <View style={styles.header}>
          <GetServerTranslation withoutText text={String(projectId)} buttonPosition="top" buttonBackground="white" masterKey={masterKey} />
          <BCText textStyle="caption">{t('inventory.yourProjectInventoryReport')}</BCText>
        </View>
      }
      footer={<View style={{ height: 10 + bottom }} />}
      renderItem={(item) => (
        <View style={styles.row}>
          <View style={styles.name}>
            <GetServerTranslation text={item.name} masterKey={masterKey} showButtonRule={false} />
          </View>
          <BCText textStyle="caption">{isReported(item) ? capitalize(String(item.quantity)) : t('inventory.notReported')}</BCText>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: 8, padding: 12 },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: themeColors.grey,
    backgroundColor: themeColors.white,
  },
  name: { flexShrink: 1, maxWidth: '65%' },
});
