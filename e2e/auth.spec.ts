/*
 * Checks how the app logs in and out, and what survives it: reloads, lost connections, expired
 * sessions, links, half-filled forms, outdated pages, new terms and an administrator's session.
 * The tests steer the server through sandbox.world, where tokens stand for running sessions and
 * devices for phones that can log in again without a password. Emptying one or both decides
 * whether the app can renew a session silently or has to ask. What the app did is then read from
 * the screen, from the recorded requests and from the same world.
 */
import type { Page } from '@playwright/test';
import { expect, goBack, inFront, tab, test } from './app';

const maria = { email: 'cleaner@example.com', password: 'sandbox-demo' };
const ana = { email: 'ana@example.com', password: 'sandbox-ana' };

/**
 * Returns right after the click, without waiting for a result, because the outcome differs: most
 * callers expect the home tab, while a host gets a notice. Callers have to wait for the screen
 * they need.
 */
async function logIn(page: Page, { email, password }: typeof maria) {
  await page.getByTestId('login-email-input').fill(email);
  await page.getByTestId('login-password-input').fill(password);
  await page.getByTestId('login-button').click();
}

/**
 * Waits until the form is back with maria's address filled in, so that a following logIn finds it
 * ready. It therefore suits only a phone whose last account was maria's.
 */
async function logOut(page: Page) {
  await tab(page, 'more-options').click();
  await page.getByTestId('more-options-logout-button').click();
  await expect(page.getByTestId('login-email-input')).toHaveValue(maria.email);
}

test('a reload keeps the cleaner logged in, also after a switch to another account', async ({ loggedIn: page, sandbox }) => {
  await page.goto('/');
  await expect(tab(page, 'home')).toBeVisible();
  await logOut(page);
  await page.reload();
  await expect(page.getByTestId('login-email-input')).toBeVisible();

  await logIn(page, ana);
  await expect(tab(page, 'home')).toBeVisible();
  // Drops the records of the earlier log-ins, so that the first session-login found below is the
  // one that the reload caused.
  sandbox.clearRequests();
  await page.reload();
  await expect(tab(page, 'home')).toBeVisible();
  expect(sandbox.requests('POST', '/api/1.0/contractors/session-login')[0]?.body).toMatchObject({ credential_value: ana.email });
});

test('a link opens once, after the log-in, even if the page was reloaded before', async ({ loggedIn: page, sandbox }) => {
  // With no known device the app can't log in by itself, so the link has to wait for the password.
  sandbox.world.devices = {};
  const customers = inFront(page.getByRole('heading', { name: /My ?Customers/ }));
  await page.goto('/mycustomers');
  // The click waits until the form is there, so the reload comes only after the app has taken in
  // the link and asked for a log-in.
  await page.getByTestId('login-email-input').click();
  await page.reload();
  await logIn(page, maria);
  await expect(customers).toBeVisible();
  await page.goBack();
  await expect(customers).toHaveCount(0);
  await page.reload();
  await expect(tab(page, 'home')).toBeVisible();
  // A count of 0 is also true while the app is still starting. Waiting for the network to fall
  // quiet gives a link that opens a second time the chance to show up.
  await page.waitForLoadState('networkidle');
  await expect(customers).toHaveCount(0);
});

test('an offline log-out takes effect at once, and reaches the server at the next start', async ({ loggedIn: page, sandbox, context }) => {
  await page.goto('/');
  await expect(tab(page, 'home')).toBeVisible();
  await context.setOffline(true);
  await logOut(page);
  await context.setOffline(false);
  // The server still knows the device, since the log-out happened offline. This has to be checked
  // before the reload, after which the app delivers the log-out.
  expect(sandbox.world.devices).not.toEqual({});

  await page.reload();
  await expect(page.getByTestId('login-email-input')).toHaveValue(maria.email);
  // The world is a plain object and not a locator, so the expectation has to be polled until the
  // late request has arrived.
  await expect.poll(() => sandbox.world.devices).toEqual({});
  await logIn(page, maria);
  await expect(tab(page, 'home')).toBeVisible();
  // A log-out that was still waiting to be sent would end the new session at this start.
  await page.reload();
  await expect(tab(page, 'home')).toBeVisible();
});

test('an expired session is renewed silently, unless the server rejects the device', async ({ loggedIn: page, sandbox }) => {
  await page.goto('/');
  await expect(page.getByTestId('notifications-icon')).toBeVisible();
  // Ends the session but keeps the device, so the next request can get a new session without a
  // question. The hidden snackbar below shows that the cleaner notices nothing.
  sandbox.world.tokens = {};
  await page.getByTestId('notifications-icon').click();
  await expect(page.getByTestId('notification-item').first()).toBeVisible();
  await expect(page.getByTestId('snackbar-container')).toBeHidden();

  await page.reload();
  await expect(tab(page, 'projects')).toBeVisible();
  sandbox.answer('GET', '/api/3.0/contractors/calendar/*', { status: 401 });
  // Now the renewal is refused as well as the request itself, so the app has to ask for the
  // password.
  sandbox.answer('POST', '/api/1.0/contractors/session-login', { status: 401 });
  await tab(page, 'projects').click();
  await expect(page.getByTestId('snackbar-container')).toContainText('Enter your password again');
  await logIn(page, maria);
  await expect(tab(page, 'home')).toBeVisible();
});

test('a form is submitted after the cleaner logs in again in a dialog above it', async ({ loggedIn: page, sandbox }) => {
  await page.goto('/');
  await tab(page, 'more-options').click();
  await page.getByText('My Customers').click();
  await page.getByText('Invite Customer').click();
  await page.getByTestId('invite-form-name-input').fill('Olivia');
  await page.getByTestId('invite-form-phone-input').fill('3055550177');
  // Without token and device, sending the form can only succeed after a log-in with the password.
  // The invitation goes out afterwards without a second press on the button.
  Object.assign(sandbox.world, { tokens: {}, devices: {} });
  await page.getByTestId('invite-form-send-invitation-button').click();
  await page.getByRole('textbox', { name: 'Password' }).fill(maria.password);
  await page.getByRole('dialog').getByText('Sign In', { exact: true }).click();
  await expect(page.getByText('You successfully invited Olivia')).toBeVisible();
  expect(sandbox.world.devices).not.toEqual({});
});

test('the automatic log-in is retried if a request fails when the app starts', async ({ loggedIn: page, sandbox }) => {
  sandbox.answer('GET', '/api/3.0/contractors/minimum-app-version', { status: 503, times: 1 });
  // The app opens without the data for the analytics service.
  sandbox.answer('GET', '/api/3.0/segment/identify-data', { hold: true });
  await page.goto('/');
  // The form shows first because the one failed request stopped the start. The home tab then
  // follows without a click, which proves the retry.
  await expect(page.getByTestId('login-email-input')).toHaveValue(maria.email);
  await expect(tab(page, 'home')).toBeVisible();
});

test('a form keeps its input after the cleaner logs in with a code', async ({ loggedIn: page, sandbox }) => {
  // Needed twice: after the log-in with a code the form has to be opened anew, and its input must
  // still be there.
  const openInvitation = async () => {
    await tab(page, 'more-options').click();
    await page.getByText('My Customers').click();
    await page.getByText('Invite Customer').click();
  };
  await page.goto('/');
  await openInvitation();
  await page.getByTestId('invite-form-name-input').fill('Olivia');
  await page.getByTestId('invite-form-phone-input').fill('3055550177');
  Object.assign(sandbox.world, { tokens: {}, devices: {} });
  await page.getByTestId('invite-form-send-invitation-button').click();
  await page.getByRole('dialog').getByText('Password-free sign in').click();
  await page.getByTestId('login-btn-freesignin').click();
  await page.getByTestId('email-sms-radio-button').click();
  await page.getByTestId('email-input').fill(maria.email);
  await page.getByTestId('next-button').click();
  // The code is read from the outbox as soon as the next line runs. Without this wait, that could
  // be before the message was sent.
  await page.getByTestId('input-code-number').waitFor();
  await page.getByTestId('input-code-number').fill(sandbox.outbox.at(-1)?.code ?? '');
  await openInvitation();
  await expect(page.getByTestId('invite-form-name-input')).toHaveValue('Olivia');
  await expect(page.getByTestId('invite-form-phone-input')).toHaveValue('3055550177');
});

test('a page that is too old reloads once by itself, and then can only be reloaded', async ({ loggedIn: page, sandbox }) => {
  const { minimumAppVersion } = sandbox.world;
  const released = minimumAppVersion.android;
  minimumAppVersion.android = 1_000_000;
  // The listener has to be in place before goto, or the first load would be missed. The expected 2
  // is that load plus the one reload that the page makes by itself.
  let loads = 0;
  page.on('domcontentloaded', () => {
    loads += 1;
  });
  await page.goto('/');
  await expect(page.getByText('New version available')).toBeVisible();
  expect(loads).toBe(2);
  await page.keyboard.press('Escape');
  await page.mouse.click(10, 10);
  await expect(page.getByText('New version available')).toBeVisible();
  // The outdated page must not even try to log in.
  expect(sandbox.requests('POST', '/api/1.0/contractors/session-login')).toHaveLength(0);

  // The page would be too old again after the update if the minimum weren't put back before the
  // click.
  minimumAppVersion.android = released;
  await page.getByText('Update', { exact: true }).click();
  await expect(tab(page, 'home')).toBeVisible();
});

test('new terms can only be accepted, not dismissed, and appear only once', async ({ loggedIn: page, sandbox }) => {
  const [account] = sandbox.world.accounts;
  if (account) account.contractor.has_accepted_terms_of_service = false;
  await page.goto('/');
  const title = page.getByText('Terms of Service Update');
  await expect(title).toBeVisible();
  // Escape must leave the dialog open, or the two clicks that follow would find nothing to press.
  await page.keyboard.press('Escape');
  await page.getByLabel('sms-marketing-consent').click();
  await page.getByTestId('terms-of-service-agree').click();
  await expect(title).toBeHidden();
  expect(account).toMatchObject({ wantsMarketingMessages: true, contractor: { has_accepted_terms_of_service: true } });

  await page.reload();
  await expect(tab(page, 'home')).toBeVisible();
  await expect(title).toBeHidden();
});

test('a host who logs in is told to use another app', async ({ loggedIn: page }) => {
  await page.goto('/');
  await logOut(page);
  await logIn(page, { email: 'host@example.com', password: 'sandbox-host' });
  await expect(page.getByText('Are you a host?')).toBeVisible();
  await page.getByTestId('button-cancel').click();
  await expect(page.getByTestId('login-email-input')).toHaveValue('host@example.com');
});

test("an administrator's log-in as a cleaner doesn't replace the phone's own account, or answer for the cleaner", async ({
  loggedIn: page,
  sandbox,
}) => {
  // This setup writes to the conversation before the app loads: an offer, added notes that ask for
  // the cleaner's answer, and an unread message. Spreading the old notes first keeps those that
  // the new ones don't replace.
  const chat = sandbox.world.conversations.find(({ id }) => id === 'ana');
  const asks = { 1008: { 'contractor-type': 'marketplace_connection' }, show_chat_tips_project_assignment: true };
  Object.assign(chat ?? {}, { offerId: 9003, notes: { ...chat?.notes, ...asks } });
  sandbox.chat({ does: 'write', user: 1007, channel: 'ana', text: 'Are you free on Friday?' });
  await page.goto('/');
  await logOut(page);
  await page.getByRole('img', { name: 'Zelmo' }).click({ clickCount: 10 });
  await page.getByLabel('Username').fill('admin');
  await inFront(page.getByLabel('Password')).fill('sandbox-admin');
  await page.getByText('OK', { exact: true }).click();
  await page.getByText('Enable Admin session').click();

  await logIn(page, { email: ana.email, password: 'sandbox-admin' });
  await expect(tab(page, 'home')).toBeVisible();
  // The start of this test already loaded data for maria, so only the latest request belongs to
  // the administrator's session.
  const [request] = sandbox.requests('GET', '/api/3.0/contractors/contractor-data').slice(-1);
  expect(request?.headers['admin-id']).toBe('501');
  // Maria's log-out removed her device, and the administrator's log-in must not register one for
  // ana. That is why the reload at the end leads back to maria's address.
  expect(sandbox.world.devices).toEqual({});

  await tab(page, 'messages').click();
  await page.getByTestId(/^chat-card/).click();
  await expect(page.getByTestId('message-bubble').filter({ hasText: 'Are you free on Friday?' })).toBeInViewport();
  await goBack(page);
  // The message has been in view, yet the counter stays at 1: an administrator's look doesn't mark
  // it as read.
  await expect(tab(page, 'messages')).toContainText('1');

  await page.reload();
  await expect(page.getByTestId('login-email-input')).toHaveValue(maria.email);
});
