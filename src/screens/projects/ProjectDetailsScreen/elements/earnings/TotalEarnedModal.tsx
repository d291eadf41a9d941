/*
 * Dialog that splits the total earned for a job into project payment, bonus and tip. The parent
 * owns the visibility: the backdrop and the button just call `onClose`. Nothing is added up here,
 * so the total and its parts have to match when they are passed in.
 */
import { BCButton, BCDivider, BCText, type BCTextProps } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { InformationModal } from '../../../../../components/modals/InformationModal';
import { useT } from '../../../../../hooks/useT';

export type TotalEarnedModalProps = {
  isVisible: boolean;
  onClose: () => void;
  totalAmountEarning?: string;
  projectAmountEarning?: string;
  /**
   * Inserted into the price text as it is, not looked up as a key.
   */
  projectTypeTranslatedKey?: string;
  /**
   * Null, undefined or an empty string hides the line about the time.
   */
  projectTimeSpentEarning?: string | null;
  performanceBonusAmountEarning?: string;
  tippingAmountEarning?: string;
  /**
   * Follows the project type on the same line. Null prints nothing there.
   */
  priceLocalized: string | null;
};

/** Parts of the total. The server has already formatted all amounts. */
export function TotalEarnedModal({
  isVisible,
  onClose,
  totalAmountEarning,
  projectAmountEarning,
  projectTypeTranslatedKey: projectType,
  projectTimeSpentEarning,
  performanceBonusAmountEarning,
  tippingAmountEarning,
  priceLocalized,
}: TotalEarnedModalProps) {
  const t = useT();
  // Without a total there is no dialog, even if `isVisible` is true.
  if (!totalAmountEarning) return null;
  return (
    <InformationModal isVisible={isVisible} onBackdropPress={onClose}>
      <BCText textStyle="title1">{t('totalEarnedModal.title')}</BCText>
      <Amount textStyle="headline1" mt="3" label={t('totalEarnedModal.totalAmount')} amount={totalAmountEarning} />
      <BCDivider my="0" pt="2" />
      <Amount label={t('totalEarnedModal.projectPayment')} amount={projectAmountEarning} />
      <BCText textStyle="body2" mt="2">
        {t('projectDetailsScreen.projectTypePrice', { projectType })} {priceLocalized}
      </BCText>
      {projectTimeSpentEarning ? (
        <BCText textStyle="body2" mt="2">
          {t('totalEarnedModal.totalTimeSpent')} {projectTimeSpentEarning}
        </BCText>
      ) : null}
      <Amount mt="3" label={t('totalEarnedModal.performanceBonus')} amount={performanceBonusAmountEarning} />
      <Amount label={t('totalEarnedModal.tipping')} amount={tippingAmountEarning} />
      <BCButton thin alignSelf="center" mt="24px" onPress={onClose}>
        {t('ok')}
      </BCButton>
    </InformationModal>
  );
}

/**
 * Without an amount, the row keeps its label and leaves the value empty.
 */
type AmountProps = Pick<BCTextProps, 'textStyle' | 'mt'> & { label: string; amount?: string };

/**
 * Both texts get the same style and top margin, so that label and amount stay level. The total
 * overrides the defaults to stand out from its parts.
 */
const Amount = ({ label, amount, textStyle = 'body2', mt = '2' }: AmountProps) => (
  <View style={styles.row}>
    <BCText textStyle={textStyle} mt={mt} style={styles.label}>
      {label}
    </BCText>
    <BCText textStyle={textStyle} mt={mt}>
      {amount}
    </BCText>
  </View>
);

/**
 * Only the label may shrink, so a long translation wraps while the amount keeps its width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1 },
});
