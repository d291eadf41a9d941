/*
 * Tests how offers are listed, bid on, rejected and cancelled, and how the marketplace opens for a
 * new cleaner. The small helpers find a card by its index and the fields of the bid form in front;
 * `next` moves that form on, from price to message to sending. `openOffer` brings in a second
 * offer by push message, which is how tests interrupt a bid. Results are checked on the screen and
 * on the live offers in `sandbox.world`.
 */
import type { Page } from '@playwright/test';
import { ANSWER, type Offer } from '../sandbox/areas/offers';
import { expect, followLink, goBack, inFront, leaveAndReturn, logInAs, tab, tapPush, test } from './app';

/**
 * `part` is the suffix of a button on the card, such as `-bid-now`; left empty, it finds the card
 * itself.
 */
const card = (page: Page, index: number, part = '') => page.getByTestId(`marketplace-screen-offer-card-${index}${part}`);
/**
 * A second offer can be opened over the first, so two bid forms may exist at once. `inFront` picks
 * the one to use.
 */
const field = (page: Page, name: string) => inFront(page.getByTestId(`marketplace-offer-bidding-${name}`));
/**
 * The button has the same test id in each step of the form, so this both moves from price to
 * message and sends the bid.
 */
const next = (page: Page) => field(page, 'bid-button').click();
const price = (page: Page) => field(page, 'screen-price-input');
const back = (page: Page) => inFront(page.getByLabel('marketplace-offers-new-offer-modal-button-back')).click();

const openOffer = (page: Page, offer_id: number) => tapPush(page, { notificationType: 'MarketplaceOfferReceived', offer_id });

async function openMarketplace(page: Page) {
  await page.goto('/');
  await tab(page, 'marketplace').click();
}

test('a cleaner wins a bid and gets a first project', async ({ loggedIn: page, sandbox }) => {
  await openMarketplace(page);
  await card(page, 0, '-bid-now').click();
  // Pressed with no price, the button must keep the form on this step and show the error.
  await next(page);
  await expect(page.getByText('This field is required.')).toBeVisible();
  // The last two digits are cents: 12000 becomes 120.00, the price in the request below.
  await price(page).fill('12000');
  await field(page, 'charge-type-flat').click();
  await expect(page.getByText('$7.98')).toBeVisible();
  await next(page);
  // A phone number in the message stops the bid. The form stays open after "OK", so the text can
  // be replaced and sent.
  await field(page, 'message-input').fill('Call me at 305 555 0142');
  await next(page);
  await expect(page.getByText('Do not share personal information')).toBeVisible();
  await page.getByText('OK', { exact: true }).click();
  await field(page, 'message-input').fill('I live around the corner.');
  await next(page);
  await expect(page.getByText('Bid Sent!')).toBeVisible();
  // Takes the latest bid request. The price is sent as a string with two decimals, and the fee
  // equals the $7.98 shown in the form.
  expect(sandbox.requests('POST', '/api/3.0/contractors/marketplace-requests/*/bid').at(-1)?.body).toMatchObject({
    price: '120.00',
    chargeType: 'FLAT',
    message: 'I live around the corner.',
    stateTaxFee: 7.98,
  });

  await page.getByText('Review more offers').click();
  // The first card now offers the bid's details in place of "bid now", so the list has been
  // updated.
  await expect(card(page, 0, '-bid-details')).toBeVisible();
  await card(page, 0, '-bid-details').click();
  await page.getByText('Chat', { exact: true }).click();
  await expect(page.getByText('Chat', { exact: true })).toBeHidden();
  // Triggers the customer's answer while the chat is open. The news has to be on the offer when
  // the cleaner comes back from the chat.
  sandbox.letHappen(ANSWER);
  await goBack(page);
  await expect(page.getByText('Isabella Rossi is now your customer')).toBeVisible();
  await back(page);
  await page.getByText('Accepted Bids').click();
  await page.getByRole('link', { name: 'Isabella Rossi' }).getByRole('button').click();
  await expect(page.getByPlaceholder('Send a message')).toBeVisible();

  // Read after the answer, because the project for the won bid is then the last one in the world.
  const project = sandbox.world.projects.at(-1);
  await followLink(page, `projectdetails?projectId=${project?.id}`);
  await page.getByTestId('project-details-screen-accept-button').click();
  await page.getByTestId('confirm-accept-project-button').click();
  await expect(page.getByText('Congrats on landing your first Marketplace project with Isabella')).toBeVisible();
});

test('an unsent bid is kept when a push message opens another offer', async ({ loggedIn: page, sandbox }) => {
  // The cast tells TypeScript that both offers exist. The test also relies on card 0 being the
  // first offer, which the check of `first.bid` at the end confirms.
  const [first, second] = sandbox.world.offers as [Offer, Offer];
  await openMarketplace(page);
  await card(page, 0, '-bid-now').click();
  await price(page).fill('8700');
  await field(page, 'charge-type-hourly').click();

  await openOffer(page, second.id);
  await expect(page.getByText('New Offer', { exact: true })).toBeVisible();
  await back(page);
  // The price typed before the interruption is still there. A pattern is used, so a currency sign
  // around the number doesn't matter.
  await expect(price(page)).toHaveValue(/87\.00/);
  await next(page);
  await field(page, 'message-input').fill('I live around the corner.');
  // Leaving with an unsent message leads to a question, and "Keep Editing" must return to the same
  // step with the text intact.
  await followLink(page, 'projects');
  await page.getByText('Keep Editing').click();
  await next(page);
  await expect(page.getByText('Bid Sent!')).toBeVisible();
  // The world keeps the price as a number, so 87 here stands for the 8700 typed in cents.
  expect(first.bid).toMatchObject({ price: 87, chargeType: 'HOURLY', message: 'I live around the corner.' });
  expect(second.bid).toBeNull();
});

test("a late response to a bid doesn't interrupt the next bid", async ({ loggedIn: page, sandbox }) => {
  const [first, second] = sandbox.world.offers as [Offer, Offer];
  // Fills in both steps but doesn't send, so the caller decides when the bid goes out.
  const type = async (amount: string, message: string) => {
    await price(page).fill(amount);
    await field(page, 'charge-type-flat').click();
    await next(page);
    await field(page, 'message-input').fill(message);
  };
  await openMarketplace(page);
  await card(page, 0, '-bid-now').click();
  await type('8700', 'I live around the corner.');
  // The path contains the first offer's id, so the bid for the second offer is answered without
  // delay.
  const { release } = sandbox.answer('POST', `/api/3.0/contractors/marketplace-requests/${first.id}/bid`, { hold: true });
  await next(page);
  await openOffer(page, second.id);
  await page.getByTestId('marketplace-offers-new-offer-modal-bid-button').click();
  await type('9900', 'I am free on Mondays.');
  // The first bid is answered while the second one has its message typed but not sent.
  release();
  // The late success names its offer in a message, in contrast to the plain "Bid Sent!" of the
  // form in front. The anchors and `exact` below keep the two texts apart.
  await expect(page.getByText(/^Bid for \w+: Bid Sent!$/)).toBeVisible();
  await expect(field(page, 'message-input')).toHaveValue('I am free on Mondays.');
  await next(page);
  await expect(page.getByText('Bid Sent!', { exact: true })).toBeVisible();
  expect([first.bid?.price, second.bid?.price]).toEqual([87, 99]);
});

test('an offer can be rejected, and a bid changed or cancelled; the list is updated', async ({ loggedIn: page, sandbox }) => {
  const rejected = sandbox.world.offers[0] as Offer;
  await openMarketplace(page);
  await expect(page.getByText('You have 28 New Offers and 4 Pending Bids.')).toBeVisible();
  const reject = { method: 'POST', path: `/api/3.0/contractors/marketplace-requests/${rejected.id}/reject` };
  // The first attempt fails and the dialog stays open, so the same confirm button can be pressed
  // again.
  sandbox.answer(reject.method, reject.path, { status: 500, times: 1 });
  await card(page, 0, '-reject-offer').click();
  const confirm = page.getByTestId('marketplace-offers-new-offer-reject-or-cancel-modal-confirm');
  await confirm.click();
  await expect(page.getByText('Server error. Please, try again later.')).toBeVisible();
  await confirm.click();
  await page.getByText('OK', { exact: true }).click();
  // One rejection has counted, 28 - 1 = 27, and the failed attempt hasn't changed the number.
  await expect(page.getByText('You have 27 New Offers and 4 Pending Bids.')).toBeVisible();

  // A bid without an outcome is still pending, so it can be changed or cancelled.
  const bid = sandbox.world.offers.find((one) => one.bid && !one.outcome) as Offer;
  await openOffer(page, bid.id);
  await page.getByTestId('marketplace-offers-new-offer-modal-bid-button').click();
  await expect(price(page)).toHaveValue(/65\.00/);
  await price(page).fill('9900');
  // The first press accepts the new price, the second sends the bid with its message unchanged.
  await next(page);
  await next(page);
  await page.getByText('Review more offers').click();
  expect(bid.bid?.price).toBe(99);

  await openOffer(page, bid.id);
  await page.getByTestId('marketplace-offers-new-offer-modal-button-reject-or-cancel-offer').click();
  await confirm.click();
  await page.getByText('OK', { exact: true }).click();
  // Changing the bid left it pending; cancelling it gives 4 - 1 = 3. It doesn't return to the new
  // offers, which stay at 27.
  await expect(page.getByText('You have 27 New Offers and 3 Pending Bids.')).toBeVisible();
});

test('offers that arrive while the app is in the background show when the cleaner returns', async ({ loggedIn: page, sandbox }) => {
  // `splice(1)` takes out everything after the first offer and keeps it here, so the list starts
  // with a single card.
  const offers = sandbox.world.offers.splice(1);
  await openMarketplace(page);
  await expect(card(page, 0)).toBeVisible();
  sandbox.world.offers.push(...offers);
  // The offers are back in the world by now, but the page has to fetch them. Returning to the app
  // is what triggers that.
  await leaveAndReturn(page);
  await expect(card(page, 1)).toBeVisible();
});

test('a page that failed to load can be loaded again', async ({ loggedIn: page, sandbox }) => {
  await openMarketplace(page);
  await expect(card(page, 0)).toBeVisible();
  // Set after the first cards are visible, so the failure hits the request for more offers and not
  // the first load.
  sandbox.answer('GET', '/api/3.0/contractors/marketplace-requests', { status: 500, times: 1 });
  // The wheel scrolls whatever is under the pointer, so the pointer is moved over the list first.
  await page.mouse.move(200, 500);
  const reload = page.getByTestId('reload-button');
  // Scrolls again until the button shows. The short timeout inside keeps one try from waiting long
  // without scrolling.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(reload).toBeVisible({ timeout: 300 });
  }).toPass();
  await reload.click();
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    // Indexes start at 0, so this is the 37th card.
    await expect(card(page, 36)).toBeVisible({ timeout: 300 });
  }).toPass();
});

test('the marketplace opens after the last setup step is done on the web site', async ({ page, sandbox }) => {
  const grace = sandbox.world.accounts.find(({ email }) => email === 'grace@example.com');
  if (!grace) throw new Error('The fresh world has no such cleaner');
  // Changes the account before the log-in, so the app sees a payout account and two finished steps
  // from the start.
  Object.assign(grace.contractor, { stripe_id: 'acct_grace', is_stripe_account_enabled: true });
  for (const step of ['covid_course_quiz', 'agree_to_terms'] as const) grace.accountSetup[step] = { status: 'completed' };
  await logInAs(page, sandbox, grace);
  await openMarketplace(page);
  // This step changes while the app is already open, so the app learns of it through
  // `leaveAndReturn`.
  grace.accountSetup.welcome_call = { status: 'completed' };
  await leaveAndReturn(page);
  await expect(page.getByText('Completed')).toHaveCount(4);
  await page.getByTestId('marketplace-list-card-background_check').click();
  const [webSite] = await Promise.all([page.waitForEvent('popup'), page.getByText('OK, open in browser').click()]);
  await webSite.getByRole('button').click();
  await expect(webSite.getByText('Done.')).toBeVisible();
  await leaveAndReturn(page);
  const alert = page.getByRole('alertdialog');
  await expect(alert).toBeVisible();
  // The alert comes first, and the congratulations must wait until it is closed.
  await expect(page.getByText('Congrats!')).toHaveCount(0);
  await alert.getByText('OK').click();
  await expect(page.getByText('Congrats!')).toBeVisible();
  await expect(page.getByText('There aren’t any new offers from customers in your area.')).toBeVisible();
});
