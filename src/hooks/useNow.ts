import { useEffect, useState } from 'react';

const MINUTE = 60_000;

/**
 * Returns the time and re-renders every minute. The React Compiler memoizes components, so with `Date.now()` alone a list would say "an
 * hour ago" all day.
 */
export function useNow(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), MINUTE);
    return () => clearInterval(timer);
  }, []);
  return now;
}
