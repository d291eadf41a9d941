import { homeInfoOf } from '../../sandbox/areas/home/homeInfo.ts';

const cards = {
  press: '[data-testid="reload-button"]',
  row: '[data-testid="home-screen-marketplace-offer-card-0"]',
  answer: '/home-info',
};

/** Measures loading and scrolling of the home screen with a hundred rows in each card. */
export default async function home({ sandbox, medians, openLoggedIn, rowAfterPress, longestFrame, scroll }) {
  const { assignments, pendingProjectOffers, marketplaceRequests, payouts } = homeInfoOf(sandbox.world, sandbox.world.accounts[0]);
  const hundred = (rows) => Array.from({ length: 100 }, (_, i) => rows[i % rows.length]);
  const body = {
    assignments: hundred(assignments),
    pendingProjectOffers: hundred(pendingProjectOffers),
    pendingProjectOffersCount: 100,
    marketplaceRequests: hundred(marketplaceRequests),
    payouts: hundred(payouts),
  };
  const ofHome = await medians(async () => {
    sandbox.clearAnswers();
    sandbox.answer('GET', '/api/3.0/contractors/home-info', { status: 200, body });
    // The first request fails, so that the reload button appears.
    sandbox.answer('GET', '/api/3.0/contractors/home-info', { status: 500, times: 1 });
    const page = await openLoggedIn('/');
    const shown = await rowAfterPress(page, cards);
    await page.waitForLoadState('networkidle');
    return { ...shown, 'longest frame, ms': await longestFrame(page, () => scroll(page, 12_000)) };
  });
  return { '100 rows in each card': ofHome };
}
