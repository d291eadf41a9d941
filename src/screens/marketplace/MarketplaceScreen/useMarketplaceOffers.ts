import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { reloadMarketplace } from '../../../actions/marketplace';
import { getOffers, refreshOffers } from '../../../actions/offers';
import { refreshAccountSuspension } from '../../../actions/suspension';
import { useDebouncedCallback } from '../../../hooks/useDebouncedCallback';
import { useDeviceEvent } from '../../../hooks/useDeviceEvent';
import { useOnComeback } from '../../../hooks/useOnComeback';
import { usePrevious } from '../../../hooks/usePrevious';
import { useRouteParams } from '../../../hooks/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { type ArdenicOffer, fetchArdenicOffer } from '../../../services/ardenic';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

/** Milliseconds to wait for further push messages about offers before reloading. */
const BURST = 5000;

/** Keeps both lists up to date: when the tab opens, on another screen's request, after push messages and for another language or unit. */
export function useMarketplaceOffers() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { refresh } = useRouteParams<'MarketplaceScreen'>() ?? {};
  const { isMarketplaceCleaner, isBannedFromMarketplace, canOptInArdenic, shouldShowArdenic, localeCode, usesMiles, suspensionInfo } =
    useAppSelector((state) => state.contractor);
  const [ardenicOffer, setArdenicOffer] = useState<ArdenicOffer>();
  const [startArdenic] = useState(newestWins);

  const hasOffers = isMarketplaceCleaner && !isBannedFromMarketplace;
  const loadLists = (load: typeof refreshOffers) => {
    if (hasOffers) for (const type of ['pending', 'accepted'] as const) dispatch(load(type));
  };
  const reload = useEffectEvent(async () => {
    loadLists(getOffers);
    if (!hasOffers || !canOptInArdenic || !shouldShowArdenic) return;
    const isNewest = startArdenic();
    const offer = await fetchArdenicOffer().catch(logError);
    if (isNewest()) setArdenicOffer(offer ?? undefined);
  });

  const open = useEffectEvent(() => {
    if (!refresh) reload();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: must also run when the cleaner joins the marketplace or a ban ends
  useEffect(() => open(), [isMarketplaceCleaner, isBannedFromMarketplace]);

  useEffect(() => {
    if (!refresh) return;
    navigation.setParams({ refresh: undefined });
    reload();
  }, [refresh, navigation]);

  const { suspensionId } = suspensionInfo;
  useEffect(() => {
    if (suspensionId) dispatch(refreshAccountSuspension());
  }, [suspensionId, dispatch]);

  const wording = localeCode && `${localeCode} ${usesMiles ? 'miles' : 'kilometres'}`;
  const previousWording = usePrevious(wording);
  useEffect(() => {
    if (previousWording && wording && previousWording !== wording) reload();
  }, [previousWording, wording]);

  // Push messages may not reach the app in the background.
  useOnComeback(() => loadLists(refreshOffers));

  const reloadSoon = useDebouncedCallback(() => dispatch(reloadMarketplace(refreshOffers)), BURST);
  useDeviceEvent('RefreshOffersAndBids', reloadSoon);

  return ardenicOffer;
}
