import { useEffect, useState } from 'react';

const MINUTE = 60_000;

/**
 * The time, each minute anew. A component keeps what it has computed until one of its inputs changes, and the clock by itself is none:
 * a list would say "an hour ago" all day.
 */
export function useNow(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), MINUTE);
    return () => clearInterval(timer);
  }, []);
  return now;
}
