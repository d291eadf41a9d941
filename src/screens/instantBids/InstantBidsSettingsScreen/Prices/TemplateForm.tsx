/*
 * Lets the user enter the fee for one property size and shows next to it what remains after the
 * service's share. The amount lives in the parent's template: an edit or a press on the clear
 * button goes up through `onChangePrice` and comes back as a new `template`. Validation here only
 * changes what is displayed; a fee that is too low is still reported to the parent.
 */
import { BCMoney, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { InstantBidIcon } from '../../../../components/InstantBidIcon';
import { useT } from '../../../../hooks/useT';
import { track } from '../../../../services/analytics';
import type { Amount } from '../../../../services/instantBids';
import { ClickOnCleaningFee } from '../../../../utils/instantBidEvents';
import { formatBound } from '../../../../utils/money';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { generateTemplateTitle } from '../generateTemplateTitle';
import { SuggestionBox } from '../SuggestionBox';
import { BID_TYPES, type BidType } from '../steps';
import { instantBidsTestIds as ids } from '../testIds';
import { isEntered, type Template } from '../wizard';
import { WillReceive } from './WillReceive';

export type TemplateFormProps = {
  /**
   * Used only to make the test ids of the input and the clear button unique.
   */
  index: number;
  template: Template;
  bidType: BidType;
  currencySymbol: string;
  /**
   * Lowest accepted fee, the same for all templates. It is separate from the template's `min` and
   * `max`, which only feed the suggestion text.
   */
  minBidValue: number;
  /**
   * The number of bedrooms identifies the template to change, so it has to be unique among the
   * templates.
   */
  onChangePrice: (bedrooms: number, amount: Amount) => void;
};

/** Fee for one property size. */
export function TemplateForm({ index, template, bidType, currencySymbol, minBidValue, ...form }: TemplateFormProps) {
  const t = useT();
  const { amount, bedrooms, beds, isActive, min, max } = template;
  const isPerProject = bidType === BID_TYPES.PER_PROJECT;
  // Shared by both columns, so that the entered fee and the payout name the same unit.
  const chargeWord = t(isPerProject ? 'chargeType.perProject' : 'chargeType.perHour');
  // An empty fee isn't an error, hence the `isEntered` check first. The bound itself is allowed:
  // with a minimum of 50, an entered 49.99 is too low and 50 is fine. The result turns the title
  // red, marks the input and adds the error text.
  const isTooLow = isEntered(amount) && Number(amount) < minBidValue;
  // Used for typing and for the clear button, which sends 0 rather than an empty string.
  const handleChangePrice = (changed: Amount) => form.onChangePrice(bedrooms, changed);

  // The suggestion is shown only for project bids. Its text has separate placeholders for the two
  // bounds' currency, so the same symbol is passed twice, and the second translation is appended
  // directly, without a separator.
  return (
    <View style={styles.form}>
      <View style={styles.title}>
        {isActive ? <InstantBidIcon /> : <Icon name="door-open" size={20} color={themeColors.midGrey} />}
        <BCText textStyle="title4" color={isActive ? themeColors.bidBanners.purple : themeColors.midGrey} style={styles.titleText}>
          {generateTemplateTitle(t, template)}
        </BCText>
      </View>
      <BCText textStyle="body2">{t('instantBidsFees.subtitle', { count: beds })}</BCText>
      <View style={styles.columns}>
        <View style={styles.left}>
          <BCText textStyle="headline1" color={isTooLow ? 'redError' : 'text'}>
            {t('instantBidsSettings.card2.feeTitle')}
          </BCText>
          <View style={styles.input}>
            <View style={styles.money}>
              <BCMoney
                price={amount}
                setDisplayPrice={handleChangePrice}
                unit={currencySymbol}
                placeholder="0.00"
                returnKeyType="next"
                submitBehavior="submit"
                error={isTooLow}
                style={{ color: isEntered(amount) ? themeColors.text : themeColors.midGrey }}
                onFocus={() => track(ClickOnCleaningFee(bedrooms))}
                {...setTestId(`${ids.CLEANING_FEE_MONEY_INPUT}-${index}`)}
              />
            </View>
            {isEntered(amount) && (
              <TouchableOpacity
                accessibilityRole="button"
                hitSlop={12}
                onPress={() => handleChangePrice(0)}
                {...setTestId(`${ids.CLEANING_FEE_CLEAR_MONEY_BUTTON}-${index}`)}
              >
                <Icon name="circle-xmark" size={16} color={themeColors.midGrey} />
              </TouchableOpacity>
            )}
          </View>
          <BCText textStyle="body2">{chargeWord}</BCText>
          {isTooLow && (
            <BCText textStyle="body2" color="redError">
              {t('ardenic.integration.tooLow')}
            </BCText>
          )}
        </View>
        <WillReceive amount={amount} currencySymbol={currencySymbol} chargeWord={chargeWord} />
      </View>
      {isPerProject && (
        <SuggestionBox>
          {t('instantBidsFees.suggestedBidComponent1', {
            currency: currencySymbol,
            currencyMax: currencySymbol,
            price: formatBound(min),
            priceMax: formatBound(max),
          }) + t('instantBidsFees.suggestedBidComponent2')}
        </SuggestionBox>
      )}
    </View>
  );
}

/**
 * `left` takes the width that `WillReceive` leaves free, and `maxWidth` in `money` keeps the clear
 * button close to the input on wide screens.
 */
const styles = StyleSheet.create({
  form: { width: '100%', gap: 8, marginBottom: 24 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titleText: { flex: 1 },
  columns: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, marginBottom: 8 },
  left: { flex: 1, gap: 4 },
  input: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  money: { flex: 1, maxWidth: 160 },
});
