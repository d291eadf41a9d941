import { useEffect, useEffectEvent, useState } from 'react';
import { refreshContractor } from '../../../actions/contractor';
import { homeInfo, loadHomeInfo } from '../../../actions/home';
import { fetchNotifications } from '../../../actions/notifications';
import { setCleanerProfile } from '../../../actions/profile';
import { refreshAccountSuspension } from '../../../actions/suspension';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { useTryAgain } from '../../../hooks/useTryAgain';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { HomeInfo } from '../../../services/home';
import { deviceEvents } from '../../../utils/deviceEvents';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

/** What the cards show. It is loaded when the screen opens, when the cleaner pulls, and when others tell that something has changed. */
export function useHomeInfo() {
  const dispatch = useAppDispatch();
  /** The last load, with what the last successful one has brought. */
  const [loaded, setLoaded] = useState<{ info?: HomeInfo; failure?: unknown }>();
  const [isLoadingInfo, setIsLoadingInfo] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [startLoad] = useState(newestWins);
  const isSuspensionUnclear = useAppSelector(({ contractor: { suspensionInfo } }) => {
    const { suspensionId, status, callInfo } = suspensionInfo;
    return Boolean(suspensionId) && (!status || (status === 'SCHEDULED' && !callInfo));
  });

  /** Quietly, what shows stays until the newer is there. Of a failure nobody hears: they would take it for one of what they have just done. */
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

  /** The cleaner's record, level and inbox too. Of what has just changed a load under way may not know. */
  const refresh = async (hasChanged = false) => {
    setIsRefreshing(true);
    dispatch(setCleanerProfile());
    dispatch(fetchNotifications());
    await Promise.all([(hasChanged || !isLoadingInfo) && load(), dispatch(refreshContractor())]);
    setIsRefreshing(false);
  };

  /** Of what has arrived while the app was away only the phone's tray has told. */
  const lookAgain = () => {
    load({ isQuiet: true });
    dispatch(fetchNotifications(1, { errorHandle: false }));
  };

  useMountEffect(() => void load());
  useOnFocus(() => {
    if (loaded && isSuspensionUnclear) dispatch(refreshAccountSuspension());
  }, isSuspensionUnclear);

  const loadSoon = useEffectEvent(load);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // Whatever has the lists of projects load again shows here too: the work ahead.
    const stops = (['RefreshHomeInfo', 'ReloadList'] as const).map((event) =>
      deviceEvents.on(event, () => {
        homeInfo.changed();
        clearTimeout(timer);
        // A push message may come while the cleaner looks up a job, on a bad connection.
        timer = setTimeout(() => loadSoon({ isQuiet: true }), 5000);
      }),
    );
    return () => {
      for (const stop of stops) stop();
      clearTimeout(timer);
    };
  }, []);

  const refreshNow = useEffectEvent(refresh);
  useEffect(() => {
    const stops = (['RefreshProfileData', 'marketplaceSuspensionCallScheduled'] as const).map((event) =>
      deviceEvents.on(event, () => void refreshNow(true)),
    );
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  return { loaded, isLoading: !loaded || isLoadingInfo || isRefreshing, setIsRefreshing, load, lookAgain, refresh };
}
