/*
 * Follows a cleaner's profile from the first visit through editing, video, reviews and replies. In
 * the marketplace, submitted changes stay pending until a test calls `letHappen` to make the
 * sandbox's reviewers act, so the usual path is edit, request, review, and then a look at the page
 * or the world. The opening helpers build on each other: the menu is loaded afresh, the profile
 * opens from it, and the editor from the profile. The last test covers a cleaner whose changes
 * apply at once.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import type { Account } from '../sandbox/areas/accounts';
import { expect, followLink, goBack, inFront, tab, tapPush, test } from './app';
import { chooseFromLibrary, squarePhoto } from './photos';

const openMenu = async (page: Page) => {
  await page.goto('/');
  await tab(page, 'more-options').click();
};
/**
 * Searches the world at each call, so a polled check sees later changes. The cast doesn't verify
 * that the account exists: with an unknown id, the result is undefined and the error appears where
 * it is used.
 */
const accountOf = ({ world }: Sandbox, id = 7) => world.accounts.find((account) => account.id === id) as Account;

/**
 * Pass false once the tour has been skipped in the same test. It doesn't come back, and the click
 * on the missing skip button would wait until the test times out.
 */
async function openProfile(page: Page, isFirstVisit = true) {
  await openMenu(page);
  await page.getByTestId('more-options-profile-photo-button').click();
  if (isFirstVisit) await page.getByTestId('button-skip-step').click();
}

/**
 * The first click opens a dialog, and its button leads on to the editor.
 */
async function openEditor(page: Page, isFirstVisit = true) {
  await openProfile(page, isFirstVisit);
  await page.getByTestId('action-photo-open-modal-edit-information').click();
  await page.getByTestId('button-open-webview-modal-edit-information').click();
}
const field = (page: Page, name: string) => page.getByTestId(`edit-profile-screen-${name}`);

/**
 * Doesn't wait for the editor to close, because with unsaved changes a question comes first.
 */
const leaveEditor = (page: Page) => page.getByLabel('edit-profile-screen-back-arrow-button').click();

/** Presses "Request Changes", and again in the confirmation dialog. */
async function requestChanges(page: Page) {
  // Returns right after the second press. Callers wait for a message before they read the world,
  // and a change that costs offers brings up one more question.
  await field(page, 'save-button').click();
  await inFront(page.getByText('Request Changes', { exact: true })).click();
}

/** Confirms the app's question whether to open a web page, and returns that page. */
const inBrowser = async (page: Page) => {
  // Both start together, so that the popup can't open before anyone listens for it. The
  // destructuring keeps the popup's page and drops the empty result of the click.
  const [webSite] = await Promise.all([page.waitForEvent('popup'), page.getByText('OK, open in browser').click()]);
  return webSite;
};

test('the tour and the tips appear only on the first visit to the profile', async ({ loggedIn: page, sandbox }) => {
  await openMenu(page);
  const card = inFront(page.getByTestId('cleaner-profile-card-show-more-link'));
  await card.click();
  const next = page.getByTestId('marketplace-profile-tour-next-button');
  for (const title of ['Introducing the New Marketplace Profile', 'My Access Level', 'Improving My Performance']) {
    await expect(page.getByTestId('marketplace-profile-tour-title')).toHaveText(title);
    await next.click();
  }
  for (const text of ['This is what your customers see', 'This card sums up', 'Reviews have a big impact', 'Badges are important']) {
    await expect(page.getByTestId('modal-tip-tour')).toContainText(text);
    await page.getByTestId('button-next-step').click();
  }
  await expect(page.getByTestId('modal-tip-tour')).toBeHidden();
  await expect(page.getByText('Next update')).toBeVisible();

  await page.getByTestId('button-icon-eye').click();
  const [publicPage] = await Promise.all([page.waitForEvent('popup'), page.getByTestId('button-edit-information-modal-action').click()]);
  await expect(publicPage.getByText('23 reviews')).toBeVisible();

  await page.getByText('Keep cleaning for your current customers.').click();
  await expect(page.getByText('Stay on top of new project requests')).toBeVisible();
  await goBack(page);
  await page.getByTestId('button-badge-license').click();
  await (await inBrowser(page)).getByText('Get my badge').click();
  // The badge is granted through the other page, and the click there doesn't wait for it, so poll
  // the account.
  await expect.poll(() => accountOf(sandbox).contractor.badges).toContain('LICENSE');
  await page.getByRole('alertdialog').getByText('OK').click();

  await goBack(page);
  // The second visit leads straight to the profile, with no tour or tips to click through.
  await card.click();
  await expect(page.getByText('Next update')).toBeVisible();
});

test('a score that failed to load can be loaded again', async ({ loggedIn: page, sandbox }) => {
  // The first two requests fail, and the third is the first that can bring a score.
  sandbox.answer('GET', '/api/3.0/cleaners/*/score-metrics', { status: 500, times: 2 });
  await openProfile(page);
  await inFront(page.getByLabel('reload-button')).click();
  await expect(page.getByText('Next update')).toBeVisible();
});

test('submitted changes and photos wait for a review', async ({ loggedIn: page, sandbox }) => {
  // Triples the timeout for this long test.
  test.slow();
  await openEditor(page);
  const single = field(page, 'add-single-photos-button');
  // Exactly the minimum: 499 pixels are refused below, 500 are accepted.
  const photo = await squarePhoto(page, 500);

  await single.click();
  await chooseFromLibrary(page, await squarePhoto(page, 499));
  await expect(page.getByText('below the 500px minimum width')).toBeVisible();
  await single.click();
  await chooseFromLibrary(page, photo);
  await expect(page.getByText('Photos to be reviewed')).toBeVisible();
  await expect(page.getByText('below the 500px minimum width')).toBeHidden();

  await field(page, 'before-after-photos-button').click();
  await page.getByText('Upload', { exact: true }).click();
  await expect(page.getByText('You need to upload a photo before continuing')).toHaveCount(2);
  for (const side of ['Before', 'After']) {
    await page.getByRole('button', { name: side, exact: true }).click();
    await chooseFromLibrary(page, photo);
    await expect(page.getByRole('button', { name: side, exact: true }).locator('img')).toBeAttached();
    // Each chosen side clears its own message: from 2 to 1 after "Before", and to 0 after "After".
    await expect(page.getByText('You need to upload a photo before continuing')).toHaveCount(side === 'Before' ? 1 : 0);
  }
  // A link opens another screen above the photos.
  await followLink(page, 'options');
  await expect(inFront(page.getByTestId('more-options-contractor-name'))).toBeVisible();
  await page.goBack();
  // Works only if both sides were kept while the other screen was open.
  await page.getByText('Upload', { exact: true }).click();
  // The digit is refused, whereas the hyphen in the next name is accepted.
  await field(page, 'first-name-input').fill('Mar1a');
  await requestChanges(page);
  await expect(page.getByText('Do not include numbers or special characters')).toBeVisible();
  await field(page, 'first-name-input').fill('Marie-Anne');

  // A push message opens the profile above the form.
  await tapPush(page, { notificationType: 'MarketplaceProfile' });
  await expect(inFront(page.getByTestId('contrator-full-name'))).toBeVisible();
  await goBack(page);
  await expect(field(page, 'first-name-input')).toHaveValue('Marie-Anne');
  await expect(page.getByText('Photos to be reviewed')).toBeVisible();

  // The question about unsaved changes can also submit them.
  await leaveEditor(page);
  await inFront(page.getByText('Request Changes', { exact: true })).click();
  await expect(page.getByText('Your changes were submitted')).toBeVisible();
  // Exactly one request: the attempt with the invalid name sent nothing.
  expect(sandbox.requests('POST', '/api/3.0/cleaner/settings/profile')).toHaveLength(1);
  expect(accountOf(sandbox).workPhotos).toHaveLength(4);

  await leaveEditor(page);
  // The old name stays until the review. `toHaveText` normalizes white space when it gets a
  // string, so the blank at the end makes no difference.
  await expect(page.getByTestId('contrator-full-name')).toHaveText('Maria Santos ');
  sandbox.letHappen('the reviewers look at a profile');
  await page.reload();
  await tab(page, 'more-options').click();
  await expect(page.getByTestId('more-options-contractor-name')).toHaveText('Marie-Anne Santos');
});

test('the editor keeps changes that are still in review, also after a restart', async ({ loggedIn: page, sandbox }) => {
  await openEditor(page);
  await field(page, 'first-name-input').fill('Marie-Anne');
  await requestChanges(page);
  await expect(page.getByText('Your changes were submitted')).toBeVisible();
  // Cancel the planned review, so that the changes stay pending.
  sandbox.world.upcoming = [];

  // The tour was skipped when the editor was first opened, hence false. Opening the menu reloads
  // the app, so the name has to come from saved data and not from memory.
  await openEditor(page, false);
  await expect(field(page, 'first-name-input')).toHaveValue('Marie-Anne');
  await field(page, 'website').fill('marie-anne.example');
  await requestChanges(page);
  await expect(page.getByText('Your changes were submitted')).toBeVisible();
  sandbox.letHappen('the reviewers look at a profile');
  // The name comes from the first submission and the website from the second, so sending the
  // second must not drop what was still pending.
  expect(accountOf(sandbox).contractor).toMatchObject({ first_name: 'Marie-Anne', website: 'marie-anne.example' });
});

test('a changed area removes offers only if the cleaner confirms it', async ({ loggedIn: page, sandbox }) => {
  // Counts in the world at each call, so the same function serves before and after the change.
  const offers = () => sandbox.world.offers.filter(({ cleanerId }) => cleanerId === 7).length;
  const before = offers();
  await openEditor(page);
  await field(page, 'address-input-0').click();
  await page.getByPlaceholder('Start typing your address').fill('boston');
  await page.getByText('12 Main Street').click();
  await expect(field(page, 'address-input-0')).toContainText('Boston');
  await field(page, 'add-location-button').click();
  // Switches from the address search to separate fields, which are filled in by hand.
  await inFront(page.getByLabel('cant-find-my-address-checkbox')).click();
  for (const [name, text] of Object.entries({ street: '3 Oak Lane', city: 'Orlando', state: 'Florida', country: 'United States' }))
    await field(page, `${name}-input`).fill(text);

  await requestChanges(page);
  await inFront(page.getByText('Keep Editing')).click();
  // Nothing may be removed before the cleaner agrees. The form keeps its values, so the next
  // request needs no new input.
  expect(offers()).toBe(before);
  await requestChanges(page);
  await page.getByText('Save Changes').click();
  await expect(page.getByText('Your changes were submitted')).toBeVisible();
  expect(offers()).toBeLessThan(before);
  // The order matters: the edited address keeps its place and its id 1, and the added one follows.
  // The second address has coordinates although none were typed.
  const [boston, orlando] = accountOf(sandbox).contractor.service_areas;
  expect(boston).toMatchObject({ id: 1, city: 'Boston', latitude: 42.3601 });
  expect(orlando).toMatchObject({ street: '3 Oak Lane', latitude: 28.5384, max_distance_meters: 8045 });
});

test('a video bio is recorded in the browser, reviewed and removed', async ({ loggedIn: page, sandbox }) => {
  test.slow();
  const record = async () => {
    await page.getByText('Create Video').click();
    await page.getByText('I Agree').click();
    return inBrowser(page);
  };
  // The thanks show that the site has taken the video. Only then can the sandbox process it, which
  // has to happen before the profile offers to submit it.
  const send = async (webSite: Page) => {
    await webSite.getByText('Send my video').click();
    await expect(webSite.getByText('Thank you')).toBeVisible();
    sandbox.letHappen('a video is processed');
    await webSite.close();
  };
  // Opens the profile without skipping a tour, so `openProfile` must have run once before.
  const seeProfile = async () => {
    await openMenu(page);
    await page.getByTestId('more-options-profile-photo-button').click();
  };
  // Needs a processed video, so it follows `send`. It ends on the reloaded profile, where the
  // verdict is visible.
  const submit = async () => {
    await seeProfile();
    await page.getByText('Go to Profile Settings').click();
    await requestChanges(page);
    await expect(inFront(page.getByText('Your video is under review.'))).toBeVisible();
    sandbox.letHappen('the reviewers watch a video');
    await seeProfile();
  };

  await openProfile(page);
  await page.getByText('Create Video').click();
  await page.getByText('I Agree').click();
  await inFront(page.getByText('Cancel', { exact: true })).click();
  await expect(page.getByText('Create Video')).toBeVisible();
  const withLogo = await record();
  await expect(page.getByText('Your video is being processed')).toBeVisible();
  // Makes the reviewers reject this video. The second recording leaves the box alone and is
  // approved.
  await withLogo.getByRole('checkbox').check();
  await send(withLogo);
  await submit();
  await expect(page.getByText('Reason: There is a logo in the picture.')).toBeVisible();

  await send(await record());
  await submit();
  await expect(page.getByText('Create Video')).toBeHidden();
  await page.getByTestId('action-photo-open-modal-edit-information').click();
  await page.getByTestId('button-open-webview-modal-edit-information').click();

  const remove = async () => {
    // The two labels differ only in the case of one letter. `exact` makes the search
    // case-sensitive; without it, both calls would match either text.
    await page.getByText('Remove video', { exact: true }).click();
    await page.getByText('Remove Video', { exact: true }).click();
  };
  sandbox.answer('DELETE', '/api/3.0/marketplace-cleaner-profile/video-bio', { status: 500, times: 1 });
  await remove();
  await expect(page.getByText('Server error')).toBeVisible();
  // The failed attempt closes the question, so both presses are needed again. Even then the video
  // stays until the changes are requested.
  await remove();
  await expect(page.getByText('Press "Request Changes" to remove your video bio.')).toBeVisible();
  await requestChanges(page);
  await expect(field(page, 'video-bio-cta')).toHaveText('Create Video');
});

test('reviews are read page by page, filtered, searched and replied to', async ({ loggedIn: page, sandbox }) => {
  const comment = (text: string) => page.getByText(text).first();
  await openMenu(page);
  await page.getByTestId('more-options-reviews-button').click();
  const replies = page.getByTestId(/^button-reply-review/);
  await expect(page.getByText('Positive')).toBeVisible();
  await page.getByTestId('button-load-more').click();
  await expect(page.getByTestId('button-reply-review-9')).toBeVisible();

  await page.getByTestId('button-open-filters').click();
  // All ratings are selected at first, so these clicks switch three of them off.
  for (const stars of ['5 stars', '4 stars', '1 star']) await page.getByLabel(stars, { exact: true }).click();
  await inFront(page.getByText('Filter', { exact: true })).click();
  // Three and two stars are still selected.
  await expect(page.getByText('3,2')).toBeVisible();
  await expect(comment('The flat shone')).toBeHidden();
  await goBack(page);
  await page.getByTestId('more-options-reviews-button').click();
  await expect(page.getByText('3,2')).toBeVisible();
  const loads = () => sandbox.requests('GET', '/api/3.0/contractors/reviews').length;
  // Counted after the filtered list has appeared. Applying the same filter again must still fetch
  // the reviews, so the number has to grow.
  const before = loads();
  await page.getByTestId('button-open-filters').click();
  await inFront(page.getByText('Filter', { exact: true })).click();
  await expect.poll(loads).toBeGreaterThan(before);

  await page.getByLabel('Search...').click();
  // Case and extra spaces must not matter to the search.
  await page.getByPlaceholder('Search...').fill(' the  BALCONY ');
  await expect(comment('Fine for a quick clean')).toBeHidden();

  // The reviewers reject the first reply, because it contains a phone number.
  const reply = async (text: string) => {
    // Takes the first review that matches the current search and can still be answered. After a
    // rejection, the button is there again for a second try.
    await replies.first().click();
    await page.getByPlaceholder('Leave a message').fill(text);
    await page.getByText('Send Reply').click();
    await page.getByText('Yes, send the reply').click();
    await expect(page.getByText(text)).toBeVisible();
    await expect(page.getByText('Pending')).toBeVisible();
    await expect(page.getByText('3,2')).toBeVisible();
    sandbox.letHappen('the reviewers read a reply');
  };
  await reply('Call me: 305 555 0142');
  // The verdict is reached in the sandbox alone. A different search text makes the app fetch the
  // list again, and "Pending" disappears.
  await page.getByPlaceholder('Search...').fill('balcony was');
  await expect(page.getByText('Pending')).toBeHidden();
  await reply('I am sorry, it will not happen again.');
  await page.getByPlaceholder('Search...').fill('balcony');
  await expect(page.getByText('Your reply', { exact: false }).first()).toBeVisible();

  await page.goto('/reviewspecific?reviewId=405');
  await expect(page.getByText('Found a leak under the sink')).toBeVisible();
});

test.describe('outside the marketplace', () => {
  // Logs in another cleaner, for the tests in this block only.
  test.use({ cleaner: 'lucia@example.com' });

  test('changes appear without a review', async ({ loggedIn: page }) => {
    await openMenu(page);
    // Leads straight to the editor here, without the tour or the dialog, so `openEditor` doesn't
    // fit.
    await page.getByTestId('more-options-profile-photo-button').click();
    await field(page, 'first-name-input').fill('Lucía');
    // A single press saves; `requestChanges` would wait for a confirmation that doesn't come.
    await field(page, 'save-button').click();
    await expect(page.getByText('Your settings were updated!')).toBeVisible();
    await leaveEditor(page);
    await expect(page.getByTestId('more-options-contractor-name')).toHaveText('Lucía Romero');
  });
});
