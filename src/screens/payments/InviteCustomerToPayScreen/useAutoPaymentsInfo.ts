import { useEffect, useState } from 'react';
import { storage } from '../../../platform/storage';
import { logError } from '../../../utils/logError';

const KEY = '@brindlecove_cleaner:hide_auto_payment_info_card';

/** Whether this phone still explains automatic payments. What is ticked counts from the next visit on. */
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
