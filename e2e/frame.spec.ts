import type { Page } from '@playwright/test';
import { expect, followLink, inFront, tab, tapPush, test } from './app';

const screen = (page: Page, name: RegExp) => inFront(page.getByRole('heading', { name }));

test('cleaners who do not see the marketplace find their payouts in its place', async ({ loggedIn: page, sandbox }) => {
  const [account] = sandbox.world.accounts;
  if (account) account.contractor.is_marketplace_visible = false;
  await page.goto('/');
  await tab(page, 'payments').click();
  await expect(screen(page, /Payouts/)).toBeVisible();
  await expect(tab(page, 'marketplace')).toHaveCount(0);
});

test('the link that launched the app is followed after the log-in, with its tab beneath', async ({ loggedIn: page }) => {
  await page.goto('/mycustomers');
  await expect(screen(page, /My ?Customers/)).toBeVisible();
  await expect(tab(page, 'home')).toBeHidden();
});

test('the browser goes back as a phone does, and leaves the app only from its first screen', async ({ loggedIn: page, sandbox }) => {
  for (const property of sandbox.world.properties) property.wifi = null;
  await page.goto('about:blank');
  await page.goto('/projects?tabToShow=REQUESTS');
  await expect(page.getByTestId('reload-projects-button')).toBeVisible();
  // The first one is out of date.
  await page.getByTestId('project-details-card-1').click();
  await page.getByTestId('project-details-screen-accept-button').click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible();
  await expect(page).toHaveTitle('Zelmo for cleaners');
  await expect(page).toHaveURL('/');

  await page.goBack();
  await expect(dialog).toHaveCount(0);
  await page.goBack();
  await expect(page.getByTestId('project-details-card-1')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Marketplace Offers')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('a link, a push message and an event of the platform reach the app while it runs', async ({ loggedIn: page, sandbox }) => {
  const profile = '/api/3.0/contractors/contractor-data';
  const { release } = sandbox.answer('GET', profile, { hold: true, times: 1 });
  await page.goto('/');
  await expect.poll(() => sandbox.requests('GET', profile).length).toBe(1);
  await followLink(page, 'mycustomers');
  release();
  await expect(screen(page, /My ?Customers/)).toBeVisible();

  await followLink(page, 'myreviews');
  await expect(screen(page, /Reviews/)).toBeVisible();

  await followLink(page, 'options');
  await page.getByTestId('more-options-settings-button').click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  await tapPush(page, { notificationType: 'VideoBioStatusNotification', body: 'Your video is live' });
  await expect(screen(page, /Profile/)).toBeVisible();
  await expect(sheet).toHaveCount(0);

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

test.describe('on a touch screen', () => {
  test.use({ hasTouch: true });

  test('a screen that is pulled down loads again, after a short pull it does not', async ({ loggedIn: page, sandbox }) => {
    const devtools = await page.context().newCDPSession(page);
    const pull = async (distance: number) => {
      const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
        devtools.send('Input.dispatchTouchEvent', { type, touchPoints: places.map((y) => ({ x: 195, y })) });
      await touch('touchStart', 300);
      for (let moved = 0; moved <= distance; moved += 20) await touch('touchMove', 300 + moved);
      await touch('touchEnd');
    };
    const spinner = page.getByRole('progressbar');
    const loads = (path: string) => sandbox.requests('GET', path).length;

    await page.goto('/');
    await expect(page.getByText('Marketplace Offers')).toBeVisible();
    await page.waitForLoadState('networkidle');
    const profile = '/api/3.0/contractors/contractor-data';
    const before = loads(profile);
    await pull(60);
    await expect(spinner).toHaveCount(0);
    expect(loads(profile)).toBe(before);
    await pull(200);
    await expect.poll(() => loads(profile)).toBeGreaterThan(before);
  });
});
