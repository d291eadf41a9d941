/*
 * Takes a new cleaner's Marketplace application through the app, from the first card to the
 * agreement with the terms. The first test fills in steps by hand with a break in between; the
 * second starts from prepared data and covers references, revision and approval. Both set the
 * stage by changing the sandbox's account object and then load /reviewapplication, so that the app
 * starts from the new state.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import type { Account } from '../sandbox/areas/accounts';
import { REVIEW } from '../sandbox/areas/application';
import { expect, leaveAndReturn, test } from './app';

test.use({ cleaner: 'lucia@example.com' });

const card = (page: Page, step: string) => page.getByTestId(`marketplace-list-card-${step}`);
const profile = (page: Page, part: string) => page.getByTestId(`marketplace-application-${part}`);
/**
 * Several references can be told apart by index, counted from 0: the part name gives
 * marketplace-application-work-references-contact-name-0.
 */
const reference = (page: Page, part: string, index = 0) => profile(page, `work-references-contact-${part}-${index}`);
const next = (page: Page) => page.getByText(/^Next/).click();

/**
 * Uploads one picture and confirms it, with a screenshot of the page as the picture, so no image
 * file is needed. The wait for the file chooser starts before the click and is awaited after it;
 * begun later, it could miss the event.
 */
async function addPhoto(page: Page) {
  const photo = { name: 'me.png', mimeType: 'image/png', buffer: await page.screenshot() };
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('photo-upload-library').click();
  await (await chooser).setFiles(photo);
  await expect(page.getByTestId('image-selector-tile-0')).toBeVisible();
  await page.getByTestId('image-selector-confirm').click();
}

/**
 * Returns the account object itself, so what a test writes to it changes what the sandbox serves.
 * The cast drops undefined, so the world has to contain this address.
 */
const luciaOf = ({ world }: Sandbox) => world.accounts.find(({ email }) => email === 'lucia@example.com') as Account;

test('a new cleaner completes the application step by step, also after a break', async ({ loggedIn: page, sandbox }) => {
  test.slow();
  const lucia = luciaOf(sandbox);
  // With an unconfirmed phone number, the first card leads to the confirmation of the number. Once
  // the flag is true, the same card leads on to the step.
  lucia.contractor.phoneConfirmed = false;
  await page.goto('/reviewapplication');
  await card(page, 'cleaning_experience').click();
  await expect(page.getByTestId('confirm-phone-input')).toBeVisible();

  lucia.contractor.phoneConfirmed = true;
  await page.goto('/reviewapplication');
  await card(page, 'cleaning_experience').click();
  await next(page);

  await card(page, 'service_area').click();
  await profile(page, 'setup-service-area-address').click();
  await page.getByPlaceholder('Start typing your address').fill('48 ocean london');
  await page.getByText('London, England, United Kingdom').click();
  await profile(page, 'service-area-distance').click();
  await profile(page, 'service-area-distance-kilometers').click();
  await next(page);
  await expect(card(page, 'service_area')).toContainText('Completed');
  // Checks what the sandbox stored, not only the card. The test picks the unit but never enters a
  // distance, so the 8 was preset.
  expect(lucia.applicationAnswers.serviceArea).toMatchObject({ city: 'London', distance_measure: 'km', willing_to_travel: 8 });

  await page.getByTestId('marketplace-application-list-later-button').click();
  await page.getByText('Continue later').click();
  // A fresh load drops what the page held in memory, which makes this a real break before the
  // profile.
  await page.goto('/reviewapplication');

  await card(page, 'profile').click();
  await profile(page, 'profile-picture-step-no-photo-action').click();
  await profile(page, 'profile-modal-picture-button').click();
  await addPhoto(page);
  await expect(page.getByText('Someone wearing sunglasses.')).toBeVisible();
  await next(page);
  await profile(page, 'bio-input').fill('I have cleaned holiday homes by the sea for ten years, from small lofts to large villas.');
  await next(page);
  await next(page);
  for (const side of ['frontId', 'backId']) {
    await profile(page, `photo-id-upload-${side}`).click();
    await addPhoto(page);
  }
  await next(page);
  await page.getByRole('button', { name: 'Date of birth' }).click();
  await page.getByRole('button', { name: '1', exact: true }).click();
  await next(page);
  await expect(card(page, 'profile')).toContainText('Completed');
});

test('an application is approved after a reference has replied and a revision was sent', async ({ loggedIn: page, sandbox }) => {
  test.slow();
  const { application, applicationAnswers } = luciaOf(sandbox);
  // Written straight into the account before the page loads, so that this test can begin with the
  // references and needn't click through the profile.
  application.personal_information_step = 4;
  applicationAnswers.profile.bio = 'I have cleaned holiday homes by the sea for ten years, from small lofts to large villas.';
  await page.goto('/reviewapplication');
  await card(page, 'work_references').click();
  await reference(page, 'name').fill('Olivia Bennett');
  await reference(page, 'phone').fill('3055550101');
  await profile(page, 'work-request-references-button').click();
  await expect(page.getByText('You have completed your Marketplace Application.')).toBeVisible();
  await expect(card(page, 'references')).toContainText('0 of your references replied');

  // Fetching the link from the latest message in the outbox acts as the reference's reply. The
  // request goes past the open page, which stays where it is.
  await page.request.get(sandbox.outbox.at(-1)?.link ?? '');
  // The review happens twice in this test: the first one asks for a revision, and the second,
  // after the revision was sent, leads to the terms.
  sandbox.letHappen(REVIEW);
  await leaveAndReturn(page);
  await page.getByTestId('marketplace-application-review-button').click();
  await expect(page.getByText('which kinds of homes')).toBeVisible();
  await page.getByText('Send for revision').click();
  await expect(card(page, 'references')).toContainText('1 of your references replied');

  sandbox.letHappen(REVIEW);
  await leaveAndReturn(page);
  await expect(page.getByText('Agree to Terms & Conditions')).toBeVisible();
});
