import { BCText } from '@brcv/brindlecove-shared-react';
import { useT } from '../../../../hooks/useT';
import type { PaymentItem } from '../../../../services/payments';
import { capitalize } from '../../../../utils/wording';

export const PaymentHistoryCardLeftComponent = ({ price, date }: { price: string; date: string | null }) => (
  <>
    <BCText textAlign="center">{price}</BCText>
    <BCText textStyle="body2" color="gray" textAlign="center">
      {date}
    </BCText>
  </>
);

type RightProps = { name: string | null; status: string | null; projectId: PaymentItem['id'] };

export function PaymentHistoryCardRightComponent({ name, status, projectId }: RightProps) {
  const t = useT();
  return (
    <>
      <BCText>{name}</BCText>
      <BCText textStyle="body2" color="gray">
        {status && capitalize(t(`paymentScreen.${status}`))}
      </BCText>
      <BCText textStyle="body2" color="gray">
        {(projectId ?? '-') === '-' ? '-' : `#${projectId}`}
      </BCText>
    </>
  );
}
