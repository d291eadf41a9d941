/*
 * Renders one inventory item as a row with its name and a control for its quantity. Items tracked
 * as `precise` get a number stepper that reports changes directly through `onChange`. Any other
 * tracking type gets a button that shows the current level and calls `openLevels`, which leaves
 * the choice to the parent. The row holds no state: the quantity comes in with `item` and changes
 * go out through the callbacks.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { GetServerTranslation } from '../../../components/GetServerTranslation';
import { NumericStepper } from '../../../components/NumericStepper';
import { useT } from '../../../hooks/useT';
import type { InventoryItem } from '../../../services/job';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { capitalize } from '../../../utils/wording';

type InventoryItemRowProps = {
  item: InventoryItem;
  /** Whether the missing quantity prevents the job from being completed. */
  isUnreported: boolean;
  /**
   * The list's header passes the same key to its own `GetServerTranslation`, while the one in the
   * row has its button turned off.
   */
  masterKey: string;
  onChange: (quantity: number | string) => void;
  openLevels: () => void;
};

export function InventoryItemRow({ item, isUnreported, masterKey, onChange, openLevels }: InventoryItemRowProps) {
  const { id, name, tracking_type, quantity } = item;
  return (
    <View {...setTestId(`inventory-item-${id}`, false)} style={styles.row}>
      <View style={styles.name}>
        <GetServerTranslation text={name} masterKey={masterKey} showButtonRule={false} textColor={isUnreported ? 'error' : 'text'} />
      </View>
      {tracking_type === 'precise' ? (
        <NumericStepper
          numbersOnly
          value={quantity}
          highlightError={isUnreported}
          testIDPostfix={`inventory-${id}`}
          onValueChange={onChange}
        />
      ) : (
        <LevelButton level={quantity} isUnreported={isUnreported} testId={`inventory-level-${id}`} onPress={openLevels} />
      )}
    </View>
  );
}

type LevelButtonProps = { level: InventoryItem['quantity']; isUnreported: boolean; testId: string; onPress: () => void };

/**
 * A null level has no translation key, so only the arrow is shown then. Otherwise a level such as
 * 'low' is looked up as `quantities.low` and capitalized. The arrow turns red for an unreported
 * item, which keeps the highlight visible even without a label.
 */
function LevelButton({ level, isUnreported, testId, onPress }: LevelButtonProps) {
  const t = useT();
  return (
    <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" style={styles.level} onPress={onPress}>
      {level !== null && <BCText>{capitalize(t(`quantities.${level}`))}</BCText>}
      <Icon name="angle-right" size={18} color={isUnreported ? themeColors.red : themeColors.midGrey} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: themeColors.grey,
    backgroundColor: themeColors.white,
  },
  name: { flexShrink: 1, maxWidth: '60%' },
  level: { minWidth: 80, minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
});
