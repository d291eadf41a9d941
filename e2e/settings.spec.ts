/*
 * Changes, deletes and completes accounts through the settings and payment screens. Each test
 * works through the forms like a user and then checks the sandbox's accounts, because a form can
 * look right although the wrong values were saved. Rejected attempts come before the accepted one,
 * so the tests also show that a form can still be used after an error.
 */
import type { Page } from '@playwright/test';
import { expect, goBack, inFront, tab, test } from './app';

async function openAccount(page: Page) {
  await page.goto('/');
  await tab(page, 'more-options').click();
  await page.getByTestId('more-options-settings-button').click();
  await page.getByTestId('account-settings-modal-account-button').click();
}

test('saving the account settings also updates the calendar', async ({ loggedIn: page, sandbox }) => {
  await openAccount(page);
  const field = (name: string) => page.getByTestId(`edit-account-screen-${name}`);
  // Works for fields whose options open as radio buttons after a tap on the selector.
  const choose = async (name: string, option: string) => {
    await field(`${name}-selector`).click();
    await page.getByRole('radio', { name: option }).click();
  };
  // This address belongs to another account. The form is sent with it first, to get the server's
  // error.
  await field('email-input').fill('ana@example.com');
  await field('phone-input').fill('3055550199');
  await field('new-password-input').fill('a-new-one');
  await choose('language', 'Deutsch');
  await choose('time-format', '24 hours');
  await choose('first-day-of-week', 'Monday');
  await choose('distance-unit', 'Kilometers');
  // There are unsaved changes, so going back has to ask first. Everything typed so far must
  // survive for the following steps.
  await goBack(page);
  await page.getByText('Keep Editing').click();
  // A new password needs the old one, which is still empty.
  await field('update-button').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  await field('old-password-input').fill('sandbox-demo');
  await field('update-button').click();
  await expect(page.getByText('This email address is already used by another account.')).toBeVisible();
  await field('email-input').fill('maria@example.com');
  await field('update-button').click();
  // The emptied field shows that saving has finished. Reading the sandbox's account earlier could
  // find the old values.
  await expect(field('new-password-input')).toHaveValue('');

  const [own] = sandbox.world.accounts;
  expect(own).toMatchObject({ email: 'maria@example.com', password: 'a-new-one' });
  // The number was typed without a country code and is stored with +1 in front. The choices are
  // stored as 1 or 0: 24 hours and Monday give 1, Kilometers gives 0 for `usesMiles`.
  expect(own?.contractor).toMatchObject({ phoneNumber: '+13055550199', usesMilitaryTime: 1, usesMondayFirstWeekday: 1, usesMiles: 0 });
  // Browsers fill in a saved password. This isn't a change.
  await field('old-password-input').fill('a-new-one');
  // No "Keep Editing" is expected this time. If the filled-in password counted as a change, the
  // next tap on a tab would not get through.
  await goBack(page);
  await tab(page, 'projects').click();
  // Matches any German weekday, then requires the first one on the page to be Monday. This checks
  // the new language and the new start of the week together.
  await expect(page.getByText(/^(Mo|Di|Mi|Do|Fr|Sa|So)\.?$/).first()).toHaveText(/^Mo/);
  // The server sends types and dates in the new language.
  await expect(page.getByText('Reinigung', { exact: true }).first()).toBeVisible();
  await expect(page.getByText(/^Beginn: (Mo|Di|Mi|Do|Fr|Sa|So)\., \d+\. /).first()).toBeVisible();
  await tab(page, 'more-options').click();
  await page.getByTestId('more-options-my-customers-button').click();
  await inFront(page.getByText('Kunden einladen')).click();
  await page.getByTestId('invite-form-role-input').click();
  await expect(page.getByText('Poolreinigung', { exact: true })).toBeVisible();
});

test('deleting an account requires its password, which then stops working', async ({ loggedIn: page, sandbox }) => {
  await openAccount(page);
  await page.getByTestId('edit-account-screen-delete-account-button').click();
  await page.getByPlaceholder('Write your message here').fill('I move to the mountains.');
  // Goes through the whole confirmation, so that the wrong and the right password take the same
  // path.
  const remove = async (password: string) => {
    await page.getByPlaceholder('Enter your password').fill(password);
    await inFront(page.getByText('Delete Account', { exact: true })).click();
    await page.getByText('Yes, delete my account!').click();
  };
  await remove('wrong');
  await expect(page.getByText('The password is wrong.')).toBeVisible();
  await remove('sandbox-demo');
  await expect(page.getByTestId('login-email-input')).toBeVisible();
  // Asks the server directly, with the credentials that worked before. This way, the result
  // doesn't depend on what the log-in form does.
  const data = { grant_type: 'password', username: 'cleaner@example.com', password: 'sandbox-demo' };
  expect((await page.request.post('/oauth/token', { data, headers: { accept: 'application/json' } })).status()).toBe(401);
  // The sandbox already removes the account's devices when it deletes the account, so no separate
  // request for this is expected.
  expect(sandbox.requests('POST', '/api/1.0/contractors/forget-tokens')).toEqual([]);
});

test.describe('without a payout account', () => {
  test.use({ cleaner: 'tom@example.com' });

  test('the setup starts after the address is selected or typed', async ({ loggedIn: page, sandbox }) => {
    const tom = sandbox.world.accounts.find(({ email }) => email === 'tom@example.com');
    // Empties the address before the app loads, because the setup is expected to ask for one only
    // then. The sandbox's contractor is changed in place.
    Object.assign(tom?.contractor ?? {}, { street_address: '', city: '', state: '', country: '', latitude: null, longitude: null });
    await page.goto('/');
    await tab(page, 'payments').click();
    await page.getByText('Set up my Payout Account').click();
    const save = page.getByTestId('save-address-button');
    await save.click();
    await expect(page.getByText(/Please select a street address/)).toBeVisible();
    await page.getByTestId('account-address-selector').click();
    await page.getByPlaceholder('Start typing your address').fill('48 Ocean Orlando');
    await page.getByText('48 Ocean Avenue').click();
    await save.click();
    // Declines to open the browser. The address must have been saved before that question.
    await page.getByText('Cancel', { exact: true }).click();
    expect(tom?.contractor).toMatchObject({ city: 'Orlando', latitude: 28.5384 });

    await page.getByText("I can't find my address").click();
    for (const [name, value] of Object.entries({ street: '7 Bay Road', city: 'Boston', state: 'MA', country: 'USA' }))
      await page.getByTestId(`manual-input-${name}`).fill(value);
    await save.click();
    await expect(page.getByText('OK, open in browser')).toBeVisible();
    // No coordinates were typed, so this latitude shows that Orlando's 28.5384 was replaced along
    // with the address.
    expect(tom?.contractor).toMatchObject({ street_address: '7 Bay Road', city: 'Boston', latitude: 42.3601 });
  });
});
