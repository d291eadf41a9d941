const id = (name) => `[data-testid="${name}"]`;
const screen = {
  press: id('more-options-my-customers-button'),
  row: id('my-customers-toggle-properties-expand-button-prefix-0'),
  answer: '/contractors/customers',
};

const types = ['cleaning', 'welcoming', 'inspection'].map((key, i) => ({ id: [1, 7, 3][i], key, translated_key: key }));

const home = (customer, i) => ({
  id: 10 * customer + i,
  alias: `Home ${i + 1} of customer ${customer}`,
  full_address: `${customer} Ocean Drive, Miami Beach, FL 33139, United States`,
  state: 'FL',
  bedrooms: 2,
  beds: 3,
  bathrooms: 1,
  size_formatted: '1,150 sq. ft.',
  stateTaxPercentage: 7,
  cleaner_has_cleaning_role: true,
  currency: '$',
  charge_type: 'FLAT',
  project_types: types,
  project_types_with_price_change_requests: types.map(({ id: type, key }) => ({ id: type, key, price: '110.00' })),
});

const customer = (_, i) => ({
  id: i + 1,
  user_id: i + 2001,
  full_name: `Customer ${i}`,
  can_force_assign: i % 3 === 0,
  from_marketplace: i % 2 === 0,
  rating: 4.5,
  connected_since: 'Mar 5, 2025',
  properties: Array.from({ length: 5 }, (_home, j) => home(i + 1, j)),
});

/** Measures loading, scrolling and searching a thousand customers with five homes each. */
export default async function customers({ sandbox, medians, openLoggedIn, rowAfterPress, longestFrame, scroll }) {
  const items = Array.from({ length: 1_000 }, customer);
  sandbox.answer('GET', '/api/3.0/contractors/customers', { status: 200, body: { data: { items } } });
  const measured = await medians(async () => {
    const page = await openLoggedIn('/');
    await page.getByTestId('bottom-tab-navigator-more-options-button').click();
    await page.waitForLoadState('networkidle');
    const shown = await rowAfterPress(page, screen);
    await page.waitForLoadState('networkidle');
    for (const index of [0, 1]) await page.getByTestId(`my-customers-toggle-properties-expand-button-prefix-${index}`).click();
    const scrolling = await longestFrame(page, () => scroll(page, 12_000));
    await page.getByTestId('my-customers-search-button').click();
    const search = page.getByLabel('my-customers-search-input');
    await search.focus();
    const typing = await longestFrame(page, () => search.pressSequentially('Customer99', { delay: 80 }));
    return { ...shown, 'longest frame, ms': scrolling, 'typing, ms': typing };
  });
  return { '1000 customers with 5 homes each': measured };
}
