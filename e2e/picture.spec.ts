/*
 * Captures the home screen, a job, a conversation and an offer as data URLs, then replaces the app
 * in the same tab with a page that shows them in a row. The captures live in memory, so they must
 * be complete before the new content is set, which unloads the app.
 */
import { expect, inFront, tab, tapPush, test } from './app';

/** Updates `docs/screens.jpg`: `PICTURE=1 npx playwright test e2e/picture.spec.ts` */
test('four screens side by side, for the README', async ({ loggedIn: page, sandbox }) => {
  test.skip(!process.env.PICTURE, 'Only when asked to');
  const take = async () => {
    // Wait for pictures and animations.
    await page.waitForTimeout(1500);
    return `data:image/png;base64,${(await page.screenshot()).toString('base64')}`;
  };

  // The dialog with the Wi-Fi password would cover the job.
  for (const property of sandbox.world.properties) property.wifi = null;
  await page.goto('/');
  await page.getByText("Don't show this message again").click();
  await page.getByText('Pelican Cottage').first().scrollIntoViewIfNeeded();
  const home = await take();

  await tab(page, 'projects').click();
  await inFront(page.getByText('Ocean View Loft')).click();
  await expect(page.getByText('Continue this project')).toBeVisible();
  const job = await take();

  await tab(page, 'messages').click();
  await page.locator('[data-testid^="chat-card"]').first().click();
  await expect(page.getByTestId('message-input-box')).toBeVisible();
  const conversation = await take();

  await tapPush(page, { notificationType: 'MarketplaceOfferReceived', offer_id: sandbox.world.offers[0]?.id });
  await expect(page.getByText('Bid Now')).toBeVisible();
  const offer = await take();

  await page.setViewportSize({ width: 1200, height: 600 });
  // The offer is captured last but shown third. The row fills the page exactly: 1200 less two
  // margins of 16 is 1168, an image gets 292 - 12 = 280, and 4 × 280 + 3 × 16 is 1168 again.
  await page.setContent(`
    <style>
      body { display: flex; gap: 16px; margin: 16px; background: #e9ecf2 }
      img { width: calc(25% - 12px); border-radius: 12px }
    </style>
    ${[home, job, offer, conversation].map((screen) => `<img src="${screen}">`).join('')}`);
  await page.screenshot({ path: 'docs/screens.jpg', type: 'jpeg', quality: 85, fullPage: true });
});
