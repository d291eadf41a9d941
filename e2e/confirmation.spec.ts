/*
 * Walks a cleaner with two unconfirmed contacts through both confirmations in one session. The
 * phone part ends with a code and the e-mail part with a link, both read from the sandbox outbox,
 * and reloads along the way check that progress is kept.
 */
import { expect, tab, test } from './app';

test('a cleaner confirms the phone by a code and the e-mail by its link', async ({ loggedIn: page, sandbox, context }) => {
  const contractor = sandbox.world.accounts[0]?.contractor;
  // Changed in place before the first load, so that the home screen starts with the prompt.
  Object.assign(contractor ?? {}, { emailConfirmed: false, phoneConfirmed: false });
  await page.goto('/');

  await page.getByTestId('home-screen-confirm-email-and-phone-prompt-action1').click();
  const phone = page.getByTestId('confirm-phone-input');
  // Two steps left put the caret between 30555 and 99, so the three digits typed next give
  // 3055550199, the number expected below.
  await phone.fill('3055599');
  for (const key of ['ArrowLeft', 'ArrowLeft']) await phone.press(key);
  // Some keyboards only have Persian or Arabic digits.
  await phone.pressSequentially('۵۰۱');
  await page.getByLabel('sms-marketing-consent').click();
  await page.getByTestId('confirm-phone-button-confirm').click();
  await page.getByTestId('input-code-number').waitFor();
  // The cleaner may close the sheet, and Android may end the app while they read the message.
  await page.getByTestId('modal-backdrop').click({ position: { x: 200, y: 60 } });
  await expect(page.getByTestId('input-code-number')).toBeHidden();
  await page.reload();
  await page.getByTestId('home-screen-confirm-email-and-phone-prompt-action1').click();
  // The code sent before the reload must still work, and the prompt now leads straight to its
  // input.
  await page.getByTestId('input-code-number').fill(sandbox.outbox.at(-1)?.code ?? '');
  await expect(page.getByText('Your phone number was successfully confirmed!')).toBeVisible();
  expect(sandbox.world.accounts[0]).toMatchObject({ wantsMarketingMessages: true, contractor: { phoneNumber: '+13055550199' } });
  await page.getByText('OK', { exact: true }).click();

  await page.getByLabel('Not your email? Change it here:').fill('maria@example.com');
  await page.getByTestId('home-screen-confirm-email-prompt-action1').click();
  await expect(page.getByText('We just sent you an email')).toBeVisible();
  await page.getByText('OK', { exact: true }).click();
  const mail = await context.newPage();
  // Opening the link in a second page must clear the prompt in the first one without a reload.
  await mail.goto(sandbox.outbox.at(-1)?.link ?? '');
  await expect(page.getByTestId('home-screen-confirm-email-prompt-action1')).toBeHidden();

  await page.reload();
  await expect(tab(page, 'home')).toBeVisible();
});
