import { useState } from 'react';
import { logError } from '../../../utils/logError';

/** Whether the cleaner is linked to a partner: null when not. Read again, it keeps what it knows until there is an answer. */
export function useLink<Link>(fetch: () => Promise<Link | null>) {
  const [link, setLink] = useState<Link | null>();
  const [hasFailed, setHasFailed] = useState(false);

  const load = async (): Promise<void> => {
    try {
      setLink(await fetch());
      setHasFailed(false);
    } catch (error) {
      logError(error);
      setHasFailed(true);
    }
  };
  return { link, hasFailed, load };
}
