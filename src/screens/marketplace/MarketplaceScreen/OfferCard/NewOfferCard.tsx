/*
 * Shows an offer that awaits an answer, with a button to reject it and one to bid. Pressing the
 * details opens the offer, while the buttons hand their work to the caller: rejecting passes the
 * whole offer, and bidding passes its id and whether an admin created it. Both callbacks are
 * optional, and a press without one does nothing. While the account link loads, a spinner replaces
 * the bid label.
 */
import { BCButton } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useT } from '../../../../hooks/useT';
import { marketplaceScreenTestIds as ids } from '../../../../utils/marketplaceTestIds';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import type { OfferCardProps } from '.';
import { CardBody } from './CardBody';
import { CardFrame } from './CardFrame';
import { cardTestIds } from './cardTestIds';

export function NewOfferCard({
  offer,
  testIdIndex,
  onOfferPress,
  goToOfferBiddingScreen,
  showRejectOfferModal,
  loadingAccountLink = false,
}: OfferCardProps) {
  const t = useT();
  const { card, part } = cardTestIds(testIdIndex);
  return (
    <CardFrame>
      <CardBody offer={offer} testId={card} onPress={onOfferPress} />
      <View style={styles.buttons}>
        <BCButton {...setTestId(part(ids.REJECT_OFFER))} thin outlined style={styles.button} onPress={() => showRejectOfferModal?.(offer)}>
          {t('marketplaceFlow.bidding.reject')}
        </BCButton>
        <BCButton
          {...setTestId(part(ids.BID_NOW))}
          thin
          style={styles.button}
          onPress={() => goToOfferBiddingScreen?.(offer.id, offer.isCreatedByAdmin)}
        >
          {loadingAccountLink ? <ActivityIndicator size="small" color={themeColors.white} /> : t('marketplaceFlow.bidding.bidNow')}
        </BCButton>
      </View>
    </CardFrame>
  );
}

/**
 * Two buttons of 48% leave 4% between them: of 300, each takes 144 and the gap is 12.
 */
const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: 8,
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderTopColor: themeColors.greyDark,
  },
  button: { width: '48%', marginBottom: 8, paddingHorizontal: 8 },
});
