import { useState } from 'react';
import { MagicLinkHelper } from '../services/magicLinks';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';

/** A page of the web site that knows the cleaner, by a link that holds once. Its address is missing until `load` has found one. */
export function useSignedInPage(path: string) {
  const [address, setAddress] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const [startLoad] = useState(newestWins);

  const load = async () => {
    const isNewest = startLoad();
    setHasFailed(false);
    const link = (await MagicLinkHelper.getMagicLink(path).catch(logError)) ?? undefined;
    if (!isNewest()) return;
    const found = MagicLinkHelper.addressOf(link);
    if (found) setAddress(found);
    setHasFailed(!found);
  };
  /** Another try needs another link. */
  const giveUp = () => {
    setAddress(undefined);
    setHasFailed(true);
  };
  return { address, hasFailed, load, giveUp };
}
