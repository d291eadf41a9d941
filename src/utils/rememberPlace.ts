import { navigationRef } from './navigation';

/**
 * For a late answer, which leads on only from where it was asked: gives whether the cleaner is still there.
 * By then the same screen may show something else.
 *
 *     const isStillHere = rememberPlace();
 *     await acceptOffer(id);
 *     if (isStillHere()) navigate('CalendarScreen');
 */
export function rememberPlace() {
  const place = readPlace();
  return () => readPlace() === place;
}

function readPlace() {
  const { key, params } = navigationRef.current?.getCurrentRoute() ?? {};
  return JSON.stringify([key, params]);
}
