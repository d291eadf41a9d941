import { expect, tab, test } from './app';

/** A heading shows once in the screen's header and, until the screen is built, once in its middle. */
const screen = (page: import('@playwright/test').Page, name: string) => page.getByText(name).last();

test('cleaners who do not see the marketplace find their payouts in its place', async ({ loggedIn: page, sandbox }) => {
  const [account] = sandbox.world.accounts;
  if (account) account.contractor.is_marketplace_visible = false;
  await page.goto('/');
  await tab(page, 'payments').click();
  await expect(screen(page, 'PaymentsMoreStackSoloScreen')).toBeVisible();
  await expect(tab(page, 'marketplace')).toHaveCount(0);
});

test('the link that launched the app is followed after the log-in, with its tab beneath', async ({ loggedIn: page }) => {
  await page.goto('/mycustomers');
  await expect(screen(page, 'MyCustomersScreen')).toBeVisible();
  await expect(tab(page, 'home')).toBeHidden();
});

test('a link, a push message and an event of the platform reach the app while it runs', async ({ loggedIn: page, sandbox }) => {
  await page.goto('/');
  await expect(tab(page, 'home')).toBeVisible();

  await page.evaluate(() => window.dispatchEvent(new CustomEvent('zelmo:link', { detail: { url: 'zelmo-cleaner://myreviews' } })));
  await expect(screen(page, 'ReviewsScreen')).toBeVisible();

  const payload = { id: 7, raw: { notificationType: 'VideoBioStatusNotification', body: 'Your video is live' } };
  await page.evaluate((detail) => window.dispatchEvent(new CustomEvent('zelmo:push', { detail })), { kind: 'tapped', payload });
  await expect(screen(page, 'MarketplaceProfileScreen')).toBeVisible();

  const [account] = sandbox.world.accounts;
  sandbox.emit(`email-confirmed:${account?.contractor.encrypted_user_id}`, { newEmail: 'new@example.com' });
  await expect(page.getByTestId('snackbar-container')).toContainText('confirmed');
});

test('a failed request says what the platform said', async ({ loggedIn: page, sandbox }) => {
  sandbox.answer('GET', '/api/3.0/contractors/customers', { status: 422, body: { message: 'Ask again tomorrow' } });
  await page.goto('/');
  await expect(page.getByTestId('snackbar-container')).toContainText('Ask again tomorrow');
});

test('a log-out leaves nothing of the session', async ({ loggedIn: page, sandbox }) => {
  await page.goto('/options');
  await page.getByTestId('more-options-logout-button').click();
  await expect(tab(page, 'home')).toHaveCount(0);
  await expect.poll(() => sandbox.requests('POST', '/api/1.0/contractors/forget-tokens').length).toBe(1);
  expect(sandbox.world.tokens).toEqual({});
});
