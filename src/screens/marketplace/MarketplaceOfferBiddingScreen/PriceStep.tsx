import { BCDivider, BCErrorMessage, BCMoney, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { InfoText } from '../../../components/InfoText';
import { QuestionCircle } from '../../../components/QuestionCircle';
import { RadioButtons } from '../../../components/RadioButtons';
import { TaxSection } from '../../../components/TaxSection';
import { useT } from '../../../hooks/useT';
import type { SelectedMarketplaceRequest } from '../../../reducers/selectedMarketplaceRequest';
import { ChargeTypes, chargeTypeText } from '../../../utils/bidding';
import { marketplaceOfferBiddingScreenTestIds as ids } from '../../../utils/marketplaceTestIds';
import { formatBound, formatMoney } from '../../../utils/money';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { capitalize } from '../../../utils/wording';
import type { BidForm } from './useBidForm';

type PriceStepProps = { offer: SelectedMarketplaceRequest; form: BidForm; showErrors: boolean; submit: () => void };

const chargeTypes = [
  { type: ChargeTypes.FLAT, testId: ids.CHARGE_TYPE_FLAT },
  { type: ChargeTypes.HOURLY, testId: ids.CHARGE_TYPE_HOURLY },
];

export function PriceStep({ offer, form, showErrors, submit }: PriceStepProps) {
  const t = useT();
  const text = (key: string, values?: Record<string, string | number | null>) => t(`marketplaceFlow.bidding.${key}`, values);
  const { price, chargeType, setChargeType, share, priceError, revenue = 0 } = form;
  const { bidMin, bidMax } = offer;
  const currency = offer.currency ?? '';
  const isNewOffer = offer.offerType === 'pending';
  const isPriceWrong = showErrors && priceError !== undefined;
  return (
    <>
      <View style={styles.box}>
        <View style={styles.bid}>
          <BCText textStyle="headline1">{text('iBid')}</BCText>
          <View style={styles.price}>
            <BCMoney
              {...setTestId(ids.BID_VALUE_INPUT)}
              unit={offer.currency || '$'}
              price={price}
              setDisplayPrice={form.setPrice}
              placeholder="0.00"
              error={isPriceWrong}
              returnKeyType="next"
              blurOnSubmit={false}
              // A larger font would cut off a price of 1,000 or more.
              maxFontSizeMultiplier={1.3}
              onSubmitEditing={submit}
              style={[styles.input, !isPriceWrong && styles.greyEdge]}
            />
          </View>
          <View style={styles.chargeTypes}>
            {chargeTypes.map(({ type, testId }) => (
              <RadioButtons
                key={type}
                error={showErrors && !chargeType}
                options={[
                  {
                    label: capitalize(chargeTypeText(type, t)),
                    value: chargeType === type,
                    onPress: () => setChargeType(type),
                    testId,
                  },
                ]}
              />
            ))}
          </View>
        </View>
        <View style={styles.errors}>
          <BCErrorMessage show={showErrors} message={priceError} mt="0" style={styles.error} />
          <BCErrorMessage show={showErrors && !chargeType} message={t('fieldIsRequired')} mt="0" style={styles.error} />
        </View>
        <View style={styles.received}>
          <BCText textStyle="headline1" style={styles.label}>
            {text('iReceive')}
          </BCText>
          <View style={styles.share}>
            <BCText textStyle="headline1">{`${currency}${Number(share) === 0 ? '0' : formatMoney(share)}`}</BCText>
            {chargeType && <BCText textStyle="body2">{capitalize(chargeTypeText(chargeType, t))}</BCText>}
          </View>
          <QuestionCircle modalText={text('feeTooltip')} />
        </View>
        <BCDivider light />
        <TaxSection
          isUSTaxableOffer={offer.isUSTaxableOffer}
          currency={offer.currency}
          propertyState={offer.propertyState}
          salesTaxValue={form.salesTax}
          cleanerPrice={share}
          loadingTaxes={form.loadingTaxes}
          isChargeTypeValid={chargeType !== undefined}
        />
        {chargeType && (
          <View>
            <BCText textStyle="title2" color="main">{`${currency}${formatMoney(revenue)}`}</BCText>
            <BCText textStyle="headline1">{`${text('revenuePerMonth')} (${t('estimatedAbreviation')})`}</BCText>
            <BCText textStyle="body2">{text(isNewOffer ? 'enterYourBidToSee' : 'basedOnNumberOfProjects')}</BCText>
          </View>
        )}
      </View>
      {chargeType === ChargeTypes.FLAT && offer.bidStatus && (
        <InfoText
          mt="2"
          text={`${text('suggestedBidEstimations', { currency, bidMin: formatBound(bidMin), bidMax: formatBound(bidMax) })} ${text('basedOn')}`}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  box: { padding: 8, borderRadius: 4, backgroundColor: themeColors.lightGreyCard },
  bid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  price: { width: 120 },
  input: { height: 40, borderWidth: 0.8, borderRadius: 4, backgroundColor: themeColors.white },
  greyEdge: { borderColor: themeColors.greyDark },
  chargeTypes: { flexGrow: 1, gap: 8 },
  errors: { flexDirection: 'row', gap: 8, minHeight: 24, paddingVertical: 4 },
  error: { flex: 1 },
  // No gap, so that the amount is aligned with those of `TaxSection`.
  received: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
  share: { alignItems: 'flex-end' },
});
