/*
 * Follows one new cleaner from sign-up through application, account setup, first bid, first job
 * and review to the first payout. Each helper is one stage and starts from the screen or sandbox
 * state the previous stage left, so they can't be reordered or run alone. What other people do is
 * triggered with letHappen or by requesting a link from the outbox. Stages often load the page
 * afresh after such events so that the app picks up the new state.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { CALL } from '../sandbox/areas/accountSetup';
import { REVIEW } from '../sandbox/areas/application';
import { ANSWER, SEARCH } from '../sandbox/areas/offers';
import { PAY } from '../sandbox/areas/payments/customersPay';
import { WRITE_REVIEW } from '../sandbox/areas/profile/reviews';
import { answerFirstQuestions, expect, goBack, inFront, letBeginSoon, startAsCleaner, tab, test } from './app';
import { answerReview } from './customerReview';
import { camera, chooseFromLibrary, photoFile } from './photos';

// Keys after the spread win over the same keys in camera, so these permissions replace any listed
// there.
test.use({ ...camera, permissions: ['geolocation'], geolocation: { latitude: 25.79, longitude: -80.13 } });

const step = (page: Page, name: string) => page.getByTestId(`marketplace-list-card-${name}`);
const application = (page: Page, part: string) => page.getByTestId(`marketplace-application-${part}`);
const bidding = (page: Page, part: string) => page.getByTestId(`marketplace-offer-bidding-${part}`);
const project = (page: Page, part: string) => page.getByTestId(`project-details-screen-${part}`);
/**
 * Matches labels that merely begin with Next, and takes the one on the front screen because
 * covered screens may have their own.
 */
const next = (page: Page) => inFront(page.getByText(/^Next/)).click();
const ok = (page: Page) => page.getByText('OK', { exact: true }).click();

async function signUp(page: Page) {
  await startAsCleaner(page);
  await page.getByTestId('button-create-new-account').click();
  await page.getByTestId('find-new-customers').click();
  // The keys are the endings of the test ids, so 'first-name' fills signup-first-name.
  const rosa = { 'first-name': 'Rosa', 'last-name': 'Diaz', email: 'rosa.new@example.com', password: 'eight888' };
  for (const [field, value] of Object.entries(rosa)) await page.getByTestId(`signup-${field}`).fill(value);
  await page.getByTestId('privacy-policy').click();
  await page.getByTestId('signup-button').click();
  await answerFirstQuestions(page, 0, 2);
}

/**
 * The same card is tapped twice: first it asks for the phone number, and once that is confirmed,
 * for the e-mail. In apply it finally opens its own step.
 */
async function confirmPhoneAndEmail(page: Page, { outbox }: Sandbox) {
  await step(page, 'cleaning_experience').click();
  await inFront(page.getByText('Confirm my phone number')).click();
  await page.getByTestId('confirm-phone-input').fill('3055550188');
  await page.getByTestId('confirm-phone-button-confirm').click();
  // The outbox is read at the moment the next line runs. Without this wait the code might not have
  // been sent yet.
  await page.getByTestId('input-code-number').waitFor();
  await page.getByTestId('input-code-number').fill(outbox.at(-1)?.code ?? '');
  await ok(page);
  await step(page, 'cleaning_experience').click();
  await inFront(page.getByText('Confirm my email', { exact: true })).click();
  await expect(page.getByText('We just sent you an email')).toBeVisible();
  // Fetches the link without opening a page, while the dialog is still up. The visible text before
  // it ensures that the mail exists.
  await page.request.get(outbox.at(-1)?.link ?? '');
  await ok(page);
}

/**
 * Fills in the application card by card and takes it through two reviews. The first leads to a
 * revision, and the second must let the account setup begin.
 */
async function apply(page: Page, sandbox: Sandbox) {
  await step(page, 'cleaning_experience').click();
  await next(page);
  await step(page, 'service_area').click();
  await application(page, 'setup-service-area-address').click();
  await page.getByPlaceholder('Start typing your address').fill('48 ocean miami');
  await page.getByText('Miami, FL, United States').click();
  await next(page);

  await step(page, 'profile').click();
  await application(page, 'profile-picture-step-no-photo-action').click();
  await application(page, 'profile-modal-picture-button').click();
  await chooseFromLibrary(page, await photoFile(page, 'me.jpg'));
  await next(page);
  await application(page, 'bio-input').fill('I have cleaned holiday homes by the sea for ten years, from small lofts to large villas.');
  await next(page);
  // The second tap passes a screen that needs no input.
  await next(page);
  for (const side of ['frontId', 'backId']) {
    await application(page, `photo-id-upload-${side}`).click();
    await chooseFromLibrary(page, await photoFile(page, `${side}.jpg`));
  }
  await next(page);
  await page.getByRole('button', { name: 'Date of birth' }).click();
  // The exact name matters: without it, days such as 10 or 21 would match as well.
  await page.getByRole('button', { name: '1', exact: true }).click();
  await next(page);

  await step(page, 'work_references').click();
  await application(page, 'work-references-contact-name-0').fill('Olivia Bennett');
  await application(page, 'work-references-contact-phone-0').fill('3055550101');
  await application(page, 'work-request-references-button').click();
  await expect(page.getByText('You have completed your Marketplace Application.')).toBeVisible();

  // The last message is the one to the reference. Requesting its link stands for the reply, which
  // the page later counts as 1.
  await page.request.get(sandbox.outbox.at(-1)?.link ?? '');
  sandbox.letHappen(REVIEW);
  await page.goto('/reviewapplication');
  await application(page, 'review-button').click();
  await page.getByText('Send for revision').click();
  await expect(page.getByText('1 of your references replied')).toBeVisible();
  sandbox.letHappen(REVIEW);
}

/**
 * Covers the call, the agreement and the three steps finished on outside web pages. Loading the
 * page first shows the result of the second review.
 */
async function setUpAccount(page: Page, sandbox: Sandbox) {
  await page.goto('/');
  await tab(page, 'marketplace').click();
  await step(page, 'schedule_a_welcome_call').click();
  // Page locators don't reach into an iframe, so the booking button needs a frame locator.
  await page.frameLocator('iframe').getByRole('button').click();
  await page.getByText('Done', { exact: true }).click();
  // Must follow the booking, since it makes the booked call take place and the agreement step
  // comes after it.
  sandbox.letHappen(CALL);
  await step(page, 'agree_to_terms_&_conditions').click();
  for (const clause of ['first', 'second', 'third']) await page.getByTestId(`marketplace-agreement-terms-initials-${clause}`).fill('RD');
  await page.getByTestId('marketplace-agreement-terms-button').click();

  for (const name of ['covid_19_course', 'background_check', 'set_up_a_payout_account']) {
    await step(page, name).click();
    if (name === 'set_up_a_payout_account') await page.getByText('Connect with Stripe').click();
    // Listening starts before the click. If the click were awaited first, the popup could open
    // unnoticed and the wait would time out.
    const [webSite] = await Promise.all([page.waitForEvent('popup'), page.getByText('OK, open in browser').click()]);
    await webSite.getByRole('button').click();
    // Closing the site before it reports success could cut off its request and leave the step
    // unfinished.
    await expect(webSite.getByText('Done.')).toBeVisible();
    await webSite.close();
    await page.getByRole('alertdialog').getByText('OK').click();
  }
  await expect(page.getByText('Your account is now ready to start receiving offers')).toBeVisible();
}

async function bid(page: Page, sandbox: Sandbox) {
  sandbox.letHappen(SEARCH);
  await page.goto('/');
  await tab(page, 'marketplace').click();
  await page.getByTestId('marketplace-screen-offer-card-0-bid-now').click();
  await bidding(page, 'screen-price-input').fill('12000');
  await bidding(page, 'charge-type-flat').click();
  // The same $106.02 is expected as the payout in seePayoutAndReview, so a change to the price or
  // charge type affects both checks.
  await expect(page.getByText('$106.02')).toBeVisible();
  // The first tap leads to the message, and the second one below sends the bid.
  await bidding(page, 'bid-button').click();
  await bidding(page, 'message-input').fill('I live around the corner.');
  await bidding(page, 'bid-button').click();
  await expect(page.getByText('Your first bid was sent')).toBeVisible();
  sandbox.letHappen(ANSWER);
  // The slice holds the last project or nothing, so no check for undefined is needed. This relies
  // on the new project being last in the list, and on its start being moved close enough for
  // doTheJob.
  for (const firstProject of sandbox.world.projects.slice(-1)) letBeginSoon(firstProject);
}

async function acceptFirstProject(page: Page) {
  await page.goto('/');
  await expect(page.getByText('You are now connected with Chloé')).toBeVisible();
  await page.getByText('I Agree').click();
  // The id has a varying ending, so just its beginning is matched. A second card would make the
  // click fail.
  await page.getByTestId(/^home-screen-project-card/).click();
  await project(page, 'accept-button').click();
  await page.getByTestId('confirm-accept-project-button').click();
  await next(page);
}

async function talkToHost(page: Page, sandbox: Sandbox) {
  await page.getByText('Chat with Chloé').click();
  await expect(page.getByText('I live around the corner.')).toBeVisible();
  // The bid has opened a conversation whose first message is the bid text, and it is expected to
  // be the last in the list.
  const channel = sandbox.world.conversations.at(-1)?.id ?? '';
  // Written from the host's side while the chat is open, so the bubble must appear without a
  // reload.
  sandbox.chat({ does: 'write', user: 2308, channel, text: 'Welcome! The key is under the mat.' });
  await expect(page.getByTestId('message-bubble').filter({ hasText: 'under the mat' })).toBeVisible();
  await page.getByTestId('message-input-box').fill('Thank you, I am on my way.');
  await page.getByTestId('message-send-button').click();
  await expect(page.getByTestId('message-status-received')).toBeVisible();
  await goBack(page);
}

async function doTheJob(page: Page) {
  await tab(page, 'projects').click();
  await page.getByTestId('project-details-card').click();
  await project(page, 'ready-to-start-button').click();
  await expect(page.getByText('ABOUT THE PROJECT')).toBeVisible();

  // With tasks still open, this button leads to the checklist. After 3/3 the same button asks for
  // a confirmation instead.
  await project(page, 'complete-project').click();
  await page.getByTestId('go-to-checklist').click();
  // The index goes into the test ids, so the tasks must be listed in checklist order. Item 1 is
  // the photo task: ticking it asks for a picture, which must appear as
  // checklist-details-item-1-image-0.
  for (const [i, task] of ['Change the bed linen', 'Take a photo of the clean bathroom', 'Mop the floors'].entries()) {
    await expect(page.getByText(task)).toBeVisible();
    await page.getByTestId(`checklist-details-item-${i}-checkbox`).click();
    if (!task.includes('photo')) continue;
    await page.getByTestId('proto-required-modal-button-take-photo').click();
    await page.getByTestId('camera-shutter-button').click();
    await expect(page.getByTestId(`checklist-details-item-${i}-image-0`)).toBeVisible();
  }
  await goBack(page);
  await expect(page.getByText('3/3 done')).toBeVisible();
  await project(page, 'complete-project').click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByTestId('reload-projects-button')).toBeVisible();
}

async function reviewTheHost(page: Page) {
  await page.goto('/');
  await page.getByTestId('customer-review-star-5').click();
  await next(page);
  // Yes to the fair price keeps a price request from opening after the review.
  await answerReview(page, 'Chloé', 'Yes');
  await page.getByText('Send', { exact: true }).click();
  await ok(page);
}

async function seePayoutAndReview(page: Page, sandbox: Sandbox) {
  // Both events come before the page load, so that the payout and the review are there when the
  // app fetches its data.
  sandbox.letHappen(PAY);
  sandbox.letHappen(WRITE_REVIEW);
  await page.goto('/');
  await tab(page, 'more-options').click();
  await page.getByTestId('more-options-payments-button').click();
  await expect(page.getByTestId('payout-amount-0')).toHaveText('$106.02');
  await goBack(page);
  await page.getByTestId('more-options-reviews-button').click();
  await expect(page.getByText('Everything shone')).toBeVisible();
}

test('a new cleaner gets from the sign-up to the first payout and review', async ({ page, sandbox }) => {
  // Triples the time limit, because the whole journey runs as a single test.
  test.slow();
  await signUp(page);
  await confirmPhoneAndEmail(page, sandbox);
  await apply(page, sandbox);
  await setUpAccount(page, sandbox);
  await bid(page, sandbox);
  await acceptFirstProject(page);
  await talkToHost(page, sandbox);
  await doTheJob(page);
  await reviewTheHost(page);
  await seePayoutAndReview(page, sandbox);
});
