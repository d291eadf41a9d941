/*
 * These browser tests cover what surrounds the single screens: tabs, Back, dialogs, focus, scripts
 * that fail to load, links, push messages, the log-out and pulling to reload. A test usually
 * prepares the sandbox first, by changing its `world` or by fixing an answer with `answer`, and
 * only then opens the page, so that the app starts with that state. It then acts like a user and
 * checks the page, and in places also the data and requests that the sandbox recorded. Steps that
 * must not overlap are separated by assertions that wait.
 */
import type { Page, Route } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, followLink, inFront, startAsCleaner, tab, tapPush, test } from './app';
import { photoFile } from './photos';

const screen = (page: Page, name: RegExp) => inFront(page.getByRole('heading', { name }));

/** Returns the job in progress. Removes the Wi-Fi networks, because their dialog would cover it. */
function currentJob({ world }: Sandbox) {
  // The first match wins. A job with a teammate is passed over even if it has begun. The Wi-Fi
  // change below is made in the world itself, so call this before opening the page.
  const job = world.projects.find(
    ({ assignmentId, startedAt, completedAt, teammate }) => assignmentId && startedAt && !completedAt && !teammate,
  );
  if (!job) throw new Error('The fresh world has no job that has begun');
  for (const property of world.properties) property.wifi = null;
  return job;
}

/** Responds like a server that only has the scripts of a newer release. */
const gone = (route: Route) => route.fulfill({ status: 404, body: '{}' });

test('cleaners without the marketplace get a payments tab in its place', async ({ loggedIn: page, sandbox }) => {
  const [account] = sandbox.world.accounts;
  if (account) account.contractor.is_marketplace_visible = false;
  await page.goto('/');
  await tab(page, 'payments').click();
  await expect(screen(page, /Payouts/)).toBeVisible();
  // A count of 0 means that the tab isn't in the page at all, whereas `toBeHidden` would also
  // accept one that is there but invisible.
  await expect(tab(page, 'marketplace')).toHaveCount(0);
});

test('the link that started the app opens its screen after the log-in', async ({ loggedIn: page }) => {
  await page.goto('/mycustomers');
  await expect(screen(page, /My ?Customers/)).toBeVisible();
  await expect(tab(page, 'home')).toBeHidden();
});

test('Back in the browser closes dialogs and screens first, and then leaves the app', async ({ loggedIn: page, sandbox }) => {
  for (const property of sandbox.world.properties) property.wifi = null;
  // This blank page is the history entry before the app, so arriving there again proves that Back
  // has left the app.
  await page.goto('about:blank');
  await page.goto('/projects?tabToShow=REQUESTS');
  await expect(page.getByTestId('reload-projects-button')).toBeVisible();
  // The first project request has expired.
  await page.getByTestId('project-details-card-1').click();
  await page.getByTestId('project-details-screen-accept-button').click();
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible();
  await expect(page).toHaveTitle('Zelmo for cleaners');
  // The address is `/` although `/projects` was opened, so it can't tell which screen is showing.
  // The steps below therefore look for elements.
  await expect(page).toHaveURL('/');

  // Four presses undo four layers: the dialog, the project, the list of requests and the home
  // screen. Each result is awaited before the next press, so that no press hits a layer that is
  // still closing.
  await page.goBack();
  await expect(dialog).toHaveCount(0);
  await page.goBack();
  await expect(page.getByTestId('project-details-card-1')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Marketplace Offers')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test("Back doesn't close a dialog that must be answered", async ({ loggedIn: page, sandbox }) => {
  const job = currentJob(sandbox);
  job.needsChecklist = job.needsInventory = false;
  await page.goto(`/projectdetails?projectId=${job.id}`);
  await page.getByTestId('project-details-screen-continue-button').click();
  const complete = page.getByTestId('project-details-screen-complete-project');
  await complete.click();
  const question = page.getByRole('alertdialog');
  await expect(question).toBeVisible();
  await page.goBack();
  // After repeated presses the browser closes the dialog itself, and the app has to reopen it.
  for (let time = 0; time < 3; time++) await page.keyboard.press('Escape');
  // This click succeeds only if the question is still open after one Back and three presses of
  // Escape.
  await question.getByRole('button', { name: 'Cancel' }).click();
  await expect(question).toHaveCount(0);
  await expect(complete).toBeVisible();
  await page.goBack();
  await expect(complete).toBeHidden();
  // Closing the question and leaving the screen must not have completed the job.
  expect(job.completedAt).toBeNull();
});

test.describe('on a wide window', () => {
  test.use({ viewport: { width: 1280, height: 900 }, isMobile: false });

  test('Back works in the frame, also after a reload', async ({ loggedIn: page }) => {
    const app = page.frameLocator('iframe');
    const tabOf = (name: string) => app.getByTestId(`bottom-tab-navigator-${name}-button`);
    // `history.back()` only asks for the step, while `page.goBack` would wait for the page itself
    // to navigate. The assertions after each call wait for the result.
    const goBack = () => page.evaluate(() => window.history.back());
    await page.goto('about:blank');
    await page.goto('/');
    await tabOf('projects').click();
    await page.reload();
    // Projects is opened before and after the reload, yet two steps back must lead out: one to
    // home and one to the blank page.
    await tabOf('projects').click();
    await expect(tabOf('projects')).toHaveAttribute('aria-selected', 'true');
    await goBack();
    await expect(tabOf('home')).toHaveAttribute('aria-selected', 'true');
    await goBack();
    await expect(page).toHaveURL('about:blank');
  });
});

test('only visible elements take the focus, and a press keeps it', async ({ loggedIn: page, sandbox }) => {
  const job = currentJob(sandbox);
  await page.goto('/');
  await expect(page.getByText('Marketplace Offers')).toBeVisible();
  await followLink(page, `projectdetails?projectId=${job.id}`);
  await page.getByTestId('project-details-screen-checklist-button').click();
  // A locator is evaluated anew at each use. Once the box is ticked, this one no longer matches
  // it, so the checks after the key press use `busy` and `:focus` instead.
  const box = inFront(page.getByRole('checkbox', { checked: false }));
  await expect(box).toBeVisible();
  // The covered home screen is still in the page.
  const behind = page.getByLabel('home-screen-marketplace-offers-show-more');
  // `focus()` doesn't wait until the element is visible, as a click would, so the covered element
  // really is asked to take the focus.
  await behind.focus();
  await expect(behind).not.toBeFocused();

  // The answer is held back until `release()`, which keeps the busy state on screen long enough to
  // check it.
  const { release } = sandbox.answer('POST', '*/update-status', { hold: true });
  await box.focus();
  await page.keyboard.press('Space');
  const busy = page.locator('[aria-busy="true"]');
  await expect(busy.getByRole('progressbar')).toBeVisible();
  await expect(busy).toBeFocused();
  release();
  await expect(busy).toHaveCount(0);
  await expect(page.locator(':focus')).toHaveAttribute('aria-checked', 'true');

  await inFront(page.getByRole('link', { name: 'add-item' })).press('Enter');
  await expect(page.getByTestId('checklist-add-item-input')).toHaveValue('');
});

test.describe('a page that lacks scripts', () => {
  // Each row becomes one test: the number of the script, the words for the title and the handler
  // that spoils the request. The second handler answers with status 200, so only the content shows
  // that something went wrong.
  for (const [piece, loss, lose] of [
    [1, 'got lost on the way', (route: Route) => route.abort()],
    [4, 'was answered with the page', (route: Route) => route.fulfill({ contentType: 'text/html', body: '<!DOCTYPE html>' })],
  ] as const) {
    test(`can be reloaded if the request for script ${piece} ${loss}`, async ({ page }) => {
      // The route must exist before the page opens. With `times: 1` only the first request is
      // spoiled, and the one after "Load again" gets the real script.
      await page.route(`**/index-*-${piece}.js`, lose, { times: 1 });
      await page.goto('/');
      await page.getByRole('button', { name: 'Load again' }).click();
      await expect(page.getByTestId('button-next')).toBeVisible();
    });
  }

  test('is reloaded once during the log-in', async ({ page }) => {
    let loads = 0;
    page.on('domcontentloaded', () => {
      loads += 1;
    });
    const loggedInScript = '**/FullModalNavigator-*';
    await page.route(loggedInScript, gone);
    await startAsCleaner(page);
    const logIn = async () => {
      await page.getByTestId('login-email-input').fill('cleaner@example.com');
      await page.getByTestId('login-password-input').fill('sandbox-demo');
      await page.getByTestId('login-button').click();
    };
    await page.getByTestId('button-sign-in').click();
    await logIn();
    await expect(page.getByTestId('snackbar-container')).toContainText('Something went wrong');
    // The two loads are the first one and one automatic reload. The script is still missing after
    // that reload, so the app has to show the message instead of reloading forever.
    expect(loads).toBe(2);
    await page.unroute(loggedInScript);
    await logIn();
    await expect(tab(page, 'home')).toBeVisible();
  });

  test('adds photos without metadata, and a restart loads the chat', async ({ loggedIn: page, sandbox }) => {
    const job = currentJob(sandbox);
    // This matches `/index-3fa9.js` but not `/index-3fa9-1.js`, because the character class has no
    // hyphen. Scripts with a number at the end therefore still load.
    const chat = /\/index-[0-9a-f]+\.js$/;
    for (const script of ['**/exif-reader-*', chat]) await page.route(script, gone);
    await page.goto(`/projectdetails?projectId=${job.id}`);
    await page.getByTestId('project-details-screen-project-type-images').click();
    const tiles = page.getByTestId(/^cleaning-image-\d+$/);
    await expect(tiles).toHaveCount(4);
    // The wait starts before the clicks, or the event could pass unnoticed. It is awaited only
    // when the files are set.
    const chooser = page.waitForEvent('filechooser');
    await page.getByTestId('cleaning-images-add').click();
    await page.getByTestId('photo-upload-library').click();
    await (await chooser).setFiles([await photoFile(page, 'sofa.jpg')]);
    await expect(tiles).toHaveCount(5);

    await followLink(page, 'messages');
    const restart = page.getByRole('button', { name: 'Restart now' });
    await expect(restart).toBeVisible();
    // Only the chat script comes back. It has to be available before the restart, which requests
    // it again.
    await page.unroute(chat);
    await restart.click();
    await tab(page, 'messages').click();
    await expect(page.locator('[data-testid^="chat-card"]').first()).toBeVisible();
  });
});

test('the running app handles links, push messages and server events', async ({ loggedIn: page, sandbox }) => {
  const profile = '/api/3.0/contractors/contractor-data';
  const { release } = sandbox.answer('GET', profile, { hold: true, times: 1 });
  await page.goto('/');
  // This makes sure that the app is waiting for the profile when the link arrives. The link must
  // then be remembered until `release()` lets the start go on.
  await expect.poll(() => sandbox.requests('GET', profile).length).toBe(1);
  await followLink(page, 'mycustomers');
  release();
  await expect(screen(page, /My ?Customers/)).toBeVisible();

  await followLink(page, 'myreviews');
  await expect(screen(page, /Reviews/)).toBeVisible();

  await followLink(page, 'options');
  await page.getByTestId('more-options-settings-button').click();
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  await tapPush(page, { notificationType: 'VideoBioStatusNotification', body: 'Your video is live' });
  await expect(screen(page, /Profile/)).toBeVisible();
  await expect(sheet).toHaveCount(0);

  const [account] = sandbox.world.accounts;
  // The event's name contains the user's id, so it is meant for this account alone.
  sandbox.emit(`email-confirmed:${account?.contractor.encrypted_user_id}`, { newEmail: 'new@example.com' });
  await expect(page.getByTestId('snackbar-container')).toContainText('confirmed');
});

test("a failed request shows the server's message", async ({ loggedIn: page, sandbox }) => {
  sandbox.answer('GET', '/api/3.0/contractors/customers', { status: 422, body: { message: 'Ask again tomorrow' } });
  await page.goto('/');
  await expect(page.getByTestId('snackbar-container')).toContainText('Ask again tomorrow');
});

test('a log-out removes the session and its data in all browser tabs', async ({ loggedIn: page, sandbox, context }) => {
  await page.goto('/options');
  // Pages of one context share their storage and session, like two tabs of one browser.
  const other = await context.newPage();
  await other.goto(sandbox.url);
  await tab(other, 'more-options').click();
  await other.getByText('My Customers').click();
  await other.getByText('Invite Customer').click();
  await other.getByTestId('invite-form-name-input').fill('Olivia');
  // By default, Playwright agrees when the browser asks whether to leave a page with unsaved changes.
  other.on('dialog', (question) => question.dismiss());
  await page.getByTestId('more-options-logout-button').click();
  await expect(tab(page, 'home')).toHaveCount(0);
  await expect.poll(() => sandbox.requests('POST', '/api/1.0/contractors/forget-tokens').length).toBe(1);
  expect(sandbox.world.tokens).toEqual({});
  // Nobody touches the other tab, so it has to notice the log-out itself. Waiting for its log-in
  // form also keeps the storage from being read too early.
  await expect(other.getByTestId('login-email-input')).toBeVisible();
  expect(await other.evaluate(() => JSON.stringify(localStorage))).not.toContain('Olivia');
});

test.describe('on a touch screen', () => {
  test.use({ hasTouch: true });

  test("pulling a screen down reloads it, but a short pull doesn't", async ({ loggedIn: page, sandbox }) => {
    const devtools = await page.context().newCDPSession(page);
    const pull = async (distance: number) => {
      const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: number[]) =>
        devtools.send('Input.dispatchTouchEvent', { type, touchPoints: places.map((y) => ({ x: 195, y })) });
      await touch('touchStart', 300);
      // The finger moves in steps of 20 pixels. `pull(60)` sends the heights 300, 320, 340 and
      // 360, and `pull(200)` goes on to 500. The closing `touchEnd` has no places, as no finger is
      // left.
      for (let moved = 0; moved <= distance; moved += 20) await touch('touchMove', 300 + moved);
      await touch('touchEnd');
    };
    const spinner = page.getByRole('progressbar');
    const loads = (path: string) => sandbox.requests('GET', path).length;

    await page.goto('/');
    await expect(page.getByText('Marketplace Offers')).toBeVisible();
    // The start must have finished its requests, or a late one would raise the count after
    // `before` is read.
    await page.waitForLoadState('networkidle');
    const profile = '/api/3.0/contractors/contractor-data';
    const before = loads(profile);
    await pull(60);
    await expect(spinner).toHaveCount(0);
    expect(loads(profile)).toBe(before);
    await pull(200);
    await expect.poll(() => loads(profile)).toBeGreaterThan(before);

    // While the home screen's own request is in flight, pulling only reloads the other data.
    await page.waitForLoadState('networkidle');
    const home = '/api/3.0/contractors/home-info';
    // This answer is never released, so the request stays in flight until the test ends. Clearing
    // the recorded requests lets the counts below start at 0.
    sandbox.answer('GET', home, { hold: true });
    sandbox.clearRequests();
    await page.reload();
    await expect.poll(() => loads(home)).toBe(1);
    expect(loads(profile)).toBe(1);
    await pull(200);
    await expect.poll(() => loads(profile)).toBe(2);
    // This is checked once the profile count has reached 2, when the pull has certainly had its
    // effect. Checked earlier, it would prove nothing.
    expect(loads(home)).toBe(1);
  });
});
