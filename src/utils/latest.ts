/**
 * The newest question wins: of several loads that fill the same place, only the last one's answer counts.
 *
 *     const startLoad = newestWins();
 *
 *     const isNewest = startLoad();
 *     const offers = await fetchOffers(filter);
 *     if (isNewest()) dispatch(setOffers(offers));
 */
export function newestWins() {
  let newest = 0;
  return () => {
    newest += 1;
    const own = newest;
    return () => own === newest;
  };
}
