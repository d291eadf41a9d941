import { manyCustomers, manyPayments } from '../../sandbox/index.ts';

const id = (name) => `[data-testid="${name}"]`;
const filtered = { press: id('payment-history-filter-button-apply'), row: '[aria-expanded]', answer: '/paginated-payouts-history' };
const customers = { press: id('payment-history-filter-customer'), row: '[aria-modal="true"] [role="checkbox"]', answer: '/customers' };

async function openFilters(page) {
  for (const place of ['bottom-tab-navigator-more-options-button', 'more-options-payments-button']) await page.getByTestId(place).click();
  await page.getByLabel('payment-history-tab').click();
  await page.getByTestId('payment-history-button-filter').click();
  await page.getByTestId('payment-history-filter-status-succeeded').click();
  await page.waitForLoadState('networkidle');
}

/** Measures loading, scrolling and searching the payment history, and opening a long list of customers. */
export default async function payments({ sandbox, medians, openLoggedIn, rowAfterPress, longestFrame, scroll }) {
  const [account] = sandbox.world.accounts;
  // The selector for rows would also match the banner.
  account.instantPayouts.isEligibleForInstantPayouts = false;
  const table = {};
  for (const count of [1_000, 10_000]) {
    sandbox.world.ledger = manyPayments(count);
    table[`${count} payments`] = await medians(async () => {
      const page = await openLoggedIn('/');
      await openFilters(page);
      const shown = await rowAfterPress(page, filtered);
      await page.waitForLoadState('networkidle');
      const scrolling = await longestFrame(page, () => scroll(page, 12_000));
      await page.getByTestId('button-open-toggle-search').click();
      const search = page.getByLabel('input-search-payment');
      await search.focus();
      const typing = await longestFrame(page, () => search.pressSequentially('Noah Fischer', { delay: 80 }));
      return { ...shown, 'longest frame, ms': scrolling, 'typing, ms': typing };
    });
  }

  Object.assign(sandbox.world, manyCustomers(sandbox.world, account.id, 300));
  table['300 customers to choose from'] = await medians(async () => {
    const page = await openLoggedIn('/');
    await openFilters(page);
    return { 'after the press, ms': (await rowAfterPress(page, customers))['after the press, ms'] };
  });
  return table;
}
