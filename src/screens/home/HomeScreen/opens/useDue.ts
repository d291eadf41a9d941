import { useEffect, useState } from 'react';

/** Returns a new reason for `useOnceInFront`, `delay` ms after `isWanted` has become true. */
export function useDue(isWanted: boolean, delay: number) {
  const [due, setDue] = useState<object>();
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => setDue({}), delay);
    return () => clearTimeout(timer);
  }, [isWanted, delay]);
  return isWanted && due;
}
