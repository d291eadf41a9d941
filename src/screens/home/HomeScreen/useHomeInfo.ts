import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { refreshContractor, refreshContractorQuietly } from '../../../actions/contractor';
import { homeInfo, loadHomeInfo } from '../../../actions/home';
import { fetchNotifications } from '../../../actions/notifications';
import { setCleanerProfile } from '../../../actions/profile';
import { renewPushToken } from '../../../actions/pushToken';
import { refreshAccountSuspension } from '../../../actions/suspension';
import { useDebouncedCallback } from '../../../hooks/useDebouncedCallback';
import { useDeviceEvent } from '../../../hooks/useDeviceEvent';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { useTryAgain } from '../../../hooks/useTryAgain';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { HomeInfo } from '../../../services/home';
import { minutesBetween } from '../../../utils/date';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

/** Loads the data for the cards when the screen opens, on pull to refresh, and after events that report a change. */
export function useHomeInfo() {
  const dispatch = useAppDispatch();
  /** Data of the last successful load, and the failure of the latest one. */
  const [loaded, setLoaded] = useState<{ info?: HomeInfo; failure?: unknown }>();
  const [isLoadingInfo, setIsLoadingInfo] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [startLoad] = useState(newestWins);
  const isSuspensionUnclear = useAppSelector(({ contractor: { suspensionInfo } }) => {
    const { suspensionId, status, callInfo } = suspensionInfo;
    return Boolean(suspensionId) && (!status || (status === 'SCHEDULED' && !callInfo));
  });

  /**
   * With `isQuiet`, the old data stays visible and a failure shows no message, because it would look as if the cleaner's last action had
   * failed.
   */
  const load = async ({ isQuiet = false } = {}) => {
    const isNewest = startLoad();
    const config = { errorHandle: !isQuiet };
    if (!isQuiet) setIsLoadingInfo(true);
    const loading = dispatch(loadHomeInfo(isNewest, config)).then(
      (info) => ({ info }),
      (failure: unknown) => {
        logError(failure);
        return { failure };
      },
    );
    const [answer] = await Promise.all([loading, dispatch(refreshAccountSuspension(config))]);
    if (!isNewest()) return;
    setLoaded((before) => ({ info: before?.info, ...answer }));
    setIsLoadingInfo(false);
  };
  useTryAgain(loaded?.failure, () => load({ isQuiet: true }));

  /** Also reloads the cleaner's record, level and notifications. With `hasChanged`, repeats a load in flight, which may be stale. */
  const refresh = async (hasChanged = false) => {
    setIsRefreshing(true);
    dispatch(setCleanerProfile());
    dispatch(fetchNotifications());
    await Promise.all([(hasChanged || !isLoadingInfo) && load(), dispatch(refreshContractor())]);
    setIsRefreshing(false);
  };

  /** Reloads quietly after a long absence, because the app receives no push messages in the background. */
  const lookAgain = async () => {
    dispatch(fetchNotifications(1, { errorHandle: false }));
    await load({ isQuiet: true });
    const contractor = await dispatch(refreshContractorQuietly());
    if (contractor) renewPushToken(contractor.expoPushToken);
  };

  const start = useEffectEvent(() => void load());
  // A layout effect sends this request before those of the screen's other parts, because only a few are sent at a time.
  useLayoutEffect(() => start(), []);
  useOnFocus(() => {
    if (loaded && isSuspensionUnclear) dispatch(refreshAccountSuspension({ errorHandle: false }));
  }, isSuspensionUnclear);

  // Wait, so that several changes cause only one reload, and a bad connection is free for the job that the cleaner is opening.
  const loadSoon = useDebouncedCallback(() => load({ isQuiet: true }), 5000);
  const follow = () => {
    homeInfo.changed();
    loadSoon();
  };
  useDeviceEvent('RefreshHomeInfo', follow);
  // Changes that reload the lists of projects also affect the projects shown here.
  useDeviceEvent('ReloadList', follow);
  // The server needs up to a minute to accept all offers.
  useDeviceEvent('EmptyProjectOffers', useDebouncedCallback(follow, 60_000));

  // The page of a job may have loaded a newer time than its row shows.
  const projectId = useAppSelector((state) => state.project.projectId);
  const projectStart = useAppSelector((state) => state.project.projectStart);
  const compare = useEffectEvent((id: number | null, start: string | null) => {
    const { assignments, pendingProjectOffers } = loaded?.info ?? {};
    const row = [...(assignments ?? []), ...(pendingProjectOffers ?? [])].find((one) => one.projectId === id);
    if (row && minutesBetween(row.date, start)) follow();
  });
  useEffect(() => compare(projectId, projectStart), [projectId, projectStart]);

  useDeviceEvent('RefreshProfileData', () => refresh(true));
  useDeviceEvent('marketplaceSuspensionCallScheduled', () => refresh(true));

  return { loaded, isLoading: !loaded || isLoadingInfo || isRefreshing, setIsRefreshing, load, lookAgain, refresh };
}
