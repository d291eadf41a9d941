import { BCActionInput } from '@brcv/brindlecove-shared-react';
import { StyleSheet } from 'react-native';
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
      text={t('reimbursementStatus.reimbursement')}
      endBadgeText={latest?.status?.token}
      endBadgeStyle={latest?.status && { backgroundColor: reimbursementStatusColor[latest.status.label] }}
      endText={endText()}
      style={styles.row}
      onPress={() => navigate(!latest || isDraft ? 'PaymentRequestScreen' : 'PaymentRequestDetailsScreen')}
    />
  );
}

const styles = StyleSheet.create({ row: { minHeight: 48, paddingVertical: 10 } });
