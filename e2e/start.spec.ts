/*
 * Checks that the built app loads and shows its name.
 */
import { expect, test } from './app';

test('the app starts', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('Zelmo')).toBeVisible();
});
