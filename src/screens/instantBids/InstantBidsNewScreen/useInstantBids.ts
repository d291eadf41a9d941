import { useState } from 'react';
import { getInstantPayoutsSettings } from '../../../actions/instantBids';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useOnComeback } from '../../../hooks/useOnComeback';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import { fetchInstantBidsStatus, fetchSizeBids, fetchSuggestedBids } from '../../../services/instantBids';
import { ClickOnEditInstantBids, PageViewSettingsFinish, PageViewSettingsStart } from '../../../utils/instantBidEvents';
import { instantBidsFlags } from '../../../utils/instantBids';
import { logError } from '../../../utils/logError';
import { navigate, popTo } from '../../../utils/navigation';
import { useBidsSwitch } from '../useBidsSwitch';

/** Loads the settings of the automatic bids. */
export function useInstantBids() {
  const dispatch = useAppDispatch();
  const contractor = useAppSelector((state) => state.contractor);
  const record = contractor.instantBidsSettings;
  const [isLoading, setIsLoading] = useState(true);
  const [isRecordLoading, setIsRecordLoading] = useState(true);

  // If the settings haven't loaded, turning bids on or off stores a record with only that value.
  const hasRecord = record?.template_options !== undefined;

  const loadRecord = async () => {
    setIsRecordLoading(true);
    await dispatch(getInstantPayoutsSettings());
    setIsRecordLoading(false);
  };

  // The screen only waits for these requests. It doesn't show their results.
  const fetchInfo = async () => {
    await Promise.all([fetchSizeBids().catch(logError), fetchInstantBidsStatus().catch(logError)]);
    setIsLoading(false);
  };

  useMountEffect(() => {
    track(PageViewSettingsStart);
    loadRecord();
    fetchInfo();
    fetchSuggestedBids().catch(logError);
  });

  // If the connection dropped during a save, bids may already use the new fees.
  useOnComeback(() => void dispatch(getInstantPayoutsSettings()));

  return {
    record: hasRecord ? record : undefined,
    isRecordLoading,
    loadRecord,
    isLoading,
    ...instantBidsFlags(contractor),
    ...useBidsSwitch(),
    handleBackButtonPress: () => {
      track(PageViewSettingsFinish);
      popTo('MarketplaceScreen', { refresh: true });
    },
    handleBottomButtonPress: () => {
      track(ClickOnEditInstantBids);
      navigate('InstantBidsSettingsScreen');
    },
  };
}
