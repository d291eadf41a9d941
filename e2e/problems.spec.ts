/*
 * Drives the problem reports and customer notes of a job through the page, and checks the outcome
 * in the recorded requests and in the sandbox's world. The world and any prepared answers are set
 * before the step that depends on them. The shared helpers open the problem list of the first
 * project by address and pick generated photos. Several tests interrupt a form by an error, a
 * reload or another screen, and expect what was typed to survive.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { manyProblems } from '../sandbox/areas/projects/problems';
import { expect, followLink, inFront, tab, test } from './app';
import { photoFile } from './photos';

const cards = (page: Page) => page.getByTestId('project-problems-screen-problem-card');

/**
 * Starts with a full page load, so whatever the app held only in memory is gone afterwards. The
 * restart test depends on that. The world needs a first project with at least one problem, or the
 * wait for a card times out.
 */
async function openProblems(page: Page, { world }: Sandbox) {
  for (const property of world.properties) property.wifi = null; // the Wi-Fi dialog would cover the details
  await page.goto(`/projectdetails?projectId=${world.projects[0]?.id}`);
  await page.getByTestId('project-details-screen-report-problem-button').click();
  await expect(cards(page).first()).toBeVisible();
}

async function choosePhotos(page: Page, ...names: string[]) {
  await page.getByText(/^Tap to upload/).click();
  // Listen before the click, or the chooser could open unnoticed. Awaiting the promise already
  // here would block, because the click that opens the chooser comes next.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('photo-upload-library').click();
  await (await chooser).setFiles(await Promise.all(names.map((name) => photoFile(page, name))));
  await expect(page.getByTestId('image-selector-tile-0')).toBeVisible();
  await page.getByTestId('image-selector-confirm').click();
}

test('a cleaner reports a problem with photos, also after a failed attempt, and edits it', async ({ loggedIn: page, sandbox }) => {
  const reports = '/api/3.0/contractors/problems';
  await openProblems(page, sandbox);
  await page.getByTestId('project-problems-screen-add-more-problems').click();
  // Unlike a locator, which searches again at every use, a handle stays bound to one DOM node.
  // Filling it later fails if that node has been replaced in the meantime.
  const title = await page.getByTestId('problem-creation-title').elementHandle();
  await page.getByTestId('problem-creation-save').click();
  await expect(page.getByText('The field above is required')).toBeVisible();
  // Use the original element: if the form remounted, the cleaner would lose the keyboard and their place.
  await title?.fill('Mirror is cracked');
  await choosePhotos(page, 'one.jpg', 'two.jpg');
  await choosePhotos(page, 'three.jpg');
  // Other screens may cover the form, but don't close it.
  await tab(page, 'messages').click();
  await tab(page, 'projects').dblclick();
  await followLink(page, 'projects');
  await inFront(page.getByTestId('reload-projects-button')).click();
  await tab(page, 'projects').click();
  await page.goBack();
  // One failure: the first save gets the error, the second goes through. The form has to keep the
  // title and the photos in between, since nothing is entered again.
  sandbox.answer('POST', reports, { status: 500, times: 1 });
  await page.getByTestId('problem-creation-save').click();
  await expect(page.getByTestId('snackbar-container')).toContainText('Server error');
  await page.getByTestId('problem-creation-save').click();
  await page.getByText('Problem created successfully!').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  const sent = sandbox.requests('POST', reports).at(-1);
  // Compares the complete list of keys in order, so an extra field fails too; the description was
  // left empty and isn't sent. The photos were chosen in two rounds, 2 + 1, but their indices run
  // on from 0 to 2.
  expect(Object.keys(sent?.body as object)).toEqual(['title', 'project_id', 'images[0][date]', 'images[1][date]', 'images[2][date]']);
  expect(sent?.files.map(({ field, type }) => `${field} ${type}`)).toEqual([0, 1, 2].map((i) => `images[${i}][image] image/jpg`));

  await page.getByTestId('project-problem-details-screen-edit-problem-button').click();
  // Takes away one of the three photos. With the one added below, 3 - 1 + 1 gives the three that
  // are expected after saving.
  await page.getByRole('button', { name: 'Delete' }).nth(1).click();
  await page.getByTestId('problem-creation-title').fill('Mirror is broken');
  await page.getByTestId('project-problem-details-screen-save-button').click();
  // A title is enough for a new report, but editing also demands a description.
  await expect(page.getByText('The field above is required')).toBeVisible();
  await page.getByTestId('problem-creation-description').fill('In the hall.');
  await choosePhotos(page, 'four.jpg');
  await expect(page.getByTestId('problem-creation-title')).toHaveValue('Mirror is broken');
  await page.getByTestId('project-problem-details-screen-save-button').click();
  await page.getByText('Problem edited successfully!').waitFor();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByTestId('project-problem-details-screen-problem-photo')).toHaveCount(3);
  expect(sandbox.world.problems.at(-1)).toMatchObject({ title: 'Mirror is broken', description: 'In the hall.', tags: { length: 3 } });

  await page.getByLabel('project-problem-details-screen-back-button').click();
  // The world holds the new report last, while the list shows it first.
  await expect(cards(page).first()).toContainText('Mirror is broken');
});

test("problems load page by page, and problems reported by others can't be edited", async ({ loggedIn: page, sandbox }) => {
  sandbox.world.problems.push(...manyProblems(20));
  await openProblems(page, sandbox);
  await page.getByText('Item Dish soap is running out.').click();
  // Wait for the details before looking for the edit button: a count of 0 is also met by a screen
  // that hasn't been drawn yet.
  await expect(inFront(page.getByText('Ocean View Loft'))).toBeVisible();
  await expect(page.getByTestId('project-problem-details-screen-edit-problem-button')).toHaveCount(0);
  await page.getByLabel('project-problem-details-screen-back-button').click();

  const list = page.locator('[style*="overflow: auto"]').filter({ has: cards(page) });
  // Repeats the whole block until it passes. The browser limits 9000 to the current end of the
  // list, which moves down as more problems load, so one scroll may not reach the last one.
  await expect(async () => {
    // A swipe reaches the end in many small steps, and there is nothing left to swipe afterwards.
    await list.evaluate((element) => element.scrollTo({ top: 9000, behavior: 'smooth' }));
    await expect(page.getByText('Problem 20')).toBeVisible({ timeout: 500 });
  }).toPass();
  await list.evaluate((element) => element.scrollTo({ top: 0 }));
  await page.getByText('Assigned to you on Project #5011').click();
  await expect(page.getByTestId('project-details-screen-problem-description-button')).toBeVisible();
});

test('a note to the customer can be saved and cleared', async ({ loggedIn: page, sandbox }) => {
  const [job] = sandbox.world.projects;
  const id = (name: string) => `project-details-screen-${name}`;
  for (const property of sandbox.world.properties) property.wifi = null;
  await page.goto(`/projectdetails?projectId=${job?.id}`);
  await page.getByTestId(id('continue-button')).click();
  await page.getByTestId(id('leave-customer-a-note')).click();
  // Applies to the first note only. The empty note of the second round finds the failure used up
  // and saves at once, hence the `if` below.
  sandbox.answer('POST', '*/notes', { status: 500, times: 1 });
  for (const note of ['The key is under the mat.', '']) {
    await page.getByTestId(id('leave-customer-a-note-input')).fill(note);
    await page.goBack();
    await page.getByText('Keep Editing').click();
    await page.getByTestId(id('leave-customer-a-note-save')).click();
    if (note) {
      await expect(page.getByText('Error while saving report.')).toBeVisible();
      await page.getByTestId(id('leave-customer-a-note-save')).click();
    }
    await expect(page.getByText('Your report was saved successfully!')).toBeVisible();
    expect(job?.notes).toBe(note);
    // Opens the note again, for the next round to fill in, and after the last round for the check
    // that the field is empty.
    await page.getByTestId(id('leave-customer-a-note')).click();
  }
  await expect(page.getByTestId(id('leave-customer-a-note-input'))).toHaveValue('');
});

test('a problem report in flight survives a restart and is sent only once', async ({ loggedIn: page, sandbox }) => {
  const reports = '/api/3.0/contractors/problems';
  // A locator fits here, because it finds the field anew after a reload, and in the edit form as
  // well as in the form for new reports.
  const title = page.getByTestId('problem-creation-title');
  const open = async () => {
    await openProblems(page, sandbox);
    await page.getByTestId('project-problems-screen-add-more-problems').click();
  };
  await open();
  await title.fill('Mirror is cracked');
  const answer = sandbox.answer('POST', reports, { hold: true });
  await page.getByTestId('problem-creation-save').click();
  // The report must have reached the sandbox before the reload; otherwise nothing would be in
  // flight, and the second save would rightly send it.
  await expect.poll(() => sandbox.requests('POST', reports).length).toBe(1);
  await page.reload();
  // Released after the reload, so the page that sent the report can no longer receive the answer.
  answer.release();

  await open();
  await expect(title).toHaveValue('Mirror is cracked');
  await page.getByTestId('problem-creation-save').click();
  await page.getByText('Problem created successfully!').waitFor();
  // Still the request from before the reload: the second press leads to the success message
  // without another POST.
  expect(sandbox.requests('POST', reports)).toHaveLength(1);

  // An unsaved change of the report isn't lost either.
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByTestId('project-problem-details-screen-edit-problem-button').click();
  await title.fill('Mirror is gone');
  await openProblems(page, sandbox);
  // Opens the unfinished edit directly, without a press on the edit button.
  await cards(page).first().click();
  await expect(title).toHaveValue('Mirror is gone');
});
