/*
 * Exercises the inbox, the notification settings and the schedule. `openInbox` starts at the home
 * screen, and `openSettings` goes through the inbox to one section of the settings, so going back
 * passes the same screens in reverse. Tests change `sandbox.world` before opening a page and read
 * it afterwards to see what was saved.
 */
import type { Page } from '@playwright/test';
import { backArrow, expect, goBack, inFront, tapPush, test } from './app';

/**
 * The channel and the state are part of the label, so finding `...-sms-unchecked` also proves that
 * the box is off.
 */
const box = (page: Page, name: string) => page.getByLabel(`notification-settings-single-checkbox-${name}`, { exact: true });
const update = (page: Page) => page.getByTestId('notification-settings-button-update').click();
const rows = (page: Page) => page.getByTestId('notification-item');

/** Replaces all texts, as browsers do when they translate a page. */
const translate = (page: Page) =>
  page.evaluate(() => {
    // `querySelectorAll` returns a fixed list, so the new `font` elements aren't visited in turn.
    // Replacing a node keeps the length of the live `childNodes`, so none is skipped.
    for (const { childNodes } of document.querySelectorAll('#root *')) {
      for (const node of childNodes) {
        if (node instanceof Text) node.replaceWith(Object.assign(document.createElement('font'), { textContent: node.data }));
      }
    }
  });

async function openInbox(page: Page) {
  await page.goto('/');
  // The second tap must not press the settings button of the inbox, which is in the same place.
  await page.getByTestId('notifications-icon').dblclick();
}

async function openSettings(page: Page, name: string) {
  await openInbox(page);
  await page.getByTestId('notification-icon-configuration').click();
  await page.getByTestId(`notification-settings-${name}`).click();
}

test('notifications can be scrolled, searched, marked as read and opened', async ({ loggedIn: page, sandbox }) => {
  // Older notifications have their fields in `raw`.
  const [newest] = sandbox.world.notifications;
  // Set before the inbox loads. The body contains a tag, and the row must show the text without
  // it.
  if (newest) newest.data = { raw: { notificationType: 'News', link: '/news', body: 'New in <b>Zelmo</b>' } };
  await openInbox(page);
  await expect(rows(page).first()).toContainText('New in Zelmo');
  // From here on, the app's rendering meets text nodes that it didn't create. Scrolling and
  // searching make it update the rows, and the error text must not appear.
  await translate(page);
  await rows(page).first().hover();
  await page.mouse.wheel(0, 4_000);
  // The request for page 2 proves that scrolling loads more notifications.
  await expect.poll(() => sandbox.requests('GET', '/api/3.0/notifications').some(({ query }) => query.includes('page=2'))).toBe(true);
  await expect(page.getByText('Something went wrong')).toHaveCount(0);

  await page.getByLabel('notification-search-bar').fill('tip');
  await expect(rows(page)).toHaveCount(1);
  await page.getByTestId('notification-button-mark-all-as-read').click();
  // The button is pressed while the search shows a single row, yet the notifications outside the
  // search are marked as read too.
  await expect.poll(() => sandbox.world.notifications.every(({ read_at }) => read_at)).toBe(true);

  await page.getByRole('button', { name: 'Clear Filter' }).click();
  await rows(page).getByText('New in Zelmo').click();
  await expect(page.getByRole('alertdialog')).toContainText('Open in browser?');
  await page.getByRole('button', { name: 'Cancel', exact: true }).click();

  await page.getByLabel('notification-search-bar').fill('payout is on');
  await rows(page).getByText('A payout').click();
  const history = page.getByLabel('payment-history-tab');
  // The notification opens the payments with another tab in front. The push message after it has
  // to switch the tab on the screen that is already open.
  await expect(history).toHaveAttribute('aria-selected', 'false');
  await tapPush(page, { notificationType: 'CleanerPaymentReceived' });
  await expect(history).toHaveAttribute('aria-selected', 'true');
  // One step back is enough to reach the menu, so the push hasn't put a second payments screen on
  // top.
  await page.goBack();
  await expect(page.getByTestId('more-options-payments-button')).toBeVisible();

  // The same link arrives twice: after the first question is cancelled, an identical message must
  // ask again. Waiting for the dialog to disappear keeps the two rounds apart.
  for (const _ of ['once', 'again']) {
    await tapPush(page, { link: '/news' });
    await page.getByRole('button', { name: 'Cancel', exact: true }).click();
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
  }
});

test('a failed change of settings is kept; the home screen warns if all channels are off', async ({ loggedIn: page, sandbox }) => {
  await openSettings(page, 'button-customer-offer');
  // Turns off whole columns at once. The SMS box checked below belongs to the mobile column.
  for (const column of ['in-app', 'email', 'mobile']) await page.getByTestId(`notification-link-toggle-selection-${column}`).click();
  await expect(box(page, 'new_marketplace_offer-sms-unchecked')).toBeVisible();
  sandbox.answer('POST', '/api/3.0/cleaner/settings/notifications', { status: 500, times: 1 });
  await update(page);
  await expect(page.getByText('We couldn’t update your Notifications Settings.')).toBeVisible();
  const question = page.getByText('Your last changes have not been updated.');
  // Both ways to leave, Back and a push message, must lead to the question. Back then closes just
  // the question, so the next round starts from the same unsaved settings.
  for (const leave of [() => page.goBack(), () => tapPush(page, { notificationType: 'ContractorConnectedToNewCustomer' })]) {
    await leave();
    await expect(question).toBeVisible();
    await page.goBack();
    await expect(question).toBeHidden();
  }
  await goBack(page);
  // Saves from within the question. The failure was set for one request, so this one succeeds.
  await inFront(page.getByText('Update', { exact: true })).click();

  await page.getByText('User Feedback').click();
  await page.getByTestId('notification-link-toggle-selection-in-app').click();
  await page.getByTestId('notification-link-toggle-selection-email').click();
  await update(page);
  await expect(page.getByText('Set or change your notification preferences')).toBeVisible();
  // The flag is true once the channels of this second group are off as well. The first account is
  // that of the logged-in cleaner.
  expect(sandbox.world.accounts[0]?.contractor.all_notifications_disabled).toBe(true);
  // Home is two steps away, through the inbox. The double press has to count as one of them, and
  // `goBack` is the other.
  await backArrow(page).dblclick();
  await goBack(page);
  await expect(page.getByText('You have disabled all notifications')).toBeVisible();
});

test('a cleaner can set hours for notifications', async ({ loggedIn: page, sandbox }) => {
  await openSettings(page, 'button-notification-schedule');
  // A choice takes effect in three steps: open the selector, pick an entry, confirm with OK.
  const choose = async (field: string, choice: string) => {
    await page.getByTestId(`notification-schedule-${field}`).click();
    await page.getByLabel(`notification-settings-checkbox-item-modal-${choice}`, { exact: true }).click();
    await page.getByTestId('notification-settings-ok-button-modal').click();
  };
  await choose('allow-notifications-selector', 'custom');
  // The selectors are numbered from 0, which is Monday in the saved schedule.
  await choose('from-selector-0', '07:00');
  await update(page);
  await expect(page.getByText('Set or change your notification preferences')).toBeVisible();
  // The array must have seven entries, and `{}` accepts whatever a day contains. Monday starts at
  // 07:00 while Tuesday keeps 08:00, so the change applied to one day.
  expect(sandbox.world.accounts[0]?.notificationSchedule).toMatchObject({
    type: 'custom',
    custom_days: [{ day: 'monday', from: '07:00', to: '17:00' }, { day: 'tuesday', from: '08:00' }, {}, {}, {}, {}, {}],
  });
});
