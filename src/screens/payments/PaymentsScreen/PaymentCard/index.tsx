import type { PaymentItem } from '../../../../services/payments';
import { asSent } from '../../../../utils/money';
import { ExpandablePaymentCard } from './ExpandablePaymentCard';
import { getLineColor } from './lineColor';
import { PaymentHistoryCardDetailedComponent } from './PaymentHistoryCardDetailedComponent';
import { PaymentHistoryCardLeftComponent, PaymentHistoryCardRightComponent } from './PaymentSides';

export const PaymentCard = ({ paymentItem }: { paymentItem: PaymentItem }) => (
  <ExpandablePaymentCard
    subject={paymentItem}
    lineColor={getLineColor(paymentItem.status)}
    LeftComponent={
      <PaymentHistoryCardLeftComponent price={asSent(paymentItem.currency, paymentItem.amount)} date={paymentItem.formatted_payment_date} />
    }
    RightComponent={
      <PaymentHistoryCardRightComponent name={paymentItem.customer_name} status={paymentItem.status} projectId={paymentItem.id} />
    }
    DetailsComponent={<PaymentHistoryCardDetailedComponent paymentItem={paymentItem} />}
  />
);
