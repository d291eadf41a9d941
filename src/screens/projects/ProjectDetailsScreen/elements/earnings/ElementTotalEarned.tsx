/*
 * Shows the total earned for a job in one row. If the total has extra parts, an info button
 * follows and calls `onOpenModal`. The parent decides what that opens.
 */
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../../../../hooks/useT';
import { projectDetailsScreenTestIds as ids } from '../../../../../utils/projectTestIds';
import { setTestId } from '../../../../../utils/testIds';
import { themeColors } from '../../../../../utils/themeColors';
import { BoxElementList, ElementIcon, LabelAndValue, Line } from '../frame';

export type ElementTotalEarnedProps = {
  totalAmountEarning?: string;
  /** Whether the total includes a bonus or a tip. */
  showAmountRawEarning: boolean;
  onOpenModal: () => void;
};

export function ElementTotalEarned({ totalAmountEarning, showAmountRawEarning, onOpenModal }: ElementTotalEarnedProps) {
  const t = useT();
  // A missing or empty total hides the element, including the button.
  if (!totalAmountEarning) return null;
  // The button is 44 high and sets the height of the row, so the padding shrinks to 3: 3 + 44 + 3
  // = 50. Without the button, `undefined` selects the frame's default of 13.
  return (
    <BoxElementList padding={showAmountRawEarning ? 3 : undefined}>
      <View style={styles.row}>
        <Line
          icon={<ElementIcon name="credit-card" />}
          text={<LabelAndValue label={t('withColon', { label: t('totalEarnedModal.title') })}>{totalAmountEarning}</LabelAndValue>}
        />
        {showAmountRawEarning && (
          <TouchableOpacity {...setTestId(ids.TOTAL_EARNED_INFO_ICON)} accessibilityRole="button" style={styles.info} onPress={onOpenModal}>
            <Icon name="circle-info" size={16} color={themeColors.main} />
          </TouchableOpacity>
        )}
      </View>
    </BoxElementList>
  );
}

/**
 * `info` makes the area for pressing larger than the icon, which is only 16 wide.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  info: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
