import { useEffect, useState } from 'react';
import { storage } from '../../../platform/storage';
import { logError } from '../../../utils/logError';

const KEY = '@show_instant_payouts_banner_content';

/** Whether the banner is expanded. It starts expanded, but collapses unless the cleaner has left it open on this device. */
export function useBannerContent() {
  const [isExpanded, setIsExpanded] = useState(true);

  const change = (expanded: boolean) => {
    setIsExpanded(expanded);
    storage.setItem(KEY, String(expanded)).catch(logError);
  };

  useEffect(() => {
    storage
      .getItem(KEY)
      .then((stored) => {
        const expanded = stored === 'true';
        setIsExpanded(expanded);
        return storage.setItem(KEY, String(expanded));
      })
      .catch(logError);
  }, []);

  return { isExpanded, toggleShowContent: () => change(!isExpanded) };
}
