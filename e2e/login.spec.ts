/*
 * Covers the way into the app: choice of language, role, invitation code, sign-up and log-in, and
 * what remains of the language after a reload or log-out. The tests begin signed out, and `press`
 * moves them from screen to screen. Server effects are read from the sandbox's request log, for
 * instance through `events`, and failures are set up with `sandbox.answer`.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, goBack, startAsCleaner, tab, test } from './app';

const press = (page: Page, id: string) => page.getByTestId(id).click();

/**
 * Returns the tracked events in the order of their requests, so a test can compare the complete
 * list.
 */
const events = (sandbox: Sandbox) => sandbox.requests('POST', '/api/3.0/analytics/track').map(({ body }) => body);
const started = { eventName: 'Cleaner Onboarding - Page View Invitation/Sign up/Sign in - Start' };
const finished = { eventName: 'Cleaner Onboarding - Page View Invitation/Sign up/Sign in - Finish' };

test('the first screen rotates through the languages until the cleaner picks one', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByTestId('button-next')).toBeDisabled();
  // Nothing has been picked yet. The check retries until the rotation reaches this language, so it
  // doesn't depend on which one comes first.
  await expect(page.getByText('antes Brindlecove')).toBeVisible();

  await press(page, 'language-button-de');
  await expect(page.getByText('ehemals Brindlecove')).toBeVisible();
  await press(page, 'button-next');
  // A locator is looked up anew at each use, so this one still works after the reload below.
  const language = page.getByTestId('language-selection-container');
  await expect(language).toContainText('Deutsch');
  await expect(page.locator('html')).toHaveAttribute('lang', 'de');

  await page.reload();
  // Before log-in, a reload leads back to the language buttons, and the new choice replaces the
  // German one.
  await press(page, 'language-button-fr');
  await press(page, 'button-next');
  await expect(language).toContainText('Français');
});

test('the chosen language is kept after log-in, reload and log-out', async ({ page }) => {
  await page.goto('/');
  // The presses are awaited one by one, because each button appears on the screen that the press
  // before it opens.
  for (const id of ['language-button-es', 'button-next', 'button-login-card-iam-cleaner', 'button-sign-in']) await press(page, id);
  await page.getByTestId('login-email-input').fill('cleaner@example.com');
  await page.getByTestId('login-password-input').fill('sandbox-demo');
  await press(page, 'login-button');
  await expect(tab(page, 'home')).toContainText('Inicio');

  await page.reload();
  // The session and the language both have to survive the reload, as no log-in follows it.
  await expect(tab(page, 'home')).toContainText('Inicio');
  await tab(page, 'more-options').click();
  await press(page, 'more-options-settings-button');
  await press(page, 'account-settings-modal-account-button');
  await press(page, 'edit-account-screen-language-selector');
  await page.getByRole('radio', { name: 'Français' }).click();
  await press(page, 'edit-account-screen-update-button');
  // The message confirms that the new language was saved before the test leaves the screen and
  // logs out.
  await expect(page.getByTestId('snackbar-container')).toBeVisible();
  await goBack(page);
  await press(page, 'more-options-logout-button');
  const language = page.getByTestId('language-selection-container');
  // French was chosen in the account settings and Spanish before log-in. The later choice must
  // win, and the second reload shows that it is stored, not just held in memory.
  await expect(language).toContainText('Français');
  await page.reload();
  await expect(language).toContainText('Français');
});

test('a host is sent to the website', async ({ page, sandbox }) => {
  await page.goto('/');
  await press(page, 'language-button-en');
  await press(page, 'button-next');
  await press(page, 'button-login-card-iam-a-host');
  // Cancelling and choosing again must not be tracked as a second finish, which the exact list at
  // the end checks.
  await press(page, 'button-cancel');
  await press(page, 'button-login-card-iam-a-host');
  // The wait for the popup starts together with the press, so the event can't be missed.
  const [website] = await Promise.all([page.waitForEvent('popup'), press(page, 'button-go-to-website')]);
  expect(website.url()).toContain(sandbox.url);
  // Polls because tracking requests may arrive after the popup. `toEqual` allows no further
  // events: one start and one finish, despite two presses on the host card.
  await expect.poll(() => events(sandbox)).toEqual([started, { ...finished, properties: { description: 'I am a Host/Property Manager' } }]);
});

test('only a valid invitation code opens the sign-up', async ({ page }) => {
  await startAsCleaner(page);
  const code = page.getByTestId('input-code-number');
  // No button is pressed here; filling in the code is enough to have it checked.
  await code.fill('111111');
  await expect(page.getByTestId('snackbar-container')).toContainText('The code you entered is incorrect');
  await expect(page.getByTestId('input-code-number-error')).toBeVisible();
  await code.fill('246810');
  // The name isn't typed by the test. It comes with the invitation.
  await expect(page.getByTestId('signup-first-name')).toHaveValue('Rosa');
});

test.describe('on a phone in Spanish', () => {
  // Sets the browser's language for this block. The first visit below picks no language, so the
  // Spanish text follows from this setting.
  test.use({ locale: 'es-US' });

  test('an invitation link opens the sign-up form directly, and Back leads to the questions before it', async ({ page }) => {
    await page.goto('/signup?inviteCode=246810');
    await expect(page.getByTestId('signup-first-name')).toHaveValue('Rosa');
    await expect(page.getByTestId('signup-button')).toHaveText('Registrarme');

    await goBack(page);
    await press(page, 'button-create-new-account');
    // The link skipped the earlier questions, yet the browser's own Back must pass through them:
    // first the invitation code, then the choice of language.
    await page.goBack();
    await expect(page.getByTestId('input-code-number')).toBeVisible();
    await page.goBack();
    await press(page, 'language-button-en');
    await press(page, 'button-next');
    await page.goto('/signup?inviteCode=246810');
    // The language is now chosen by hand, and it takes precedence over the phone's Spanish.
    await expect(page.getByTestId('signup-button')).toHaveText('Sign Up');
  });
});

test('a wrong password and a server error show different messages and keep the form', async ({ page, sandbox }) => {
  await startAsCleaner(page);
  await press(page, 'button-sign-in');
  await page.getByTestId('login-email-input').fill('cleaner@example.com');
  await page.getByTestId('login-password-input').fill('wrong');
  await press(page, 'login-button');
  const message = page.getByTestId('snackbar-container');
  await expect(message).toContainText('Wrong Credentials');

  await page.getByTestId('login-password-input').fill('sandbox-demo');
  // Just the next log-in request fails, so the attempt after it reaches the normal answer.
  sandbox.answer('POST', '/oauth/token', { status: 503, times: 1 });
  await press(page, 'login-button');
  await expect(message).toContainText('Server error');

  // Neither field is filled in again. Enter succeeds only if the form has kept the email and the
  // password through the error.
  await page.getByTestId('login-password-input').press('Enter');
  await expect(tab(page, 'home')).toBeVisible();
});
