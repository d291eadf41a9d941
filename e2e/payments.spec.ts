/*
 * Checks the payments area: payout details, history with filters and download, account setup,
 * instant payouts and invitations to pay. `openPayments` leads to the schedule tab, where several
 * tests begin. Expected values are mostly calculated from `sandbox.world` or from amounts on the
 * screen, with `cents` turning those into whole numbers. `questions` shows which history pages and
 * filters the app asked for.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, goBack, inFront, leaveAndReturn, tab, test } from './app';

const history = '/api/3.0/contractors/paginated-payouts-history';

async function openPayments(page: Page) {
  await page.goto('/');
  await tab(page, 'more-options').click();
  await page.getByTestId('more-options-payments-button').click();
  // Waiting for the tab makes sure the screen is there before a test goes on.
  await expect(page.getByLabel('payment-schedule-tab')).toBeVisible();
}

/** Returns the queries for the payment history, in order. */
const questions = (sandbox: Sandbox) => sandbox.requests('GET', history).map(({ query }) => Object.fromEntries(new URLSearchParams(query)));

/**
 * Keeps digits, point and minus, so "$1,234.56" becomes 123456. Rounding is needed because 19.99 *
 * 100 gives slightly less than 1999. A missing text gives NaN, which makes later comparisons fail.
 */
const cents = (text: string | null) => Math.round(Number(text?.replace(/[^\d.-]/g, '')) * 100);

test('the details of a payout add up to its amount', async ({ loggedIn: page }) => {
  await openPayments(page);
  // This payout includes money from another source.
  const amount = cents(await page.getByTestId('payout-amount-1').textContent());
  await page.getByTestId('payout-box-button-1').click();
  await expect(page.getByText('Payment not related to Zelmo')).toBeVisible();
  const details = await page.getByTestId('payout-details-property-name').allTextContents();
  // The cells hold names as well as amounts, so those that start with "$" are added up, in cents
  // to avoid rounding errors.
  const known = details.filter((text) => text.startsWith('$')).reduce((sum, text) => sum + cents(text), 0);
  // What the known items don't explain must be shown as its own amount. With a payout of $250.00
  // and items of $180.00, that would be "$70.00".
  await expect(page.getByText(`$${((amount - known) / 100).toFixed(2)}`, { exact: true })).toBeVisible();

  await page.getByTestId('button-open-toggle-search').click();
  // Extra spaces and mixed case must not affect the search. One payout is left, so index 1
  // disappears.
  await page.getByLabel('input-search-payment').fill('  berliner   SPARBANK ');
  await expect(page.getByTestId('payout-amount-1')).toBeHidden();
  await expect(page.getByTestId('payout-amount-0')).toContainText('€');
  await page.getByLabel('input-search-payment').fill('mattress');
  await expect(page.getByText("We couldn't find any results for your search.")).toBeVisible();
});

test('the payment history can be scrolled to its end, filtered and downloaded', async ({ loggedIn: page, sandbox }) => {
  // The ledger also has entries of other cleaners. The first entry here serves as the oldest and
  // the last as the newest.
  const own = sandbox.world.ledger.filter(({ cleanerId }) => cleanerId === sandbox.world.accounts[0]?.id);
  await openPayments(page);
  await page.getByLabel('payment-history-tab').click();
  const oldest = page.getByText(`#${own[0]?.projectId}`, { exact: true });
  await page.mouse.move(195, 500);
  // Scrolling repeats until the oldest payment is in view, since more pages load on the way.
  await expect(async () => {
    await page.mouse.wheel(0, 1200);
    await expect(oldest).toBeInViewport({ timeout: 100 });
  }).toPass();
  const pages = questions(sandbox).map((query) => Number(query.page));
  // A page has 15 payments, so 31 of them would need 3 pages. The highest page asked for must be
  // exactly the last, which also rules out requests past the end.
  expect(Math.max(...pages)).toBe(Math.ceil(own.length / 15));

  await page.mouse.wheel(0, -50_000);
  await page.getByTestId('payment-history-button-filter').click();
  await page.getByTestId('payment-history-filter-status-voided').click();
  const id = `${own.find(({ status }) => status === 'voided')?.projectId}`;
  // The number is typed with "#", as the list shows it, but the query must contain the bare id.
  await page.getByTestId('payment-history-filter-project-id').fill(`#${id}`);
  await page.getByTestId('payment-history-filter-button-apply').click();
  await expect(page.getByText(`#${id}`)).toBeVisible();
  await expect(page.getByText('Voided', { exact: true })).toHaveCount(1);
  // Filtering has to start again at page 1, although the scrolling before had reached the last
  // page.
  expect(questions(sandbox).at(-1)).toMatchObject({ 'logs_statuses[]': 'voided', 'projects_ids[]': id, page: '1' });

  // The phone's back button only closes the filters.
  await page.getByTestId('payment-history-button-filter').click();
  await page.goBack();
  await page.getByTestId('payment-history-button-filter').click();
  // The filter that was applied is still set after the panel was closed with Back.
  await expect(page.getByTestId('payment-history-filter-status-voided')).toBeChecked();
  await page.getByLabel('payment-history-filter-clear-button').click();
  // The newest payment is visible again, so clearing has removed both filters.
  await expect(page.getByText(`#${own.at(-1)?.projectId}`)).toBeVisible();

  await page.getByTestId('payment-history-button-download-csv').click();
  // On the first of a month, the default period has no payments yet.
  await page.getByTestId('download-payment-csv-time-period').click();
  await inFront(page.getByText('All time', { exact: true })).click();
  // Listens on the whole context, because the file may be opened in another page, and starts
  // before the press so that the response isn't missed.
  const file = page.context().waitForEvent('response', (response) => response.url().includes('/magic-link/'));
  await page.getByTestId('download-payment-csv-button').click();
  expect((await file).headers()['content-type']).toContain('text/csv');
});

test('the payments tab shows payouts after the cleaner sets up an account', async ({ loggedIn: page, sandbox }) => {
  const tom = sandbox.world.accounts.find(({ email }) => email === 'tom@example.com');
  // The known device is assigned to Tom, and the stored email is changed to match before the app's
  // scripts run. Both must be in place when the page opens.
  sandbox.world.devices['known-device'] = tom?.id ?? 0;
  await page.addInitScript(() => localStorage.setItem('secure:email', 'tom@example.com'));
  await page.goto('/');
  await tab(page, 'payments').click();
  await page.getByText('Set up my Payout Account').click();
  // Registered before the press that opens the web site.
  const opened = page.context().waitForEvent('page');
  await page.getByText('OK, open in browser').click();
  const webSite = await opened;
  await webSite.getByRole('button').click();
  await expect(webSite.getByText('Done.')).toBeVisible();

  // The account is set up on the other page, so the app finds out when the cleaner returns to it.
  await leaveAndReturn(page);
  await page.getByText('OK', { exact: true }).click();
  await tab(page, 'payments').click();
  await expect(page.getByText('You have no payouts scheduled.')).toBeVisible();
  await expect(page.getByTestId('button-open-toggle-search')).toBeVisible();
});

test('instant payouts are announced, and can be switched off and on again', async ({ loggedIn: page, sandbox }) => {
  const [own] = sandbox.world.accounts;
  // Both flags are set before the page loads, since the announcement appears on the first screen.
  Object.assign(own?.instantPayouts ?? {}, { hasInstantPayoutsEnabled: true, openInstantPayoutEnabledDialog: true });
  await page.goto('/');
  await page.getByText('Edit payout settings', { exact: true }).click();
  await inFront(page.getByText('Standard Payouts')).click();
  await page.getByText('Yes, Update Payment Settings').click();
  await expect(page.getByText('Standard payouts was enabled successfully.')).toBeVisible();
  await goBack(page);
  await page.getByTestId('more-options-payments-button').click();
  await expect(page.getByText('Instant Payouts: Disabled')).toBeVisible();

  // The address opens the same settings directly. The fee option then switches instant payouts on
  // again.
  await page.goto('/instant_payouts?isEnabled=true');
  await page.getByRole('radio', { name: /1.5% fee/ }).click();
  await expect(page.getByText('Instant payouts was enabled successfully.')).toBeVisible();
  // `own` refers to the account in the world, so it reflects the last change saved.
  expect(own?.instantPayouts.hasInstantPayoutsEnabled).toBe(true);
});

test('invitations to pay through Zelmo can be sent, resent and cancelled', async ({ loggedIn: page, sandbox }) => {
  await openPayments(page);
  await page.getByTestId('button-open-modal-invite').click();
  await page.getByTestId('button-modal-invite-to-pay').click();
  // Sent without a customer, the form must show the error and stay open.
  await page.getByText('Send Invite(s)').click();
  await expect(page.getByText('This field is required.')).toBeVisible();

  await page.getByTestId('payment-history-filter-customer').click();
  for (const name of ['Emily Carter', 'Lucas Meyer']) await page.getByText(name).click();
  await page.getByText('Save', { exact: true }).click();
  await page.getByLabel('Invitation Message (optional)').fill('It takes two minutes.');
  // The first real attempt fails. The second press works without filling in anything again, so the
  // form has kept the customers and the message.
  sandbox.answer('POST', '/api/3.0/contractors/payments/invite-customers', { status: 500, times: 1 });
  await page.getByText('Send Invite(s)').click();
  await expect(page.getByText('Server error. Please, try again later.')).toBeVisible();
  await page.getByText('Send Invite(s)').click();
  await expect(page.getByText(/successfully sent to Emily and Lucas\./)).toBeVisible();
  await expect(page.getByText('You have 2 pending invites')).toBeVisible();
  expect(sandbox.outbox.at(-1)).toMatchObject({ text: 'It takes two minutes.' });

  await page.getByText('Re-send Invitation').first().click();
  // Two customers and one repeat make 3 messages; the failed attempt has sent none.
  await expect.poll(() => sandbox.outbox.filter(({ kind }) => kind === 'invitation to pay').length).toBe(3);
  await page.getByText('Cancel', { exact: true }).first().click();
  // One of two invitations is cancelled. `exact` makes sure the singular is used, as "invites"
  // would contain this text too.
  await expect(page.getByText('You have 1 pending invite', { exact: true })).toBeVisible();
});
