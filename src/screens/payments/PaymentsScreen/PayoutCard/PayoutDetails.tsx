import { BCDivider, BCPaymentCard, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../../hooks/useT';
import { yesOrNo } from '../../../../reducers/serverFields';
import type { Payout, PayoutDetailItem } from '../../../../services/payments';
import { asSent } from '../../../../utils/money';
import { PaymentLogTypeConstants } from '../../../../utils/payments';
import { paymentsScreenTestIds } from '../../../../utils/paymentsTestIds';
import { themeColors } from '../../../../utils/themeColors';
import { fundsFromOtherSources } from './fundsFromOtherSources';

export function PayoutDetails({ payout, details = [] }: { payout: Payout; details?: PayoutDetailItem[] }) {
  const t = useT();
  if (details.length === 0) {
    return (
      <BCText color="gray" textAlign="center" p="3">
        {t('paymentScreen.noDetailsMessage')}
      </BCText>
    );
  }
  return (
    <View style={styles.details}>
      <BCText color="gray" style={styles.heading}>
        {t('paymentScreen.payoutDetails')}
      </BCText>
      {details.map((detail, index) => (
        <BCPaymentCard
          // biome-ignore lint/suspicious/noArrayIndexKey: a project's payment and its tip have no unique field
          key={index}
          disabled
          disableShadow
          lineColor="transparent"
          price={asSent(detail.currency, detail.amount)}
          date={detail.assignment_completed_at}
          name={detail.customer_name}
          status={<ItemStatus detail={detail} />}
          id={detail.project_id}
          testIdPrefix={paymentsScreenTestIds.PAYOUT_DETAILS_PREFIX}
        />
      ))}
      {yesOrNo(payout.funds_from_other_sources) && (
        <>
          <BCDivider my="0" />
          <View style={styles.rest}>
            <BCText color="gray" textAlign="center" style={styles.restAmount}>
              {asSent(payout.currency, fundsFromOtherSources(payout, details))}
            </BCText>
            <BCText color="gray" style={styles.restText}>
              {t('paymentScreen.paymentNotRelated')}
            </BCText>
          </View>
        </>
      )}
    </View>
  );
}

function ItemStatus({ detail: { type, property_alias } }: { detail: PayoutDetailItem }) {
  const t = useT();
  if (type !== PaymentLogTypeConstants.BONUS.id) return <BCText>{property_alias}</BCText>;
  return (
    <View style={styles.bonus}>
      <Icon name="sack-dollar" size={14} color={themeColors.gray} />
      <BCText color="gray" style={styles.bonusText}>
        {[t('projectTypes.bonus'), property_alias].filter(Boolean).join(' - ')}
      </BCText>
    </View>
  );
}

const styles = StyleSheet.create({
  details: { paddingVertical: 8 },
  heading: { marginLeft: '40%' },
  bonus: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  bonusText: { flexShrink: 1 },
  rest: { flexDirection: 'row', paddingVertical: 12 },
  restAmount: { width: '35%' },
  restText: { width: '65%', paddingHorizontal: 16 },
});
