import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { BottomHalfModal, useSheetInset } from '../../../components/modals/BottomHalfModal';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { redirectToLink } from '../../../services/magicLinks';
import { navigate, type RouteName } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { accountSettingsModalTestIds as ids } from './testIds';

type Row = { text: string; testId: string } & ({ screen: RouteName } | { link: string });

const profile: Row = { text: 'marketplaceProfile.headerTitle', screen: 'MarketplaceProfileScreen', testId: ids.MARKETPLACE_PROFILE };

const always: Row[] = [
  { text: 'account', screen: 'EditAccountScreen', testId: ids.ACCOUNT },
  { text: 'notifications', screen: 'NotificationsSettingsScreen', testId: ids.NOTIFICATIONS },
  { text: 'integrations', screen: 'IntegrationsScreen', testId: ids.INTEGRATIONS },
  { text: 'payoutAccount', link: '/cleaner/submerchant/setup#payout-tab', testId: ids.PAYOUT_ACCOUNT },
];

/** Menu of the settings. The payout account is managed on the website. */
export function SettingsModal({ show, close }: { show: boolean; close: () => void }) {
  const t = useT();
  const { height } = useWindowDimensions();
  const inset = useSheetInset();
  const { finishedAccountSetup } = useAppSelector((state) => state.contractor);

  const open = (row: Row) => {
    if ('link' in row) return redirectToLink(row.link);
    close();
    navigate(row.screen);
  };

  return (
    <BottomHalfModal isVisible={show} onBackdropPress={close}>
      <View style={[styles.sheet, { maxHeight: height / 2, paddingBottom: inset + 8 }]}>
        <View style={styles.title}>
          <Icon name="gear" size={16} color={themeColors.midGrey} />
          <BCText textStyle="headline1" style={styles.text}>
            {t('settings')}
          </BCText>
        </View>
        <ScrollView bounces={false}>
          {(finishedAccountSetup ? [profile, ...always] : always).map((row) => (
            <TouchableOpacity
              key={row.text}
              {...setTestId(row.testId)}
              accessibilityRole="button"
              style={styles.row}
              onPress={() => open(row)}
            >
              <BCText textStyle="body1" style={styles.text}>
                {t(row.text)}
              </BCText>
            </TouchableOpacity>
          ))}
        </ScrollView>
      </View>
    </BottomHalfModal>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 16, borderTopLeftRadius: 4, borderTopRightRadius: 4, backgroundColor: themeColors.white },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 8 },
  row: { minHeight: 44, justifyContent: 'center', paddingLeft: 40, paddingRight: 16 },
  text: { color: themeColors.midGrey },
});
