import { manyNotifications } from '../../sandbox/index.ts';

const id = (name) => `[data-testid="${name}"]`;
const inbox = { press: id('notifications-icon'), row: id('notification-item'), answer: '/notifications?' };
const settings = {
  press: id('notification-settings-button-customer-offer'),
  row: '[aria-label^="notification-settings-single-checkbox"]',
  answer: '/new-notification-settings',
};

/** Measures a full inbox, checking boxes among many settings, and typing fees for all sizes of home. */
export default async function notifications({ sandbox, medians, openLoggedIn, rowAfterPress, longestFrame, scroll }) {
  const [cleaner] = sandbox.world.accounts;
  const [row] = cleaner.notificationSettings;
  sandbox.world.notifications = manyNotifications(1_000);
  cleaner.notificationSettings = Array.from({ length: 100 }, (_, i) => ({
    ...row,
    notification_type_id: i + 1,
    notification_type: `kind_${i + 1}`,
    title: `${row.title} ${i + 1}`,
  }));

  const open = async (page) => {
    const shown = await rowAfterPress(page, inbox);
    await page.waitForLoadState('networkidle');
    return shown;
  };

  return {
    'an inbox of 1,000': await medians(async () => {
      const page = await openLoggedIn('/');
      const shown = await open(page);
      return { ...shown, 'longest frame, ms': await longestFrame(page, () => scroll(page, 12_000)) };
    }),
    'boxes among 100 settings': await medians(async () => {
      const page = await openLoggedIn('/');
      await open(page);
      await page.getByTestId('notification-icon-configuration').click();
      const shown = await rowAfterPress(page, settings);
      await page.waitForLoadState('networkidle');
      const tick = async () => {
        for (const kind of [1, 2, 3])
          await page.locator(`[aria-label^="notification-settings-single-checkbox-kind_${kind}-email"]`).click();
      };
      return { ...shown, 'longest frame, ms': await longestFrame(page, tick) };
    }),
    'fees in the wizard': await medians(async () => {
      const page = await openLoggedIn('/');
      await page.getByTestId('bottom-tab-navigator-marketplace-button').click();
      await page.getByTestId('marketplace-screen-manage-instant-bids-button').click();
      await page.getByText('Get Started with Instant Bids').click();
      await page.getByTestId('instant-bids-settings-bottom-button').click();
      const fee = page.getByTestId('instant-bids-cleaning-fee-money-input-1');
      await fee.focus();
      return { 'longest frame, ms': await longestFrame(page, () => fee.pressSequentially('12500', { delay: 80 })) };
    }),
  };
}
