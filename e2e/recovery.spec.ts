/*
 * Covers the ways back into an account without the password: a code by SMS or e-mail, and a
 * recovery link or code that leads to a new password. The tests read the code or link from the
 * sandbox's outbox, as the cleaner would from a message, and enter it in the app. Reloads and
 * cleared storage imitate an app that was ended and a device that doesn't know the cleaner.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, startAsCleaner, tab, test } from './app';

const press = (page: Page, id: string) => page.getByTestId(id).click();
const snackbar = (page: Page) => page.getByTestId('snackbar-container');
const typeCode = (page: Page, code = '') => page.getByTestId('input-code-number').fill(code);
/**
 * Newest message last; undefined if nothing was sent. Read it after the app has shown that the
 * sending succeeded, or it may be an older one.
 */
const lastSent = (sandbox: Sandbox) => sandbox.outbox.at(-1);

/** Opens a link of the log-in screen on a phone where a cleaner has logged in before. */
async function openFromLogin(page: Page, link: 'login-btn-freesignin' | 'login-btn-recover-account') {
  // The script runs before the app on every page load, so the address is also there again after a
  // reload.
  await page.addInitScript(() => localStorage.setItem('secure:email', 'cleaner@example.com'));
  await page.goto('/');
  await press(page, link);
}

async function chooseEmail(page: Page) {
  await press(page, 'email-sms-radio-button');
  await page.getByTestId('email-input').fill('cleaner@example.com');
}

async function choosePhone(page: Page) {
  await press(page, 'sms-radio-button');
  await page.getByTestId('sms-input').fill('(305) 555-0142');
}

async function setPassword(page: Page, password: string) {
  // Without `exact`, "Password" would also match the "Confirm Password" field.
  for (const field of ['Password', 'Confirm Password']) await page.getByPlaceholder(field, { exact: true }).fill(password);
  await page.getByText('Set password', { exact: true }).click();
}

test('a code by SMS logs the cleaner in', async ({ page, sandbox }) => {
  await openFromLogin(page, 'login-btn-freesignin');
  await press(page, 'sms-radio-button');
  await page.getByTestId('sms-input').fill('79111234567');
  await press(page, 'next-button');
  await expect(page.getByText('Please, add a valid phone number')).toBeVisible();
  await press(page, 'email-sms-radio-button');
  await page.getByTestId('email-input').fill('cleaner.example.com');
  await press(page, 'next-button');
  await expect(page.getByText('Please, add a valid email')).toBeVisible();
  await choosePhone(page);
  // Holds the sending so that the choice can be switched to e-mail meanwhile. The code input must
  // still open after the release.
  const sending = sandbox.answer('POST', '/api/3.0/free-sign-in/send-code', { hold: true, times: 1 });
  await press(page, 'next-button');
  await press(page, 'email-sms-radio-button');
  sending.release();
  await typeCode(page, '000000');
  await expect(page.getByText('The code you entered is incorrect')).toBeVisible();

  // The code arrives in another app, and Android may end this one while the cleaner reads it.
  await page.reload();
  // No new code is requested after the reload: the link has to lead straight to the code input.
  await press(page, 'login-btn-freesignin');
  sandbox.answer('POST', '/api/3.0/free-sign-in/login', { status: 503, times: 1 });
  await typeCode(page, lastSent(sandbox)?.code);
  await expect(snackbar(page)).toContainText('Something went wrong');
  // Failing to update the tokens must not stop the log-in. The same code is entered again, as the
  // 503 before didn't use it up.
  sandbox.answer('POST', '/api/1.0/contractors/update-tokens', { status: 503, times: 1 });
  await typeCode(page, lastSent(sandbox)?.code);
  await expect(tab(page, 'home')).toBeVisible();
});

test('only a refusal is reported as too many requests, and the last code can still be entered', async ({ page, sandbox }) => {
  await openFromLogin(page, 'login-btn-freesignin');
  await chooseEmail(page);
  sandbox.answer('POST', '/api/3.0/free-sign-in/send-code', { status: 500, times: 1 });
  await press(page, 'next-button');
  await expect(snackbar(page)).toContainText('Server error');
  await expect(page.getByText('Too many requests')).toBeHidden();

  // This sending succeeds, so a code exists before the limit is lowered to 0 and the next request
  // is refused.
  await press(page, 'next-button');
  await page.getByRole('link', { name: 'try again' }).click();
  await press(page, 'email-sms-radio-button');
  sandbox.world.maxSendings = 0;
  await press(page, 'next-button');
  await expect(page.getByText('Too many requests')).toBeVisible();
  await expect(page.getByTestId('input-code-number')).toBeVisible();
});

test('the link of the recovery e-mail sets a new password only once', async ({ page, sandbox }) => {
  await startAsCleaner(page);
  await press(page, 'button-sign-in');
  await press(page, 'login-btn-recover-account');
  // Pressed before an address was chosen, which must give an error.
  await press(page, 'recover-password-next-button');
  await expect(page.getByTestId('error-message')).toBeVisible();
  await chooseEmail(page);
  await press(page, 'recover-password-next-button');
  await expect(page.getByText('you will get an email with instructions')).toBeVisible();

  const link = lastSent(sandbox)?.link ?? '';
  await page.goto(link);
  // Seven characters are refused and eight are accepted. The refused attempt must leave the link
  // usable.
  await setPassword(page, 'seven77');
  await expect(snackbar(page)).toContainText('follows the requirements');
  await setPassword(page, 'eight888');
  await expect(tab(page, 'home')).toBeVisible();
  expect(sandbox.world.accounts[0]?.password).toBe('eight888');

  // Forgets the log-in, so that opening the link again tests the link and not the stored session.
  await page.evaluate(() => localStorage.clear());
  await page.goto(link);
  await expect(page.getByText('no longer valid')).toBeVisible();
  await page.getByText('request a new one').click();
  await expect(page.getByTestId('recover-password-next-button')).toBeVisible();

  // Another device, which doesn't know the address, can't log in by itself.
  await chooseEmail(page);
  await press(page, 'recover-password-next-button');
  // Until the new message is there, `lastSent` still returns the used link.
  await expect.poll(() => lastSent(sandbox)?.link).not.toBe(link);
  // The app would store the typed address again when its page closes.
  await page.goto('/__sandbox/outbox');
  // The storage belongs to the origin, so it can be cleared from this page, where the app isn't
  // running.
  await page.evaluate(() => localStorage.clear());
  await page.goto(lastSent(sandbox)?.link ?? '');
  await setPassword(page, 'nine9999');
  // The password was changed, but without a known address the app has to ask for a log-in, and
  // without an error message.
  await expect(page.getByTestId('login-password-input')).toBeVisible();
  await expect(snackbar(page)).toBeHidden();
});

test('the code of the recovery SMS allows a new password', async ({ page, sandbox }) => {
  await openFromLogin(page, 'login-btn-recover-account');
  await choosePhone(page);
  await press(page, 'recover-password-next-button');
  await expect(page.getByTestId('input-code-number')).toBeVisible();
  await page.reload();
  // As with the log-in code, the reload must not lose the pending recovery: the code input opens
  // again and takes the code already sent.
  await press(page, 'login-btn-recover-account');
  await typeCode(page, lastSent(sandbox)?.code);
  await setPassword(page, 'eight888');
  await expect(tab(page, 'home')).toBeVisible();
});
