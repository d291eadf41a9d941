import { useEffect, useState } from 'react';

/** A new reason to open something by itself, so many milliseconds after it has come to be wanted. */
export function useDue(isWanted: boolean, delay: number) {
  const [due, setDue] = useState<object>();
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => setDue({}), delay);
    return () => clearTimeout(timer);
  }, [isWanted, delay]);
  return isWanted && due;
}
