import { useState } from 'react';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

/** Whether the cleaner is linked to a partner: null when not. Read again, it keeps what it knows until there is an answer. */
export function useLink<Link>(fetch: () => Promise<Link | null>) {
  const [link, setLink] = useState<Link | null>();
  const [hasFailed, setHasFailed] = useState(false);
  const [startLoad] = useState(newestWins);

  const load = async (): Promise<void> => {
    const isNewest = startLoad();
    const loaded = await fetch().catch(logError);
    if (!isNewest()) return;
    if (loaded !== undefined) setLink(loaded);
    setHasFailed(loaded === undefined);
  };
  return { link, hasFailed, load };
}
