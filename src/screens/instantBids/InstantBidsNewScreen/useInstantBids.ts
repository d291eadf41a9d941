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

/** The stored settings of the automatic bids, and the ways on from them. */
export function useInstantBids() {
  const dispatch = useAppDispatch();
  const contractor = useAppSelector((state) => state.contractor);
  const record = contractor.instantBidsSettings;
  const [isLoading, setIsLoading] = useState(true);
  const [isRecordLoading, setIsRecordLoading] = useState(true);

  // A switch leaves a record that holds nothing else.
  const hasRecord = record?.template_options !== undefined;

  const loadRecord = async () => {
    setIsRecordLoading(true);
    await dispatch(getInstantPayoutsSettings());
    setIsRecordLoading(false);
  };

  // The older form of the settings is asked for too, though nothing of it shows here.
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

  // Bids go out with the fees that were saved as the connection went.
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
