import { useEffect, useState } from 'react';
import { storage } from '../../../platform/storage';
import { logError } from '../../../utils/logError';

const KEY = '@brindlecove_cleaner:hide_auto_payment_info_card';

/** Whether to explain automatic payments. "Don't show again" is stored on the device and applies from the next visit on. */
export function useAutoPaymentsInfo() {
  const [isShown, setIsShown] = useState(false);
  const [isTicked, setIsTicked] = useState(false);

  useEffect(() => {
    storage.getItem(KEY).then((stored) => setIsShown(!stored || stored === 'false'), logError);
  }, []);

  const toggle = () => {
    setIsTicked(!isTicked);
    storage.setItem(KEY, String(!isTicked)).catch(logError);
  };
  return { isShown, isTicked, toggle };
}
