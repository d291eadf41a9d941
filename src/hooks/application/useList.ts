import { useState } from 'react';
import { loadMarketplaceApplication } from '../../actions/application';
import { useAppDispatch } from '../../reducers/store';
import type { MarketplaceApplication } from '../../services/application';
import { logError } from '../../utils/logError';

/** The cleaner's application to the marketplace. After a failed load it stays as it was. */
export function useList() {
  const dispatch = useAppDispatch();
  const [current, setCurrent] = useState<MarketplaceApplication>();
  const [loading, setLoading] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const handleGetCurrent = async (): Promise<MarketplaceApplication | undefined> => {
    setLoading(true);
    const application = (await dispatch(loadMarketplaceApplication()).catch(logError)) ?? undefined;
    if (application) setCurrent(application);
    setHasFailed(!application);
    setLoading(false);
    return application;
  };

  return { current, loading, hasFailed: hasFailed && !current, handleGetCurrent };
}
