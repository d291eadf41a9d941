/*
 * Shows what the cleaner gets from an entered fee, or a "not bidding" pill if there is none. It is
 * recalculated from `amount` on each render, so it follows the typing in `TemplateForm`. A press
 * on the title opens an explanation of the fee in the shared modal.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useGenericModal } from '../../../../hooks/useGenericModal';
import { useT } from '../../../../hooks/useT';
import type { Amount } from '../../../../services/instantBids';
import { formatMoney } from '../../../../utils/money';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { FEE } from '../steps';
import { instantBidsTestIds as ids } from '../testIds';
import { isEntered } from '../wizard';

/**
 * `amount` may be a string or a number, so it is converted before the multiplication. It is in the
 * unit that `chargeWord` names: with a 5% share, 100 per project shows 95, and 25 per hour shows
 * 23.75 per hour. Extra fees aren't included, unlike in the preview.
 */
type WillReceiveProps = { amount: Amount; currencySymbol: string; chargeWord: string };

/** The fee minus Zelmo's share. */
export function WillReceive({ amount, currencySymbol, chargeWord }: WillReceiveProps) {
  const t = useT();
  const { openModal, closeModal } = useGenericModal();
  // The modal gets `closeModal` as its own `close` callback, as it is opened through the hook and
  // not rendered here.
  const handleQuestionPress = () => openModal({ description: t('marketplaceFlow.bidding.feeTooltip'), close: closeModal });
  return (
    <View style={styles.column}>
      <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={handleQuestionPress} {...setTestId(ids.I_WILL_RECEIVE_TOOLTIP)}>
        <BCText textStyle="headline1">
          {t('instantBidsSettings.card2.recieveTitle')} <Icon name="circle-question" size={12} color={themeColors.midGrey} />
        </BCText>
      </TouchableOpacity>
      <View style={styles.price}>
        {isEntered(amount) ? (
          <BCText textStyle="title4" color={themeColors.bidBanners.purple}>
            {currencySymbol}
            {formatMoney(Number(amount) * (1 - FEE))}
          </BCText>
        ) : (
          <BCText textStyle="caption2" color="white" style={styles.pill}>
            {t('instantBidsSettings.card2.notBidding')}
          </BCText>
        )}
      </View>
      <BCText textStyle="body2">{chargeWord}</BCText>
    </View>
  );
}

/**
 * `minHeight` in `price` reserves the same room for the amount and the smaller pill, so the text
 * below doesn't jump when one replaces the other.
 */
const styles = StyleSheet.create({
  column: { width: '42%', gap: 4 },
  price: { minHeight: 44, alignItems: 'flex-start', justifyContent: 'center' },
  pill: { overflow: 'hidden', paddingHorizontal: 8, paddingVertical: 2, borderRadius: 12, backgroundColor: themeColors.gray },
});
