/*
 * Checks the cleaner's sign-up: validation, invitations, a failed log-in afterwards, and e-mail
 * addresses that are already registered. Signing up takes two requests, one that creates the
 * account and one that logs in. The tests therefore count the requests that reached the sandbox,
 * besides looking at the screen. `openSignUp` goes through the start screens without a code, while
 * the tests with an invitation type its code instead.
 */
import type { Page } from '@playwright/test';
import { expect, goBack, inFront, startAsCleaner, tab, test } from './app';

/**
 * The keys are the endings of the fields' test IDs. The last name has a curly apostrophe, a hyphen
 * and an accent, which the form must accept. The spaces around the password must be gone when it
 * is saved: 12 typed characters become the 8 of `eight888`.
 */
const rosa = { 'first-name': 'Rosa', 'last-name': 'O’Neill-Díaz', email: 'rosa.new@example.com', password: '  eight888  ' };

async function openSignUp(page: Page) {
  await startAsCleaner(page);
  await page.getByTestId('button-create-new-account').click();
  await page.getByTestId('find-new-customers').click();
}

async function fillIn(page: Page) {
  for (const [field, value] of Object.entries(rosa)) await page.getByTestId(`signup-${field}`).fill(value);
  await page.getByTestId('privacy-policy').click();
}

const signUp = (page: Page) => page.getByTestId('signup-button').click();

test('a cleaner signs up only with a valid form, and stays logged in', async ({ page, sandbox }) => {
  await openSignUp(page);
  await page.getByTestId('signup-first-name').fill('Rosa 2');
  await signUp(page);
  for (const message of ['Do not include numbers', 'field above is required', 'must agree to the Privacy Policy']) {
    await expect(page.getByText(message).first()).toBeVisible();
  }
  // The errors must come from the form itself, before anything is sent.
  expect(sandbox.requests('POST', '/api/1.0/contractors/new')).toHaveLength(0);

  // Neither the phone's back button nor the arrow discards what was typed.
  for (const leave of [() => page.goBack(), () => goBack(page)]) {
    await leave();
    await page.getByText('Keep Editing', { exact: true }).click();
    await expect(page.getByTestId('signup-first-name')).toHaveValue('Rosa 2');
  }
  // `fill` replaces the invalid "Rosa 2", so the same form becomes valid.
  await fillIn(page);
  await signUp(page);
  await expect(tab(page, 'home')).toBeAttached();
  expect(sandbox.world.accounts.at(-1)).toMatchObject({ email: rosa.email, password: 'eight888' });

  // A reload discards the page's memory, so the log-in must have been stored.
  await page.reload();
  await expect(tab(page, 'home')).toBeAttached();
});

test('an invited cleaner gets a prefilled form and a new customer', async ({ page, sandbox }) => {
  await startAsCleaner(page);
  await page.getByTestId('input-code-number').fill('246810');
  await expect(page.getByText('Work with Olivia Bennett using Zelmo')).toBeVisible();
  await expect(page.getByTestId('signup-last-name')).toHaveValue('Maria Diaz');
  // On a small screen, the password field has to scroll into view first.
  await page.setViewportSize({ width: 390, height: 600 });
  // Enter has to move the focus to the password. The next line types into whatever has the focus,
  // so it would miss the field otherwise.
  await page.getByTestId('signup-email').press('Enter');
  await page.keyboard.type(rosa.password, { delay: 50 });
  await page.getByTestId('privacy-policy').click();
  await signUp(page);
  await expect(page.getByText('You are connected with Olivia Bennett!')).toBeVisible();
  await expect(tab(page, 'home')).toBeAttached();
  expect(sandbox.requests('POST', '/api/1.0/contractors/new')[0]?.body).toMatchObject({ invitation_token: 'invitation-61' });
});

test('a failed log-in after the sign-up is retried without creating a second account', async ({ page, sandbox }) => {
  // Only the first log-in fails. The account has already been created by then, and the second
  // attempt gets the usual answer.
  sandbox.answer('POST', '/oauth/token', { status: 503, times: 1 });
  await openSignUp(page);
  await fillIn(page);
  await signUp(page);
  await expect(page.getByTestId('snackbar-container')).toContainText('Connection Problem');
  await page.getByTestId('signup-email').focus();
  // Even with a changed password, the second tap must not create another account, and it must
  // still lead to the home screen.
  await page.getByTestId('signup-password').fill('another-one');
  await signUp(page);
  await expect(tab(page, 'home')).toBeAttached();
  expect(sandbox.requests('POST', '/api/1.0/contractors/new')).toHaveLength(1);
  const events = sandbox.requests('POST', '/api/3.0/analytics/track').map(({ body }) => JSON.stringify(body));
  // The button was tapped twice, but the sign-up is tracked once. Searching the whole body as text
  // works wherever the event's name is in it.
  expect(events.filter((event) => event.includes('Cleaner Sign Up - Click on Sign Up'))).toHaveLength(1);
});

test('a cleaner with a registered e-mail can sign in or change it, also if an invitation has filled it in', async ({ page }) => {
  const email = page.getByTestId('signup-email');
  // Moving the focus to the password makes the app check the address that was just typed.
  const leaveEmail = async () => {
    await email.fill('cleaner@example.com');
    await page.getByTestId('signup-password').focus();
  };
  await startAsCleaner(page);
  await page.getByTestId('input-code-number').fill('135790');
  const useAnother = page.getByText('Use a different email address', { exact: true });
  await expect(useAnother).toBeVisible();
  // Back closes only the question. The form stays, and signing up with the same address must ask
  // again.
  await page.goBack();
  await page.getByTestId('signup-password').fill(rosa.password);
  await page.getByTestId('privacy-policy').click();
  await signUp(page);
  await useAnother.click();
  await expect(email).toBeFocused();
  await leaveEmail();
  await inFront(page.getByText('Sign In', { exact: true })).click();
  await expect(page.getByTestId('login-email-input')).toHaveValue('cleaner@example.com');
});
