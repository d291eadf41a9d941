import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { InfoText } from '../../../../components/InfoText';
import { ParsedText } from '../../../../components/ParsedText';
import { useT } from '../../../../hooks/useT';
import type { PaymentItem } from '../../../../services/payments';
import { asSent } from '../../../../utils/money';
import { openUrl } from '../../../../utils/openUrl';
import { PaymentLogTypeConstants } from '../../../../utils/payments';
import { themeColors } from '../../../../utils/themeColors';
import { DetailedType, getDetailedTypeKey } from './DetailedType';

export function PaymentHistoryCardDetailedComponent({ paymentItem }: { paymentItem: PaymentItem }) {
  const t = useT();
  const { currency, platform_fee, description, property_alias, customer_name, formatted_payment_date: date } = paymentItem;
  const received = asSent(currency, paymentItem.cleaner_amount);
  const isBonus = paymentItem.type === PaymentLogTypeConstants.BONUS.id;
  return (
    <View style={styles.details}>
      <DetailedType keyName={getDetailedTypeKey(paymentItem)} />
      {platform_fee ? <DetailedSection price={asSent(currency, platform_fee)} description={t('salesTax.platformFee')} /> : null}
      {received !== '' && <DetailedSection price={received} description={t('marketplaceFlow.details.iReceive')} />}
      <SalesTax paymentItem={paymentItem} isBonus={isBonus} />
      {description && <Description text={description} />}
      {isBonus && property_alias && customer_name && (
        <Description
          text={t('paymentHistory.performanceBonusDescription', { customerName: customer_name, propertyAlias: property_alias, date })}
        />
      )}
      {paymentItem.status === 'pending' && <ProcessingTimeInfo />}
    </View>
  );
}

function SalesTax({ paymentItem, isBonus }: { paymentItem: PaymentItem; isBonus: boolean }) {
  const t = useT();
  const { currency, is_us_taxable_property, property_state_fee, property_state: state, state_fee_rate, amount_after_fees } = paymentItem;
  if (!is_us_taxable_property || !property_state_fee || !state_fee_rate || !amount_after_fees) return null;
  return (
    <>
      <DetailedSection
        price={asSent(currency, property_state_fee)}
        description={t('salesTax.salesTax', { state, stateFeePercentage: state_fee_rate })}
      />
      <DetailedSection price={asSent(currency, amount_after_fees)} description={t('salesTax.netAfterSalesTax')} />
      <InfoText text={t(isBonus ? 'paymentHistory.infoTooltip' : 'salesTax.salesTaxHasAlready')} />
    </>
  );
}

const DetailedSection = ({ price, description }: { price: string; description: string }) => (
  <View style={styles.section}>
    <BCText textAlign="right" style={styles.price}>
      {price}
    </BCText>
    <BCText style={styles.text}>{description}</BCText>
  </View>
);

function Description({ text }: { text: string }) {
  const t = useT();
  return (
    <View>
      <BCText textStyle="headline1">{t('description')}</BCText>
      <BCText>{text}</BCText>
    </View>
  );
}

/** A press anywhere on the text opens the link in it. */
function ProcessingTimeInfo() {
  const t = useT();
  const info = t('paymentProcessingTimeInfo');
  const [address] = /(https?:\/\/|www\.)[^\s'"<>]+/i.exec(info) ?? [];
  const onPressPaymentProcessingTimeInfo = () => {
    if (address) openUrl(address);
  };
  return (
    <ParsedText
      role="link"
      textStyle="body2"
      textAlign="center"
      color={themeColors.gray2}
      linkColor={themeColors.main}
      onPress={onPressPaymentProcessingTimeInfo}
    >
      {info}
    </ParsedText>
  );
}

const styles = StyleSheet.create({
  details: { gap: 12 },
  section: { flexDirection: 'row', gap: 32 },
  price: { width: '35%' },
  text: { flex: 1 },
});
