/*
 * Lists the payouts from the home data, each with customer, amount, arrival date and status. The
 * card's link and all of its rows lead to the same payments screen, chosen by `useOpenPayments`
 * from the marketplace flag. Rows don't open a single payout.
 */
import { BCAvatar, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useFormatDate } from '../../../../hooks/useFormatDate';
import { useT } from '../../../../hooks/useT';
import { useAppSelector } from '../../../../reducers/store';
import type { HomePayout } from '../../../../services/home';
import { asSent } from '../../../../utils/money';
import { navigate, type ScreenRoute } from '../../../../utils/navigation';
import { themeColors } from '../../../../utils/themeColors';
import { HomeCard } from './HomeCard';
import { Rows } from './Rows';

export function PayoutsCard({ payouts }: { payouts?: HomePayout[] | null }) {
  const t = useT();
  const openPayments = useOpenPayments();
  // Must stay below the hooks: payouts can go from undefined to filled between renders, and an
  // earlier return would change the number of hooks called.
  if (!payouts?.length) return null;
  return (
    <HomeCard title={t('homeScreen.payouts')} more={{ label: t('homeScreen.showMore'), open: openPayments }}>
      <Rows items={payouts} Row={PayoutRow} rowHeight={61} />
    </HomeCard>
  );
}

function PayoutRow({ item }: { item: HomePayout }) {
  // Name, currency and arrival date may be missing, and each has a fallback below: no name text, a
  // `$`, and an empty string.
  const { id, customerName, customerImageUrl, status, chargedAmount, currency, arrivalDate } = item;
  const t = useT();
  const formatDate = useFormatDate();
  // `useOpenPayments()` runs during render, as a hook must, and the press calls the function it
  // returns. Wrapping it in an arrow function would move the hook into the event handler and break
  // it. While the status is `processing`, a caption replaces both name and number, but the amount
  // stays visible. The status itself is printed untranslated.
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={useOpenPayments()}>
      <BCAvatar tile size={42} source={{ uri: customerImageUrl }} name={customerName} />
      <View style={styles.lines}>
        <View style={styles.line}>
          {status === 'processing' ? (
            <BCText textStyle="caption">{t('homeScreen.payoutsStillProcessing')}</BCText>
          ) : (
            <BCText textStyle="title4" style={styles.name}>
              {customerName ? `${customerName} ` : ''}
              <BCText textStyle="caption">{id && `#${id}`}</BCText>
            </BCText>
          )}
          <BCText>{asSent(currency || '$', chargedAmount)}</BCText>
        </View>
        <View style={styles.line}>
          <BCText textStyle="body2" style={styles.name}>
            {arrivalDate ? formatDate(arrivalDate, 'LL') : ''}
          </BCText>
          <View style={styles.status}>
            <Icon name="credit-card" size={12} color={themeColors.gray2} />
            <BCText textStyle="caption">{status}</BCText>
          </View>
        </View>
      </View>
    </TouchableOpacity>
  );
}

/** Cleaners without access to the marketplace have a separate tab for payments. */
function useOpenPayments() {
  const isMarketplaceVisible = useAppSelector((state) => state.contractor.isMarketplaceVisible);
  // The two routes differ in both stack and screen, so they have to be switched together.
  const route: ScreenRoute = isMarketplaceVisible
    ? { stack: 'MoreOptionsStack', screen: 'PaymentsScreen' }
    : { stack: 'PaymentStack', screen: 'PaymentsMoreStackSoloScreen' };
  return () => navigate(route);
}

/**
 * In a `line`, the free space goes between the two children. `name` may shrink, so a long customer
 * name wraps before it pushes the amount out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
