import { offer } from '../../sandbox/areas/offers/offer.ts';

const firstCard = 'marketplace-screen-offer-card-0';
const list = {
  press: '[data-testid="bottom-tab-navigator-marketplace-button"]',
  row: `[data-testid="${firstCard}"]`,
  answer: 'marketplace-requests?type=pending',
};
const bidding = (page, id) => page.getByTestId(`marketplace-offer-bidding-${id}`);

/** Measures loading and scrolling of offers, and typing a bid. */
export default async function marketplace({ sandbox, medians, openLoggedIn, rowAfterPress, longestFrame, scroll }) {
  sandbox.world.offers = Array.from({ length: 1_000 }, (_, i) => offer(20_001 + i, { propertyId: 711 + (i % 32) }));
  const type = (page, text) => longestFrame(page, () => page.keyboard.type(text, { delay: 60 }));
  const frame = 'longest frame, ms';

  const offers = await medians(async () => {
    const page = await openLoggedIn('/projects');
    const shown = await rowAfterPress(page, list);
    await page.waitForLoadState('networkidle');
    return { ...shown, [frame]: await longestFrame(page, () => scroll(page, 12_000)) };
  });
  const typed = await medians(async () => {
    const page = await openLoggedIn('/projects');
    await rowAfterPress(page, list);
    await page.getByTestId(`${firstCard}-bid-now`).click();
    await bidding(page, 'charge-type-flat').click();
    await bidding(page, 'screen-price-input').click();
    await page.waitForLoadState('networkidle');
    const price = await type(page, '12000');
    // The next step needs the sales tax.
    await page.getByText('Sales tax collected').waitFor();
    await bidding(page, 'bid-button').click();
    await bidding(page, 'message-input').click();
    return { price, message: await type(page, 'I live around the corner and love clean homes.') };
  });
  return { '1000 offers': offers, "a bid's price": { [frame]: typed.price }, "a bid's message": { [frame]: typed.message } };
}
