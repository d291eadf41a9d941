/*
 * Lets the cleaner enter a quantity for each inventory item and save them together. The quantities
 * aren't kept here: the rows and the level selector call `setQuantity` of the `report` that is
 * passed in, and the changed `items` come back through it. Local state covers only the level
 * selector, a single modal that serves all rows and learns its item when a row opens it. The
 * highlights for missing quantities are derived on each render, so they follow the entries without
 * any extra step.
 */
import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GetServerTranslation } from '../../../components/GetServerTranslation';
import { LongList } from '../../../components/LongList';
import { MandatoryPill } from '../../../components/MandatoryPill';
import { ParsedText } from '../../../components/ParsedText';
import { Styles } from '../../../components/Styles';
import { useT } from '../../../hooks/useT';
import type { InventoryItem } from '../../../services/job';
import { isReported } from '../../../utils/inventory';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { InventoryItemRow } from './InventoryItemRow';
import { ModalSelector } from './ModalSelector';
import type { InventoryWork } from './useInventoryReport';

type InventoryReportProps = {
  report: InventoryWork;
  projectId: number | null;
  /** Highlights missing quantities, after an attempt to complete the job without them. */
  isCompletingProject: boolean;
  isInventoryMandatory: boolean;
  /**
   * Goes straight to `LongList` together with `onTopIndex`, so that the parent can restore the
   * scroll position when the form is mounted again.
   */
  initialIndex?: number;
  onTopIndex: (index: number) => void;
};

/**
 * Each level is both the quantity that gets stored and the end of a translation key: 'low' is
 * stored as it is and shown as `quantities.low`. A level added here needs a text under that key.
 */
const levels = ['full', 'high', 'medium', 'low', 'empty'];

/** Form for the quantities. `InventoryReportDetails` is the read-only version. */
export function InventoryReport({ report, projectId, isCompletingProject, isInventoryMandatory, ...list }: InventoryReportProps) {
  const t = useT();
  const { bottom } = useSafeAreaInsets();
  const { items, setQuantity, isSaving, save } = report;
  // The item as it was when its row was pressed. Each press replaces it, so the selector opens
  // with the current level marked.
  const [selectedItem, setSelectedItem] = useState<InventoryItem>();
  // Separate from `selectedItem`, which stays set on closing, so the title still has a name while
  // the modal disappears.
  const [isSelectorOpen, setIsSelectorOpen] = useState(false);

  // Opening the form counts as unsaved work, so the back arrow asks until the next save, even if nothing was entered.
  const raiseFlag = useEffectEvent(() => report.setHasUnsavedWork(true));
  // Runs on mounting, and `useEffectEvent` reads `report` without making it a dependency. If it
  // were one, the effect could run again after a save and raise the flag that the save had just
  // cleared.
  useEffect(() => raiseFlag(), []);

  const masterKey = `inventoryReportStarted_${projectId}`;
  // With two required items that have no quantity, the count below is 2 after an attempt to
  // complete the job, and 1 once either of them is filled in. At 0 the warning goes away. Before
  // such an attempt, or if the inventory is optional, no item is highlighted.
  const isUnreported = (item: InventoryItem) => isCompletingProject && isInventoryMandatory && !isReported(item);
  const unreportedCount = items.filter(isUnreported).length;

  return (
    <View style={Styles.flexGrow}>
      <LongList
        {...list}
        data={items}
        keyExtractor={({ id }) => String(id)}
        // Prevents the list from reusing a focused field for another item.
        typeOf={({ id }) => String(id)}
        rowHeight={64}
        header={
          <View style={styles.header}>
            <GetServerTranslation
              withoutText
              text={String(projectId)}
              buttonPosition="top"
              buttonBackground="white"
              masterKey={masterKey}
            />
            <View style={styles.caption}>
              <BCText textStyle="caption">
                {items.length === 1 ? t('InventoryTab.oneItem') : t('InventoryTab.amountItems', { amount: items.length })}
              </BCText>
              {isInventoryMandatory && <MandatoryPill alignSelf="center" mt="0" />}
            </View>
            {unreportedCount > 0 && <MissingQuantities count={unreportedCount} />}
          </View>
        }
        footer={<View style={{ height: 10 }} />}
        renderItem={(item) => (
          <InventoryItemRow
            item={item}
            isUnreported={isUnreported(item)}
            masterKey={masterKey}
            onChange={(quantity) => setQuantity(item.id, quantity)}
            openLevels={() => {
              // React applies both updates in the same render, so the selector doesn't open with
              // the previous item's name and level.
              setSelectedItem(item);
              setIsSelectorOpen(true);
            }}
          />
        )}
      />
      <View style={[styles.foot, { paddingBottom: 10 + bottom }]}>
        <BCButton {...setTestId('inventory-save')} thin fullwidth disabled={isSaving} onPress={save}>
          {isSaving ? <ActivityIndicator size="small" color="white" /> : t('save')}
        </BCButton>
      </View>
      <ModalSelector
        show={isSelectorOpen}
        close={() => setIsSelectorOpen(false)}
        title={t('inventory.selectQuantity', { name: selectedItem?.name })}
        items={levels.map((value) => ({ value, label: t(`quantities.${value}`) }))}
        selected={selectedItem?.quantity}
        onValueChange={(level) => selectedItem && setQuantity(selectedItem.id, level)}
      />
    </View>
  );
}

/**
 * The texts for one and for several items name their placeholder differently, `count` and
 * `number`, so they can't share one call. The caller renders this only for a count above zero.
 */
function MissingQuantities({ count }: { count: number }) {
  const t = useT();
  return (
    <>
      <View style={styles.warning}>
        <Icon name="triangle-exclamation" size={20} color={themeColors.white} />
        <ParsedText color="white" style={styles.text}>
          {t('inventoryRequired.AddItemsBeforeCompleting')}
        </ParsedText>
      </View>
      <View style={styles.missing}>
        <Icon name="triangle-exclamation" size={16} color={themeColors.redError} />
        <BCText color="error">
          {count === 1
            ? t('editProjectScreen.checklist.itemsAreNotCompleted', { count })
            : t('inventory.itemsNotCompleted', { number: count })}
        </BCText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8, padding: 12 },
  caption: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 4, backgroundColor: themeColors.warning },
  text: { flex: 1 },
  missing: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  foot: { paddingTop: 10, paddingHorizontal: 16, backgroundColor: themeColors.white },
});
