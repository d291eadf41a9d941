import { BCButton, BCTab } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useBackArrowHeader } from '../../../components/BackArrowHeader';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { InstantBidsBanner } from '../InstantBidsBanner';
import { AdditionalFeesCard } from './AdditionalFeesCard';
import { BaseCleaningFeeCard } from './BaseCleaningFeeCard';
import { CleanerMessageCard } from './CleanerMessageCard';
import { instantBidsNewTestIds as ids } from './testIds';
import { useInstantBids } from './useInstantBids';

/** Overview of the automatic bids, where the cleaner can turn them on and off. */
export function InstantBidsNew() {
  const t = useT();
  const { record, isRecordLoading, loadRecord, isLoading, ...bids } = useInstantBids();
  useBackArrowHeader({ title: 'Instant Bids', goBack: bids.handleBackButtonPress });

  if (!record) return isRecordLoading ? <Loader /> : <LoadFailed reload={loadRecord} />;

  const { settings } = record;
  const { instantBidsEnabled: bidsEnabled, instantBidsEligible: isEligible } = bids;
  const isBusy = isLoading || bids.bidsEnabledLoading;
  const look = { bidsEnabled, currency: record.currency ?? '' };
  const banner = (
    <InstantBidsBanner
      isLoading={isLoading}
      enabled={bidsEnabled}
      handleSetBidsEnabled={bids.handleSetBidsEnabled}
      isEligible={isEligible}
    />
  );

  return (
    <View style={styles.screen}>
      <BCTab
        evenTabs
        tabHeaderProps={{ bg: 'white', px: '2' }}
        tabContentProps={{ flex: 1 }}
        items={[
          {
            name: t('instantBidsMainScreen.tabs.baseFees'),
            testId: ids.BASE_FEES_TAB,
            render: () => (
              <ScrollView contentContainerStyle={styles.tab}>
                {banner}
                <BaseCleaningFeeCard
                  {...look}
                  templates={settings?.templates}
                  templateOptions={record.template_options}
                  chargeType={settings?.charge_type}
                />
              </ScrollView>
            ),
          },
          {
            name: t('instantBidsMainScreen.tabs.extras'),
            testId: ids.EXTRAS_TAB,
            render: () => (
              <ScrollView contentContainerStyle={styles.tab}>
                {banner}
                <CleanerMessageCard message={settings?.bid_message} bidsEnabled={bidsEnabled} />
                <AdditionalFeesCard
                  {...look}
                  feePerExtraBed={settings?.fee_per_extra_bed}
                  feePerExtraBathroom={settings?.fee_per_extra_bathroom}
                  feePerExtraDistanceUnit={settings?.fee_per_extra_distance_unit}
                  distanceUnit={record.distance_unit}
                />
              </ScrollView>
            ),
          },
        ]}
      />
      <ScreenFooter bg="white" backgroundColor={themeColors.white}>
        <BCButton fullwidth thin disabled={isBusy || !bidsEnabled} onPress={bids.handleBottomButtonPress} {...setTestId(ids.CTA_BUTTON)}>
          {isBusy ? <ActivityIndicator size="small" color={themeColors.white} /> : t('instantBidsMainScreen.editCta')}
        </BCButton>
      </ScreenFooter>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors.screen }, tab: { gap: 16, padding: 16 } });
