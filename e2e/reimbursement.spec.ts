/*
 * Takes a cleaner's reimbursement request through the app: writing it, sending it, getting it paid
 * or canceled, and seeing changes made elsewhere. `openRequest` puts the wanted requests on the
 * sandbox's first job and loads the page, so each test starts from known data. The job it returns
 * is the sandbox's own object, not a copy. Tests read from it what the app has sent, and write to
 * it what the app hasn't heard of yet. A push then tells the app about such a change.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, goBack, inFront, receivePush, tapPush, test } from './app';
import { photoFile } from './photos';

/**
 * The extension in capitals must arrive as `pdf` in the path of the sent file.
 */
const receipt = { name: 'May receipt.PDF', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };

/**
 * The default for `requests` is evaluated at each call, so a later call without it keeps what the
 * app has changed meanwhile. `goto` loads the page anew, which also serves as a restart of the
 * app.
 */
async function openRequest(page: Page, { world }: Sandbox, requests = world.projects[0]?.paymentRequests ?? []) {
  const [job] = world.projects;
  if (!job) throw new Error('The fresh world has no job');
  job.paymentRequests = requests;
  for (const property of world.properties) property.wifi = null; // the Wi-Fi dialog would cover the details
  await page.goto(`/projectdetails?projectId=${job.id}`);
  await page.getByText('Reimbursement', { exact: true }).click();
  return job;
}

/** The price is typed in cents: "350" becomes $3.50. */
async function fillIn(page: Page, title: string, price: string) {
  await page.getByPlaceholder('Add a title').fill(title);
  await page.getByPlaceholder('Add a description').fill(`${title} for the kitchen`);
  await page.getByTestId('payment-request-item-form-unit-price-input').pressSequentially(price);
}

const addFile = async (page: Page, way: string, file: typeof receipt) => {
  // Waiting starts before the click, because the event could otherwise fire while nobody listens.
  // The promise is awaited only after the click that triggers it.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: way }).click();
  await (await chooser).setFiles(file);
};

test('a request is created, sent and paid by the customer', async ({ loggedIn: page, sandbox }) => {
  const job = await openRequest(page, sandbox, []);
  await fillIn(page, 'Soap', '350');
  // Raises the quantity from 1 to 2, so Soap costs 2 × $3.50 = $7.00.
  await page.getByTestId('payment-request-item-form-increase-quantity-button').click();
  await page.getByText('Save and add other').click();
  await expect(page.getByText('Item added to the list')).toBeVisible();
  await expect(page.getByPlaceholder('Add a title')).toHaveValue('');
  await fillIn(page, 'Sponge', '99');
  // An unsaved item is restored when the app restarts.
  await openRequest(page, sandbox, job.paymentRequests);
  await expect(page.getByPlaceholder('Add a title')).toHaveValue('Sponge');
  await page.getByText('Save item').click();
  await expect(page.getByText('Price is too low')).toBeVisible();
  // The digit is appended to the restored 99, which gives 990 cents. Together with Soap, the total
  // is 7.00 + 9.90 = $16.90.
  await page.getByTestId('payment-request-item-form-unit-price-input').pressSequentially('0');
  await page.getByText('Save item').click();
  await expect(page.getByText('$16.90')).toBeVisible();

  await page.getByText('Send Request').click();
  await expect(page.getByText('Please add a receipt')).toBeInViewport();
  // Old iPhones don't report that a choice was cancelled.
  const cancelled = page.waitForEvent('filechooser');
  await page.getByText(/^Tap to upload files/).click();
  await page.getByRole('button', { name: 'Add document' }).click();
  await cancelled;
  await page.keyboard.press('Escape');
  // The first choice ended without a file, and a second one must still be possible.
  await page.getByText(/^Tap to upload files/).click();
  await addFile(page, 'Add document', receipt);
  await page.getByText('Add more').click();
  await addFile(page, 'Add photo from gallery', await photoFile(page, 'shelf.jpg'));
  const tiles = page.getByRole('button', { name: 'Delete' });
  await expect(tiles).toHaveCount(2);

  await page.getByText('Sponge', { exact: true }).click();
  await page.getByText('Delete Item').click();
  // Only Soap's $7.00 is left, so the old total has to disappear before the request is sent.
  await expect(page.getByText('$16.90')).toHaveCount(0);
  await page.getByText('Send Request').click();
  await page.getByText('Send request', { exact: true }).click();
  await expect(page.getByText('Your request was sent to Olivia.')).toBeVisible();
  // The list was empty at the start, so its first entry is the new request.
  const [sent] = job.paymentRequests;
  expect(sent).toMatchObject({ status: { label: 'pending' }, totalAmount: 7, items: [{ title: 'Soap', quantity: 2, unitPrice: 3.5 }] });
  expect(sent?.files?.map(({ path }) => path.split('.').at(-1))).toEqual(['pdf', 'jpg']);

  await page.getByText('OK', { exact: true }).click();
  await expect(page.getByTestId('project-details-screen-complete-project')).toBeVisible();
  // While the dialog fades out, Back would only close the dialog.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.goBack();
  await expect(inFront(page.getByTestId('project-details-screen-continue-button'))).toBeVisible();

  // The ledger is read only after `letHappen`, as the payment isn't expected earlier. The total of
  // $7.00 is 700 cents there.
  sandbox.letHappen();
  expect(sandbox.world.ledger.at(-1)).toMatchObject({ kind: 'reimbursement', cents: 700, projectId: job.id });
  // Leaves the job, so that the tapped push has to open the request by itself.
  await page.goto('/projects');
  await expect(page.getByText('Ocean View Loft').first()).toBeVisible();
  await tapPush(page, { notificationType: 'CleanerReimbursementAccepted', assignmentId: job.assignmentId });
  await expect(page.getByText('Status: Accepted')).toBeVisible();
});

test('a sent request shows its receipts and can be cancelled', async ({ loggedIn: page, sandbox }) => {
  const job = await openRequest(page, sandbox);
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Receipt.pdf' }).click();
  expect((await download).suggestedFilename()).toBe('Receipt.pdf');
  await page.getByRole('button', { name: 'Soap.png' }).click();
  await expect(page.getByTestId('media-viewer-previous-button')).toBeVisible();
  await page.getByTestId('media-viewer-close-button').click();

  await page.getByText('Cancel Request').click();
  await page.getByText('Yes, cancel this request').click();
  await expect(page.getByText('Your request was canceled')).toBeVisible();
  expect(job.paymentRequests[0]?.status?.label).toBe('canceled');

  // The canceled request is still in the list, so the page opens with it and must offer a way to a
  // new form.
  await openRequest(page, sandbox);
  await page.getByText('Send New Request').click();
  await expect(page.getByPlaceholder('Add a title')).toBeVisible();
});

test('a request sent from another phone is shown as sent', async ({ loggedIn: page, sandbox }) => {
  // Keeps the sent request before `openRequest` replaces the list with a draft. When it is put
  // back later, it looks to the app as if another phone had sent it.
  const sent = sandbox.world.projects[0]?.paymentRequests ?? [];
  const draft = { items: [{ title: 'Soap', description: 'For the kitchen', quantity: 2, unitPrice: 3.5 }], files: [] };
  const job = await openRequest(page, sandbox, [{ id: 1, status: { label: 'draft', token: 'Draft' }, currencySymbol: '$', draft }]);
  await expect(page.getByText('Soap', { exact: true })).toBeVisible();
  job.paymentRequests = sent;
  // The page isn't reloaded here, so the push has to make the app replace the draft it shows.
  await receivePush(page, { notificationType: 'ProjectChanged' });
  await expect(page.getByText('Status: Pending')).toBeVisible();
});

test('the answer to a request can be read after the job was cancelled', async ({ loggedIn: page, sandbox }) => {
  const job = await openRequest(page, sandbox);
  // Goes to another screen of the job first, so the push has to lead from there to the request.
  await goBack(page);
  await page.getByTestId('project-details-screen-continue-button').click();
  await page.getByTestId('project-details-screen-leave-customer-a-note').click();
  job.deletedAt = new Date().toISOString();
  for (const request of job.paymentRequests) request.status = { label: 'rejected', token: 'Rejected' };
  await tapPush(page, { notificationType: 'CleanerReimbursementRejected', assignmentId: job.assignmentId });
  await expect(page.getByText('Status: Rejected')).toBeVisible();
  // More work on the job wouldn't be paid.
  await goBack(page);
  await expect(page.getByTestId('snackbar-container')).toContainText('This project is no longer available');
});
