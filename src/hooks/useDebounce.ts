import { useEffect, useState } from 'react';
import { appEnv } from '../utils/config';

/** Returns the latest `value` that has stayed the same for `delay` milliseconds. Doesn't wait if `APP_ENV` is "testing". */
export function useDebounce<Value>(value: Value, delay: number): Value {
  const [debounced, setDebounced] = useState(value);
  useEffect(() => {
    if (appEnv === 'testing') return setDebounced(value);
    const timer = setTimeout(() => setDebounced(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return debounced;
}
