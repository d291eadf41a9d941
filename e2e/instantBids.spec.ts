/*
 * These tests set up automatic bids through two forms: a wizard with several steps and the older
 * settings of another account. Both start from the banner on the marketplace, enter fees, provoke
 * a refusal, correct the input and save. Afterwards they compare the page and the account in the
 * sandbox with the amounts entered. Fees are typed as digits without a decimal point, the last two
 * being cents.
 */
import type { Page } from '@playwright/test';
import { expect, goBack, inFront, tab, tapPush, test } from './app';

const wizard = (page: Page, name: string) => page.getByTestId(`instant-bids-${name}`);
/**
 * The steps share this one button, so the number of calls decides which step the wizard reaches.
 */
const next = (page: Page) => wizard(page, 'settings-bottom-button').click();
const banner = (page: Page) => page.getByTestId('marketplace-screen-manage-instant-bids-button');
const toggle = (page: Page) => page.getByLabel('instant-bids-banner-switch', { exact: true });

async function openMarketplace(page: Page) {
  await page.goto('/');
  await tab(page, 'marketplace').click();
}

test('a cleaner sets up instant bids and switches them off', async ({ loggedIn: page, sandbox }) => {
  await openMarketplace(page);
  await banner(page).click();
  await page.getByText('Get Started with Instant Bids').click();
  await next(page);
  await wizard(page, 'cleaning-fee-money-input-1').fill('12000000');
  await next(page);
  await wizard(page, 'extra-bed-fee-input').fill('1000');
  await page.goBack();
  // The digits 12000000 stand for 120,000.00. The fee must still be there after a return from the
  // next step.
  await expect(wizard(page, 'cleaning-fee-money-input-1')).toHaveValue(/120,000\.00/);
  // Neither a push message about an offer nor a press on the tab closes the form.
  await tapPush(page, { notificationType: 'MarketplaceNewCustomerAlert' });
  await tab(page, 'marketplace').click();
  await expect(inFront(banner(page))).toBeVisible();
  await page.goBack();
  // The wizard is still at the cleaning fee, so two presses pass the fee and the extra bed and
  // reach the message.
  await next(page);
  await next(page);
  await wizard(page, 'message-to-customer-input').fill('Call me at 305 555 0142');
  await next(page);
  await expect(page.getByText('Do not share personal information')).toBeVisible();
  await page.getByText('OK', { exact: true }).click();
  await wizard(page, 'message-to-customer-input').fill('I live around the corner.');
  await next(page);
  // The fee of 120,000.00 and the 10.00 for the bed make 120,010.00, and 95 percent of that is
  // 114,009.50. The price without the bed, checked further down, is 95 percent of 120,000.00.
  await expect(page.getByText('$114,009.50')).toBeVisible();
  await next(page);
  await expect(page.getByText('automatically send a bid for you')).toBeVisible();
  await page.getByText('OK', { exact: true }).click();

  await expect(page.getByText('$ 114,000.00 Per project')).toBeVisible();
  expect(sandbox.world.accounts[0]?.contractor.areInstantBidsEnabled).toBe(true);
  await toggle(page).click();
  await expect(page.getByText('Disabled', { exact: true })).toBeVisible();
  await goBack(page);
  await expect(page.getByText('Instant Bids: Disabled')).toBeVisible();
});

test.describe('a cleaner with the older settings', () => {
  test.use({ cleaner: 'ana@example.com' });

  test("can't save a fee that is too low, but can save an hourly fee", async ({ loggedIn: page, sandbox }) => {
    await openMarketplace(page);
    await banner(page).click();
    await toggle(page).click();
    const fee = page.getByLabel('Cleaning Fee');
    await fee.fill('500');
    await page.getByText('Next', { exact: true }).click();
    await page.getByText('Save Instant Bids').click();
    await expect(page.getByText('Your Instant Bids cannot be saved')).toBeVisible();
    await page.getByText('OK', { exact: true }).click();
    await expect(page.getByText('The price is too low')).toBeVisible();

    await page.getByText('Per hour', { exact: true }).click();
    await page.getByText('Create bids per hour').click();
    // Changing to bids per hour must drop the fee of 5.00 that was refused. Waiting for this keeps
    // the new fee from being cleared as well.
    await expect(page.getByText('Not bidding')).toBeVisible();
    await fee.fill('3500');
    // The second press of the double click may land on the following step, which must neither be
    // skipped nor saved by it.
    await page.getByText('Next', { exact: true }).dblclick();
    await page.getByText('Save Instant Bids').click();
    await expect(page.getByText('Your Instant Bids have been configured!')).toBeVisible();
    const ana = sandbox.world.accounts.find(({ email }) => email === 'ana@example.com');
    // The 3500 typed is stored as 35. The list must have exactly 11 entries, and the nine at the
    // end stay at 0.
    expect(ana?.instantBids).toMatchObject({
      isHourly: true,
      sizes: [{ amount: 0 }, { room_count: 1, amount: 35 }, ...Array(9).fill({ amount: 0 })],
    });
    expect(ana?.contractor.areInstantBidsEnabled).toBe(true);
  });
});
