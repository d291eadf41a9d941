/*
 * These tests follow a cleaner from the sign-up to the home screen and through what can appear
 * there: cards, a banner, the invitation form and dialogs that want an answer. The first two begin
 * without a session through `startAsCleaner`, and the others use a page that is logged in. Those
 * that need a special state write it into the sandbox's world before `goto`. At the end, some
 * compare that same world or the outbox with what the page showed, which proves that an action
 * reached the server.
 */
import { reminderOf } from '../sandbox/areas/home/reminders';
import { answerFirstQuestions, expect, goBack, inFront, startAsCleaner, tab, tapPush, test } from './app';

test('an invited cleaner signs up, invites a customer, takes the tour and sees the dashboard', async ({ page, sandbox }) => {
  await startAsCleaner(page);
  await page.getByTestId('input-code-number').fill('246810');
  await page.getByTestId('signup-password').fill('eight888');
  await page.getByTestId('privacy-policy').click();
  await page.getByTestId('signup-button').click();

  await answerFirstQuestions(page, 1, 1);

  await page.getByTestId('onboarding-invite-customers').click();
  await page.getByLabel('Name').fill('Ruth');
  // Only the name is filled in at this point, so the form has to refuse.
  await page.getByText('Send Invitation', { exact: true }).click();
  await expect(page.getByText('The field above is required')).toBeVisible();
  await page.getByText('SMS', { exact: true }).click();
  await inFront(page.getByText('Email', { exact: true })).click();
  await page.getByLabel('Email', { exact: true }).fill('ruth@example.com');
  await page.getByText('Send Invitation', { exact: true }).click();
  await inFront(page.getByText('Take a tour', { exact: true })).click();
  for (const next of ['Invite Current Customers', 'Automate Your Schedule', 'Get Paid Automatically'])
    await page.getByText(`Next: ${next}`).click();
  await page.getByText('Go to my Dashboard').click();

  await expect(page.getByText('You are connected with Olivia Bennett!')).toBeVisible();
  await expect(tab(page, 'home')).toBeVisible();
  // `toMatchObject` wants arrays of equal length, so this also proves that the refused attempt
  // stored no invitation.
  expect(sandbox.world.sentInvites).toMatchObject([{ name: 'Ruth', email: 'ruth@example.com' }]);
  // A new start must lead straight to the dashboard, which shows that the session was kept and the
  // sign-up counts as done.
  await page.reload();
  await expect(tab(page, 'home')).toBeVisible();
});

test('after the sign-up, the application opens if the cleaner wants new customers', async ({ page }) => {
  await startAsCleaner(page);
  await page.getByTestId('button-create-new-account').click();
  await page.getByTestId('find-new-customers').click();
  // The keys complete the test ids, so `first-name` fills the field `signup-first-name`.
  for (const [field, value] of Object.entries({
    'first-name': 'Rosa',
    'last-name': 'Diaz',
    email: 'rosa@example.com',
    password: 'eight888',
  }))
    await page.getByTestId(`signup-${field}`).fill(value);
  await page.getByTestId('privacy-policy').click();
  await page.getByTestId('signup-button').click();
  await answerFirstQuestions(page, 0, 2);
  await page.getByTestId('marketplace-application-list-later-button').click();
  await page.getByText('Continue later').click();
  await tab(page, 'home').click();
  await expect(page.getByTestId('home-screen-new-customer-card-title')).toBeVisible();
});

test('the home screen shows a project request as accepted after the cleaner accepts it', async ({ loggedIn: page, sandbox }) => {
  // An entry without an assignment is still a request, and the end must lie in the future because
  // an expired one can't be accepted.
  const request = sandbox.world.projects.find(({ assignmentId, end }) => !assignmentId && Date.parse(end) > Date.now());
  if (!request) throw new Error('The fresh world has no request');
  // With all other projects gone, the card can't be confused with another or be pushed out of
  // view.
  sandbox.world.projects = [request];
  await page.goto('/');
  await page.getByTestId(`home-screen-project-card-${request.offerId}`).click();
  await page.getByTestId('project-details-screen-accept-button').click();
  await page.getByTestId('confirm-accept-project-button').click();
  // The page isn't reloaded, so the app has to refresh the list itself. For an offer with the id
  // 12, the card to look for is then 10012.
  await tab(page, 'home').click();
  // The card now has the id of the assignment.
  await expect(page.getByTestId(`home-screen-project-card-${request.offerId + 10_000}`)).toBeVisible();
});

test('a suspended cleaner books a call, and the banner shows its time', async ({ loggedIn: page, sandbox }) => {
  const [cleaner] = sandbox.world.accounts;
  if (cleaner) cleaner.contractor.suspensionInfo = { is_suspended: true, suspensionId: 5 };
  await page.goto('/');
  await page.getByText('Schedule my Call').click();
  await page.frameLocator('iframe').getByRole('button').click();
  await page.getByText('Done', { exact: true }).click();
  // The pattern leaves the date open but fixes the time, so the test doesn't depend on the day it
  // runs.
  await expect(page.getByText(/Your call is scheduled for .* at 10:00 AM/)).toBeVisible();
});

test('the invitation form keeps its text after a push message, a refusal and a support chat', async ({ loggedIn: page, sandbox }) => {
  await page.goto('/');
  await page.getByTestId('home-screen-invite-customers-card-title').click();
  await page.getByLabel('invite-form-email-tab').click();
  await page.getByTestId('invite-form-name-input').fill('Ethan');
  await page.getByTestId('invite-form-email-input').fill('ethan@example.com');
  // The message opens another screen on top of the half-filled form, and going back must uncover
  // the same form.
  await tapPush(page, { notificationType: 'ContractorConnectedToNewCustomer' });
  await expect(page.getByText(/You have \d+ Customers/)).toBeVisible();
  await goBack(page);
  await page.getByTestId('invite-form-send-invitation-button').click();
  await page.getByText('OK', { exact: true }).click();
  // Text typed while the dialog is closing must reach the field.
  await page.getByTestId('invite-form-name-input').press('End');
  // Seven characters at 70 ms each take about half a second, long enough to overlap with the
  // closing dialog. If the dialog took the focus away, letters would be missing from "Ethan
  // Carter".
  await page.keyboard.type(' Carter', { delay: 70 });
  await expect(page.getByTestId('invite-form-name-input')).toHaveValue('Ethan Carter');
  await page.getByTestId('invite-form-send-invitation-button').click();
  await page.getByText('Contact Customer Support').click();
  const support = page.frameLocator('iframe');
  await support.getByPlaceholder('Write to us').fill('Why can’t I invite Ethan?');
  // The message is written but not sent while the tabs change. If the app rebuilt the frame on the
  // way, the text would be lost before the press on the button.
  for (const name of ['projects', 'home'] as const) await tab(page, name).click();
  await support.getByRole('button').click();
  await expect(support.getByText('Done.')).toBeVisible();
  // The sandbox puts the sender's email address before the text, so this also shows that support
  // knows who is writing.
  expect(sandbox.outbox.at(-1)).toMatchObject({ to: 'support', text: 'cleaner@example.com: Why can’t I invite Ethan?' });

  await tab(page, 'more-options').click();
  await expect(page.getByTestId('invite-form-email-input')).toHaveValue('ethan@example.com');
  await page.getByTestId('invite-form-email-input').fill('ruth@example.com');
  await page.getByTestId('invite-form-send-invitation-button').click();
  // Only the email address was replaced, so the full name here proves that the form kept the name
  // through everything before.
  await expect(page.getByText('You successfully invited Ethan Carter to Zelmo!')).toBeVisible();
});

test('the rules appear for each new marketplace customer, then a reminder of the first project', async ({ loggedIn: page, sandbox }) => {
  const { world } = sandbox;
  const [cleaner] = world.accounts;
  const project = world.projects.find(({ assignmentId, startedAt }) => assignmentId && !startedAt);
  if (!cleaner || !project) throw new Error('The fresh world has no accepted project');
  // The index serves as the account id, so Ethan gets 0 and Chloé gets 1. An id of 0 must
  // therefore work like any other.
  cleaner.recentConnections = ['Ethan', 'Chloé'].map((first_name, account_id) => ({ account_id, first_name }));
  cleaner.firstProjectReminders = [reminderOf(world, project)];
  await page.goto('/');
  // The dialogs must come one after the other in the order of the list, and each needs its own
  // agreement before the reminder may appear.
  for (const name of ['Ethan', 'Chloé']) {
    await expect(page.getByText(`You are now connected with ${name}`)).toBeVisible();
    await page.getByText('I Agree').click();
  }
  await expect(page.getByText(/Your first project with .* starts/)).toBeVisible();
  expect(cleaner.recentConnections).toEqual([]);
});

test('new terms must be accepted when the app opens', async ({ loggedIn: page, sandbox }) => {
  const [cleaner] = sandbox.world.accounts;
  if (cleaner) cleaner.contractor.requires_tos_acceptance = true;
  await page.goto('/');
  await page.getByText('I Agree', { exact: true }).click();
  await expect(tab(page, 'home')).toBeVisible();
  // `cleaner` is the object in the sandbox's world, so the acceptance must have been stored and
  // not just hidden on the page.
  expect(cleaner?.contractor.requires_tos_acceptance).toBe(false);
});
