import { useState } from 'react';
import { loadMarketplaceApplication } from '../../actions/application';
import { useAppDispatch } from '../../reducers/store';
import type { MarketplaceApplication } from '../../services/application';
import { newestWins } from '../../utils/latest';
import { logError } from '../../utils/logError';

/** Loads the cleaner's marketplace application. After a failed reload, the previous one stays. */
export function useList() {
  const dispatch = useAppDispatch();
  const [current, setCurrent] = useState<MarketplaceApplication>();
  const [loading, setLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [startLoad] = useState(newestWins);

  /** Resolves to undefined after a failure or if the response is stale. With `isQuiet`, shows neither a spinner nor errors. */
  const handleGetCurrent = async ({ isQuiet = false } = {}): Promise<MarketplaceApplication | undefined> => {
    const isNewest = startLoad();
    if (!isQuiet) setLoading(true);
    const application = (await dispatch(loadMarketplaceApplication({ errorHandle: !isQuiet })).catch(logError)) ?? undefined;
    if (!isNewest()) return undefined;
    if (application) setCurrent(application);
    setHasFailed(!application);
    setLoading(false);
    return application;
  };

  return { current, loading, hasFailed, handleGetCurrent };
}
