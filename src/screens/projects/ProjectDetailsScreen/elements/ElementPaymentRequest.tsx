/*
 * Shows the status of the latest reimbursement request and opens the screen that fits it.
 */
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { track } from '../../../../services/analytics';
import { navigate } from '../../../../utils/navigation';
import { REIMBURSEMENT_STATUS } from '../../../../utils/payments';
import { ActionElement, ElementIcon } from './frame';

export type ElementPaymenRequestProps = Pick<ProjectState, 'paymentRequests'>;

/** Latest request for reimbursement of the job's expenses, or a link to create one. */
export function ElementPaymentRequest({ paymentRequests }: ElementPaymenRequestProps) {
  const t = useT();
  // Undefined for a missing or an empty list, which leads to the text for adding a request.
  const latest = paymentRequests?.at(-1);

  const handlePressReimbursementOption = () => {
    track('Click on "Reimbursement" item', { mobile: true });
    // Without a request, or with one that is still a draft, the press opens the screen for
    // preparing it. With any other status it opens the details.
    const isOpen = !latest || latest.status?.label === REIMBURSEMENT_STATUS.DRAFT;
    navigate(isOpen ? 'PaymentRequestScreen' : 'PaymentRequestDetailsScreen');
  };

  return (
    <ActionElement
      startIcon={<ElementIcon name="pump-soap" size={18} />}
      text={t('reimbursementStatus.reimbursement')}
      state={latest ? latest.status?.token : t('projectDetailsScreen.addARequest')}
      onPress={handlePressReimbursementOption}
    />
  );
}
