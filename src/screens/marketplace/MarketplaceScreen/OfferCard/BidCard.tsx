/*
 * Gives sent, lost and expired bids a common layout: the offer details on top, and a foot with the
 * price, the status and a details button. The wrapping cards choose the sign and the status text,
 * and this one arranges them. The details and the button both call onOfferPress.
 */
import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../../hooks/useT';
import { getPriceString } from '../../../../utils/bidding';
import { marketplaceScreenTestIds as ids } from '../../../../utils/marketplaceTestIds';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import type { OfferCardProps } from '.';
import { CardBody } from './CardBody';
import { CardFrame } from './CardFrame';
import { cardTestIds } from './cardTestIds';

type BidCardProps = OfferCardProps & {
  sign: ReactNode;
  status: string;
  /** Whether the bid was lost or has expired. */
  isOver?: boolean;
};

export function BidCard({ offer, testIdIndex, onOfferPress, sign, status, isOver = false }: BidCardProps) {
  const t = useT();
  // An offer without an id gets no test ids, even if an index was passed. With id 9 and index 2,
  // the parts are named after card 2.
  const { card, part } = cardTestIds(offer.id ? testIdIndex : undefined);
  // Passing undefined for a running bid lets CardFrame's default, white, apply.
  return (
    <CardFrame backgroundColor={isOver ? themeColors.lightGreyCard : undefined}>
      <CardBody offer={offer} testId={card} onPress={onOfferPress} />
      <View style={styles.foot}>
        <View style={styles.bid}>
          <BCText {...setTestId(part(ids.BID_PRICE))} textStyle="headline1">
            {getPriceString(offer, t)}
          </BCText>
          <View style={styles.status}>
            {sign}
            <BCText {...setTestId(part(ids.STATUS))} textStyle="body2" style={styles.statusText}>
              {status}
            </BCText>
          </View>
        </View>
        <BCButton {...setTestId(part(ids.BID_DETAILS))} thin fullwidth outlined={isOver} bg="white" onPress={onOfferPress}>
          {t('marketplaceFlow.details.bidDetails')}
        </BCButton>
      </View>
    </CardFrame>
  );
}

/**
 * The foot paints its own background, so it repeats the frame's bottom radius of 10; square
 * corners would stick out of the rounded frame.
 */
const styles = StyleSheet.create({
  foot: {
    gap: 8,
    padding: 8,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: themeColors.blueCardOffer,
  },
  bid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  status: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 2 },
  statusText: { flexShrink: 1 },
});
