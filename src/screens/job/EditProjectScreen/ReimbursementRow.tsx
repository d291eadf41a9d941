import { BCActionInput, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { GenericPill } from '../../../components/GenericPill';
import { useT } from '../../../hooks/useT';
import type { PaymentRequest, PaymentRequestStatus } from '../../../services/projects';
import { formatMoney } from '../../../utils/money';
import { navigate } from '../../../utils/navigation';
import { REIMBURSEMENT_STATUS } from '../../../utils/payments';
import { projectDetailsScreenTestIds as ids } from '../../../utils/projectTestIds';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

const reimbursementStatusColor: Readonly<Record<PaymentRequestStatus['label'], string>> = {
  pending: themeColors.gray,
  draft: themeColors.gray,
  accepted: themeColors.green,
  rejected: themeColors.red,
  canceled: themeColors.red,
};

/** Row for the cleaner's expenses, with the status of the latest reimbursement request. */
export function ReimbursementRow({ paymentRequests }: { paymentRequests?: readonly PaymentRequest[] | null }) {
  const t = useT();
  const latest = paymentRequests?.at(-1);
  const isDraft = latest?.status?.label === REIMBURSEMENT_STATUS.DRAFT;

  const endText = () => {
    if (!latest) return t('projectDetailsScreen.addARequest');
    if (isDraft) return t('inventory.itemsCount', { count: latest.draft?.items?.length ?? 0 });
    return `${latest.currencySymbol ?? ''}${latest.totalAmount === undefined ? '' : formatMoney(latest.totalAmount)}`;
  };

  return (
    <BCActionInput
      {...setTestId(ids.REQUEST_REIMBURSEMENT)}
      style={styles.row}
      onPress={() => navigate(!latest || isDraft ? 'PaymentRequestScreen' : 'PaymentRequestDetailsScreen')}
    >
      <View style={styles.content}>
        <BCText style={styles.text}>{t('reimbursementStatus.reimbursement')}</BCText>
        {latest?.status && (
          <GenericPill alignSelf="center" mt="0" bg={reimbursementStatusColor[latest.status.label]} title={latest.status.token} />
        )}
        <BCText textStyle="caption">{endText()}</BCText>
      </View>
    </BCActionInput>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, paddingVertical: 10 },
  // The amount moves below the text if there isn't enough space.
  content: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 8,
    marginRight: 4,
  },
  text: { marginLeft: 2, marginRight: 'auto' },
});
