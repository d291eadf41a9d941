import { useState } from 'react';
import { MagicLinkHelper } from '../services/magicLinks';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';

/** Loads a one-time link to a page of the website, which signs the cleaner in. `address` is undefined until `load` has succeeded. */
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
  /** Call this if the page fails. The link works only once, so another try needs a new one. */
  const giveUp = () => {
    setAddress(undefined);
    setHasFailed(true);
  };
  return { address, hasFailed, load, giveUp };
}
