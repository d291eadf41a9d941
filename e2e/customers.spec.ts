/*
 * Drives the customer list of a logged-in cleaner: price requests, invitations, the switch for
 * automatic assignment and reviews. The tests prepare or read the sandbox world directly and do
 * the rest through the page, so data pushed into the world has to be there before the screen that
 * shows it opens. Failing answers are set up for one request each, which lets the same test retry
 * and succeed. Where screens are stacked, inFront picks the copy that is not covered.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, followLink, goBack, inFront, tab, tapPush, test } from './app';
import { answerReview } from './customerReview';

async function openCustomers(page: Page) {
  await page.goto('/');
  await tab(page, 'more-options').click();
  await page.getByTestId('more-options-my-customers-button').click();
}

/**
 * The index is the position in the list as currently filtered, so the same customer can need
 * another index once the filter is gone.
 */
const unfold = (page: Page, index = 0) => page.getByTestId(`my-customers-toggle-properties-expand-button-prefix-${index}`).click();
/**
 * Playwright refuses to click a locator that matches several elements, hence the first match.
 */
const requestPrice = (page: Page) => page.getByTestId('my-customers-request-price-change-button-prefix-0').first();

/**
 * Expects an unfolded card or a property screen in front. It doesn't wait for the outcome, so
 * callers can check for a refusal as well as a success.
 */
async function askFor(page: Page, price: string) {
  await requestPrice(page).click();
  await page.getByTestId('price-change-input-price').fill(price);
  await page.getByTestId('price-change-button-send-request').click();
}

/** Makes the customer respond, and taps the push message about it. */
async function openAnswer(page: Page, sandbox: Sandbox) {
  // The notification is read after the event, and index 0 has to be the newest one because a test
  // calls this repeatedly.
  sandbox.letHappen('a customer answers a price request');
  await tapPush(page, sandbox.world.notifications[0]?.data);
}

test('a price request can be cancelled, repeated and accepted', async ({ loggedIn: page, sandbox }) => {
  await openCustomers(page);
  const search = page.getByTestId('my-customers-search-button');
  const dot = search.locator('div:nth-child(2)');
  await search.click();
  // Lower case and the trailing space must not keep the search from finding Noah Fischer.
  await page.getByLabel('my-customers-search-input').fill('fischer ');
  await expect(page.getByText('You have 1 Customer', { exact: true })).toBeVisible();
  await expect(dot).toBeHidden();
  // Closing the search field leaves its filter on, and the dot is the sign of that.
  await search.click();
  await expect(dot).toBeVisible();
  await unfold(page);
  // 110.00 equals the current price, so the form refuses it and puts the focus back into the price
  // field.
  await askFor(page, '110.00');
  await expect(page.getByText('This is already your current price for this property')).toBeVisible();
  await expect(page.getByTestId('price-change-input-price')).toBeFocused();
  await page.getByTestId('price-change-input-price').fill('250.00');
  // Just the first request fails. The form stays open with its price, so the second tap sends the
  // same 250.00.
  sandbox.answer('POST', '/api/3.0/properties/*/price-change-requests', { status: 500, times: 1 });
  await page.getByTestId('price-change-button-send-request').click();
  await expect(page.getByText('Server error. Please, try again later.')).toBeVisible();
  await page.getByTestId('price-change-button-send-request').click();
  await expect(page.getByText(/Your price change request was sent to Noah Fischer/)).toBeVisible();
  await page.getByText('OK', { exact: true }).click();

  // Sending the request has also cleared the filter. The customer was at index 0 as the single
  // match and is at index 1 in the full list.
  await expect(dot).toBeHidden();
  await unfold(page, 1);
  await page.getByTestId('my-customers-cancel-price-change-button-prefix-0').click();
  await page.getByText('Cancel', { exact: true }).click();
  await expect(page.getByText('Your price change request was canceled')).toBeVisible();
  await page.getByText('OK', { exact: true }).click();

  // The card is folded again after the cancellation. Asking for the same 250.00 must work, since
  // the earlier request no longer counts.
  await unfold(page, 1);
  await askFor(page, '250.00');
  await page.getByText('OK', { exact: true }).click();
  await expect(page.getByText('You have 11 Customers')).toBeVisible();
  await openAnswer(page, sandbox);
  await expect(inFront(page.getByText('Pelican Cottage'))).toBeVisible();
  // Asked from the screen that the push message opened, not from the list. The next answer makes
  // 125.50 the price shown for the project.
  await askFor(page, '125.50');
  await page.getByText('OK', { exact: true }).click();
  await openAnswer(page, sandbox);
  await expect(page.getByText('$ 125.50 per project')).toBeVisible();

  // The screen that a push message opens covers an unsent message without losing it.
  await requestPrice(page).click();
  const message = inFront(page.getByLabel('Message to customer'));
  await message.fill('It takes longer now.');
  await openAnswer(page, sandbox);
  // Two matches show that the covered screen is still mounted beneath the new one, which is why
  // its message survives.
  await expect(page.getByText('Pelican Cottage')).toHaveCount(2);
  await goBack(page);
  await expect(message).toHaveValue('It takes longer now.');
});

test('invitations can be resent or cancelled, and a code adds a customer', async ({ loggedIn: page, sandbox }) => {
  // Fields shared by both invitations. Keys written after the spread win, so Paul gets a phone
  // number in place of the empty one.
  const invite = { cleanerId: 7, phone: '', message: 'join me', projectTypes: [1, 3, 7] };
  sandbox.world.sentInvites.push(
    { ...invite, id: 801, name: 'Ruth', email: 'ruth@example.com' },
    { ...invite, id: 802, name: 'Paul', email: '', phone: '+13055550177' },
  );
  await openCustomers(page);
  await page.getByText('Invites', { exact: true }).click();
  await expect(page.getByText('You have 2 pending invites')).toBeVisible();
  await expect(page.getByText('+1  3055550177')).toBeVisible();
  await page.getByTestId('my-customers-resend-invite-button-prefix-0').click();
  await expect(page.getByText('Invitation successfully resent!')).toBeVisible();
  // The first row is Ruth, who has an e-mail address, so the resent invitation must be the last
  // message in the outbox.
  expect(sandbox.outbox.at(-1)).toMatchObject({ to: 'ruth@example.com' });
  await page.getByText('OK', { exact: true }).click();
  await page.getByTestId('my-customers-cancel-invite-button-prefix-0').click();
  await page.getByText('Cancel', { exact: true }).click();
  // The exact match also checks the singular: a text ending in "invites" would not pass.
  await expect(page.getByText('You have 1 pending invite', { exact: true })).toBeVisible();

  await page.getByText('Customers', { exact: true }).click();
  await page.getByTestId('my-customers-invitation-code-banner').click();
  await page.getByTestId('input-code-number').fill('111111');
  await expect(page.getByText('The code you entered is incorrect. Please try again.')).toBeVisible();
  // Looked up by recipient, because the resent invitation to Ruth was added to the outbox later
  // and the last message need not hold the code.
  const code = sandbox.outbox.find(({ to }) => to === 'cleaner@example.com')?.code ?? '';
  await page.getByTestId('input-code-number').fill(code);
  await expect(page.getByText('You have 12 Customers')).toBeVisible();
});

test('the switch for automatic assignment turns back if the request fails', async ({ loggedIn: page, sandbox }) => {
  await openCustomers(page);
  const label = page.getByTestId('my-customers-toggle-force-assign-label-prefix-0');
  const toggle = page.getByRole('switch').first();
  // One failure, so the first tap has to end at Disabled again and the second can succeed.
  sandbox.answer('POST', '/api/3.0/contractors/customers/force-assign/*', { status: 500, times: 1 });
  await toggle.click();
  await expect(page.getByText('Server error. Please, try again later.')).toBeVisible();
  await expect(label).toHaveText('Disabled');
  await toggle.click();
  // Polled because the click returns before the request has changed the sandbox.
  await expect.poll(() => sandbox.world.connections[0]?.canForceAssign).toBe(true);
  // Switching tabs and back checks that Enabled is not lost with the view that set it.
  await page.getByText('Invites', { exact: true }).click();
  await page.getByText('Customers', { exact: true }).click();
  await expect(label).toHaveText('Enabled');

  // Expanding a card that is partly scrolled out of view brings its content into view.
  await label.hover();
  // The wheel scrolls whatever lies under the mouse, so the hover before it is needed. The heading
  // leaving the viewport proves that the list really moved.
  await page.mouse.wheel(0, 230);
  await expect(page.getByText('You have 11 Customers')).not.toBeInViewport();
  await unfold(page);
  await expect(requestPrice(page)).toBeInViewport();
});

/** Makes a review of Olivia due, as after the first job for her. */
function makeReviewDue({ world }: Sandbox) {
  // Takes the first completed cleaning at property 601. The type check keeps other kinds of
  // project from being chosen.
  const project = world.projects.find(({ completedAt, type, propertyId }) => completedAt && type === 'cleaning' && propertyId === 601);
  world.reviewsDue.push({ cleanerId: 7, projectId: project?.id ?? 0 });
}

test('a review stays due until it is sent, and an unfair price opens a price request', async ({ loggedIn: page, sandbox }) => {
  makeReviewDue(sandbox);
  await page.goto('/');
  await page.getByTestId('customer-review-star-4').click();
  await page.getByText('Next', { exact: true }).click();
  await answerReview(page, 'Olivia', 'Yes');
  // The first attempt to send fails, and the cleaner then leaves. The review must still be due, so
  // the list offers it again.
  sandbox.answer('POST', '/api/3.0/cleaner/review', { status: 500, times: 1 });
  await page.getByText('Send', { exact: true }).click();
  await page.getByLabel('customer-review-leave-button').click();
  await page.getByText('Yes, leave').click();

  await page.getByTestId('more-options-my-customers-button').click();
  await page.getByTestId('my-customers-review-now-link-prefix-0').click();
  await page.getByTestId('customer-review-star-5').click();
  await page.getByText('Next', { exact: true }).click();
  // Answering No to the price question is what makes the price request open after the review is
  // sent.
  await answerReview(page, 'Olivia', 'No');
  await page.getByText('Send', { exact: true }).click();
  await page.getByText('OK', { exact: true }).click();
  await expect(page.getByText('New Cleaning Price*')).toBeVisible();
  // Arrays must match in length here, so this also proves that the failed attempt with four stars
  // stored nothing.
  expect(sandbox.world.customerReviews).toMatchObject([{ customerId: 301, rating: 5 }]);
  await page.getByLabel('Message to customer').fill('It took the whole day.');
  // The typed message makes going back ask for confirmation first.
  await goBack(page);
  await page.getByText('Yes, leave').click();
  await expect(page.getByText('You have 11 Customers')).toBeVisible();
  await expect(page.getByText('Review now')).toBeHidden();
});

test('unfinished invitations and reviews are kept when another screen opens above them', async ({ loggedIn: page, sandbox }) => {
  await openCustomers(page);
  await page.getByText('Invite Customer', { exact: true }).click();
  const name = page.getByTestId('invite-form-name-input');
  await name.fill('Ruth');
  makeReviewDue(sandbox);
  // The link opens a second customer list above the invitation form. The review became due after
  // the first list was opened, so this newer list is the one that shows it.
  await followLink(page, 'mycustomers');
  await page.getByTestId('my-customers-review-now-link-prefix-0').click();
  await page.getByTestId('customer-review-star-5').click();
  await page.getByText('Next', { exact: true }).click();
  await expect(page.getByText('Was the property as described?')).toBeVisible();
  // A third list now covers the half-finished review. Going back must return to the same question,
  // not to the stars.
  await followLink(page, 'mycustomers');
  await expect(page.getByText('Was the property as described?')).toBeHidden();
  await goBack(page);
  await answerReview(page, 'Olivia', 'Yes');
  await page.getByText('Send', { exact: true }).click();
  await page.getByText('OK', { exact: true }).click();
  await expect(inFront(page.getByText('You have 11 Customers'))).toBeVisible();
  // One more step back uncovers the invitation form, which has stayed beneath the list and the
  // review.
  await goBack(page);
  await expect(name).toBeVisible();
  await expect(name).toHaveValue('Ruth');

  // A reload discards the mounted screens, so the name can now come only from something stored
  // outside them.
  await page.reload();
  await openCustomers(page);
  await page.getByText('Invite Customer', { exact: true }).click();
  await expect(name).toHaveValue('Ruth');
});
