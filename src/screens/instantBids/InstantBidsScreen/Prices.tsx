import { BCMoney, BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { track } from '../../../services/analytics';
import type { SizeBid } from '../../../services/instantBids';
import type { ChargeType } from '../../../services/marketplace';
import { ClickOnCleaningFee } from '../../../utils/instantBidEvents';
import { BID_TYPES } from '../../../utils/instantBids';
import { formatBound, formatMoney } from '../../../utils/money';
import { themeColors } from '../../../utils/themeColors';
import { InfoSection } from './InfoSection';
import { NumberedCard } from './NumberedCard';
import { PriceSection } from './PriceSection';
import { isTooLow, rangeOf } from './prices';

type PricesProps = {
  bidType: ChargeType;
  pricesList: readonly SizeBid[];
  suggestedBids: readonly (number | undefined)[];
  minBidValue: number;
  /** Number of bedrooms that is shown first. */
  firstSize: number;
  changePrice: (bedrooms: number, amount: string) => void;
  disabled: boolean;
};

export function Prices({ bidType, pricesList, suggestedBids, minBidValue, firstSize, changePrice, disabled }: PricesProps) {
  const t = useT();
  const [bedroomCount, setBedroomCount] = useState(firstSize);
  const { amount: price, status } = pricesList[bedroomCount] ?? { amount: 0, status: false };
  const isPerProject = bidType === BID_TYPES.FLAT;
  const chargeWord = t(isPerProject ? 'chargeType.perProject' : 'chargeType.perHour');
  const isWrong = isTooLow(price, minBidValue);
  const suggestedBid = isPerProject ? suggestedBids[bedroomCount] : undefined;
  const range = suggestedBid ? rangeOf(suggestedBid) : undefined;

  return (
    <NumberedCard sectionNumber={2} disabled={disabled}>
      <PriceSection
        bedroomCount={bedroomCount}
        setBedroomCount={setBedroomCount}
        maxBedrooms={pricesList.length - 1}
        isBidOn={Boolean(status)}
        disabled={disabled}
      />
      <InfoSection title={t('instantBidsSettings.card2.feeTitle')} infoText={t('instantBidsSettings.card2.feeInfoLink')}>
        <View style={styles.money}>
          <BCMoney
            key={bedroomCount}
            price={price}
            setDisplayPrice={(amount) => changePrice(bedroomCount, amount)}
            accessibilityLabel={t('instantBidsSettings.card2.feeTitle')}
            unit="$"
            placeholder="0.00"
            error={isWrong}
            onFocus={() => track(ClickOnCleaningFee(bedroomCount))}
          />
        </View>
        <BCText textStyle="body2">{chargeWord}</BCText>
        {isWrong && (
          <BCText textStyle="body2" color="redError" textAlign="center">
            {t('ardenic.integration.tooLow')}
          </BCText>
        )}
      </InfoSection>
      {range && (
        <InfoSection title={t('marketplaceFlow.bidding.suggestedBid')} infoText={t('instantBidsSettings.card2.suggestInfoLink')}>
          <BCText textStyle="headline1">{`$${formatBound(range.min)} to $${formatBound(range.max)}`}</BCText>
          <BCText textStyle="body2">{chargeWord}</BCText>
        </InfoSection>
      )}
      <InfoSection title={t('instantBidsSettings.card2.recieveTitle')} infoText={t('marketplaceFlow.bidding.feeTooltip')}>
        {Number(price) === 0 ? (
          <BCText textStyle="headline1">{t('instantBidsSettings.card2.notBidding')}</BCText>
        ) : (
          <>
            <BCText textStyle="headline1" color={themeColors.bidBanners.purple}>
              {`$ ${formatMoney(Number(price) * 0.95)}`}
            </BCText>
            <BCText textStyle="body2">{chargeWord}</BCText>
          </>
        )}
      </InfoSection>
    </NumberedCard>
  );
}

const styles = StyleSheet.create({ money: { alignSelf: 'stretch' } });
