import { navigationRef } from './navigation';

/**
 * Returns a function that checks whether the cleaner is still on the same screen, with the same parameters. For late responses, which may
 * only navigate from there.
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
