import { useEffect, useState } from 'react';
import { appEnv } from '../utils/config';

/** Returns the latest `value` that has stayed the same for `delay` milliseconds. Automated tests don't wait. */
export function useDebounce<Value>(value: Value, delay: number): Value {
  const [debounced, setDebounced] = useState(value);
  useEffect(() => {
    if (appEnv === 'testing') return setDebounced(value);
    const timer = setTimeout(() => setDebounced(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return debounced;
}
