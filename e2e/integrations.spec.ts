/*
 * These tests link the cleaner's account with two outside services, each opened from a push
 * message or a job. In both, the first request is made to fail once, so the same button has to
 * work on a second try. Both also try to leave while the password is showing and choose to stay.
 * The job or the list of services must then reflect the new link.
 */
import type { Page } from '@playwright/test';
import { expect, goBack, inFront, tab, tapPush, test } from './app';

const openIntegrations = (page: Page) => tapPush(page, { notificationType: 'ContractorIntegration' });

test('a job offers a choice of crews after the scheduling app is linked', async ({ loggedIn: page, sandbox }) => {
  const job = sandbox.world.projects.find(({ type, assignmentId }) => type === 'linen_delivery' && assignmentId);
  await page.goto(`/projectdetails?projectId=${job?.id}`);
  await page.getByText('Assign to a Teammate').click();
  await page.getByText('Join Rotamint').click();
  await page.getByText('Next: How it works').click();
  const link = '/api/3.0/cleaner/settings/integrations/rotamint/request-integration';
  // Only the first press gets this error. The second one reaches the sandbox's usual answer.
  sandbox.answer('POST', link, { status: 500, times: 1 });
  await page.getByText('Create and Sync Accounts').click();
  await expect(page.getByText(/^Unexpected error when trying/)).toBeVisible();
  await page.getByText('Create and Sync Accounts').click();
  await expect(page.getByText('Password:')).toBeVisible();
  // The message would open another screen, so the app must ask before it leaves the password.
  await openIntegrations(page);
  await page.getByText('Keep Editing').click();
  await expect(page.getByText('Password:')).toBeVisible();

  await goBack(page);
  await page.getByText('Assign with Rotamint').click();
  await expect(page.getByRole('tab', { name: 'Crews' })).toBeVisible();
});

test('a cleaner can join Ardenic once, at their own hourly rate', async ({ loggedIn: page, sandbox }) => {
  await page.goto('/');
  await expect(tab(page, 'home')).toBeVisible();
  await openIntegrations(page);
  await inFront(page.getByText('Join Ardenic', { exact: true })).click();
  // The same words appear again on the screen that the first click opens. `inFront` keeps the
  // covered button out of the search.
  await inFront(page.getByText('Join Ardenic', { exact: true })).click();
  await page.getByText('Next: How it works').click();
  const next = page.getByText('Next: Sync your accounts');
  await next.click();
  await expect(page.getByText('Set your rate')).toBeVisible();
  // The first press led to the rate, and this one tries to go on without a price.
  await next.click();
  await expect(page.getByText('Please enter a price')).toBeVisible();

  await page.getByRole('textbox', { name: 'My rate per hour per person' }).pressSequentially('3550');
  await expect(page.getByText(/^This is a fair rate/)).toBeVisible();
  sandbox.answer('POST', '*/opt-in-ardenic', { status: 422, body: { message: 'Not in your city yet.' }, times: 1 });
  await next.click();
  await expect(page.getByText('Not in your city yet.')).toBeVisible();
  await next.click();
  await expect(page.getByText('Password:')).toBeVisible();
  await page.goBack();
  await page.getByText('Keep Editing').click();
  await page.getByText('Got it!').click();
  await expect(page.getByText(/hourly rate per person of \$ 35\.50/)).toBeVisible();
  await expect(page.getByText('Join Ardenic', { exact: true })).toBeHidden();
  // The rate is stored in cents, so 3550 is the 35.50 shown above. The single entry also proves
  // that the refused attempt left no listing.
  expect(sandbox.world.ardenicListings).toEqual([expect.objectContaining({ rate: 3550 })]);
});
