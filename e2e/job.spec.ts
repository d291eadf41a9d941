/*
 * Drives a cleaner's job screens in a browser and checks the page against the sandbox world, a set
 * of live objects that the tests both change and read. `currentJob` prepares the job in that
 * world, so it runs before the test opens a project page. `openJob` or a direct address then leads
 * to the screens. Several tests let `sandbox.answer` hold or fail a request; the `release`
 * function it returns decides when a held answer arrives, which is how late responses are put in a
 * fixed order.
 */
import type { Page, Route } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, followLink, goBack, inFront, tab, tapPush, test } from './app';
import { camera, photoFile } from './photos';

// The camera options apply to the whole file. The first test needs them when it presses the
// shutter button.
test.use(camera);

const details = (name: string) => `project-details-screen-${name}`;
const snackbar = (page: Page) => page.getByTestId('snackbar-container');

/** Returns the job in progress, with a short checklist and inventory. */
function currentJob({ world }: Sandbox) {
  // A job with a teammate is skipped, as is one that hasn't begun or is already completed. `find`
  // takes the first match, so the order of the world's projects decides between several.
  const job = world.projects.find(
    ({ assignmentId, startedAt, completedAt, teammate }) => assignmentId && startedAt && !completedAt && !teammate,
  );
  const property = world.properties.find(({ id }) => id === job?.propertyId);
  // Without a job, the property lookup compares ids with undefined. This one check covers both
  // cases and lets the lines below use the values without `?.`.
  if (!job || !property) throw new Error('The fresh world has no job that has begun');
  property.wifi = null;
  // The five addresses share one picture and differ just in the query, `?0` to `?4`. That lets a
  // test find a single photo by the end of its `src`.
  const cleanerImages = [0, 1, 2, 3, 4].map((id) => ({ id, url: `/pictures/Kitchen.png?${id}`, thumbnail: null, type: 'image' as const }));
  // The order matters: test ids use the index, so item 0 is the oven, which requires a photo, and
  // item 1 is the floors, which has the five example pictures.
  property.checklist = [
    { description: 'Clean the oven', image_required: 1 },
    { description: 'Mop the floors', cleanerImages },
  ];
  property.inventory = [{ name: 'Bath towels', tracking_type: 'precise' }];
  // Answers stored earlier for this job would change the "items are not completed" counts, so they
  // are removed.
  delete world.checklists[job.id];
  return job;
}

/**
 * Opens the details by address and continues from there to the running job. Tests that need the
 * details screen itself go to the address without this helper.
 */
async function openJob(page: Page, id: number) {
  await page.goto(`/projectdetails?projectId=${id}`);
  await page.getByTestId(details('continue-button')).click();
}

test('a cleaner completes a job after its checklist, photo and inventory', async ({ loggedIn: page, sandbox }) => {
  const job = currentJob(sandbox);
  // The photo upload gets no answer until `release()` is called, so the test can look at the
  // screens while it is still pending.
  const { release } = sandbox.answer('POST', '*/add-media', { hold: true });
  await openJob(page, job.id);
  // Two quick presses must not open two dialogs: the click on `go-to-checklist` fails if its
  // locator matches more than one element.
  await page.getByTestId(details('complete-project')).dblclick();
  await page.getByTestId('go-to-checklist').click();
  await expect(page.getByText('2 items are not completed.')).toBeVisible();

  // While the dot of the running job pulses, photos are still rendered once they are near, and removed again.
  const fourth = page.locator('img[src$="?3"]');
  await page.getByTestId('checklist-details-item-1-image-0').click();
  await page.getByTestId('checklist-photo-3').click();
  // With photo 3 chosen, two images have this address. After photo 0 is chosen one is left, so the
  // counts show that the extra image was added and then removed.
  await expect(fourth).toHaveCount(2);
  await page.getByTestId('checklist-photo-0').click();
  await expect(fourth).toHaveCount(1);
  await page.getByTestId('checklist-photos-cancel-button').click();

  // Item 1 requires no photo, so its checkbox is enough and the count drops from 2 to 1. Item 0
  // asks for a photo first.
  await page.getByTestId('checklist-details-item-1-checkbox').click();
  await expect(page.getByText('1 item is not completed.')).toBeVisible();
  await page.getByTestId('checklist-details-item-0-checkbox').click();
  await page.getByTestId('proto-required-modal-button-take-photo').click();
  await page.getByTestId('camera-shutter-button').click();
  // The new photo shows although its upload is still held.
  await expect(page.getByTestId('checklist-details-item-0-image-0')).toBeVisible();

  await goBack(page);
  // Both items are ticked, but the one with the pending photo isn't counted yet: 1/2 before the
  // release, 2/2 after it.
  await expect(page.getByText('1/2 done')).toBeVisible();
  release();
  await expect(page.getByText('2/2 done')).toBeVisible();

  // The same button led to the checklist before. With the checklist done, it now leads to the
  // inventory.
  await page.getByTestId(details('complete-project')).click();
  await page.getByRole('button', { name: 'Go to Inventory' }).click();
  await expect(page.getByText('1 item is not completed.')).toBeVisible();
  await page.getByTestId(/^numeric-stepper-plus-button/).click();
  await page.getByTestId('inventory-save').click();
  await expect(snackbar(page)).toContainText('Updates successfully saved!');
  // The snackbar covers the arrow, but lets the press through.
  await goBack(page);
  // The snackbar is checked after going back, to prove that it was still on the screen during the
  // press.
  await expect(snackbar(page)).toBeVisible();
  await page.getByTestId(details('complete-project')).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByTestId('reload-projects-button')).toBeVisible();
  // `job` is the object in the sandbox world, not a copy, so it shows what the server side has
  // stored.
  expect(job.completedAt).not.toBeNull();
  expect(sandbox.requests('POST', `/api/1.0/contractors/complete-assignment/${job.assignmentId}`)[0]?.body).toMatchObject({
    checklistCompletedOnMobileApp: true,
  });
});

test("a late response to a job's completion doesn't close the note for the next job", async ({ loggedIn: page, sandbox }) => {
  const job = currentJob(sandbox);
  // With neither list needed, the complete button leads straight to the "Yes" question.
  job.needsChecklist = job.needsInventory = false;
  const next = sandbox.world.projects.find((one) => one.assignmentId && !one.startedAt && !one.teammate && !one.deletedAt);
  if (!next) throw new Error('The fresh world has no next job');
  for (const property of sandbox.world.properties) property.wifi = null;
  // The start time is set after both searches, because `currentJob` looks for a job that has begun
  // and the search for `next` for one that hasn't.
  next.startedAt = new Date().toISOString();
  await openJob(page, job.id);
  // The hold must be in place before "Yes" is pressed. The wildcard stands for the assignment id
  // at the end of the path.
  const { release } = sandbox.answer('POST', '/api/1.0/contractors/complete-assignment/*', { hold: true });
  await page.getByTestId(details('complete-project')).click();
  await page.getByRole('button', { name: 'Yes' }).click();

  await followLink(page, `projectdetails?projectId=${next.id}`);
  await inFront(page.getByTestId(details('continue-button'))).click();
  await inFront(page.getByTestId(details('leave-customer-a-note'))).click();
  const note = page.getByTestId(details('leave-customer-a-note-input'));
  await note.fill('The shower drips.');
  // The answer for the first job arrives while the note of the second is open and filled in.
  release();
  // Waiting for this message makes sure the late answer has been handled. Without it, the check of
  // the note could pass before the answer had any effect.
  await expect(snackbar(page)).toContainText('successfully marked as completed');
  await expect(inFront(note)).toHaveValue('The shower drips.');

  await page.getByTestId(details('leave-customer-a-note-cancel')).click();
  await goBack(page);
  await goBack(page);
  // Two steps back lead to the first job's details, where the missing complete button shows that
  // the completion took effect there too.
  await expect(inFront(page.getByText(`Project #${job.id}`))).toBeVisible();
  await expect(page.getByTestId(details('complete-project'))).toHaveCount(0);
});

test("push messages about jobs don't discard an unsaved inventory", async ({ loggedIn: page, sandbox }) => {
  const job = currentJob(sandbox);
  for (const property of sandbox.world.properties) property.wifi = null;
  const other = sandbox.world.projects.find((one) => one.assignmentId && !one.startedAt && !one.teammate && !one.deletedAt);
  // The default `{}` accepts `other` when no such job was found. The text would then be "Project
  // #undefined", so the check fails here rather than in a later step.
  const openDetails = async ({ id: project, assignmentId: assignment_id }: Partial<typeof job> = {}) => {
    await tapPush(page, { notificationType: 'UpcomingProject', project, assignment_id });
    await expect(inFront(page.getByText(`Project #${project}`))).toBeVisible();
  };
  await openJob(page, job.id);
  await page.getByTestId(details('complete-project')).click();
  await page.getByTestId('go-to-checklist').click();
  await inFront(page.getByText('Inventory', { exact: true })).click();
  // One press changes the amount on the screen, and nothing is saved before the push messages
  // arrive.
  await page.getByTestId(/^numeric-stepper-plus-button/).click();

  await openDetails(other);
  await goBack(page);
  // The second push is about the job being edited, so its details open on top of the unsaved
  // inventory. The continue button then has to lead back to the same form.
  await openDetails(job);
  await inFront(page.getByTestId(details('continue-button'))).click();
  await page.getByTestId('inventory-save').click();
  await expect(snackbar(page)).toContainText('Updates successfully saved!');
  // A quantity of 1 is the single press from before the messages. A form that had been reset would
  // have saved another value.
  expect(sandbox.world.inventories[job.id]?.[0]?.quantity).toBe(1);
});

test('photo uploads continue on other screens, and failed photos can be added again', async ({ loggedIn: page, context, sandbox }) => {
  const job = currentJob(sandbox);
  const upload = `/api/3.0/contractors/assignments/${job.assignmentId}/media/new`;
  // The pattern is anchored at both ends, so test ids with something after the number aren't
  // counted as tiles.
  const tiles = page.getByTestId(/^cleaning-image-\d+$/);
  const pick = async (...names: string[]) => {
    const files = await Promise.all(names.map((name) => photoFile(page, name)));
    // The wait starts before the clicks and is awaited after them, because the event fires during
    // the second click and would otherwise be missed.
    const chooser = page.waitForEvent('filechooser');
    await page.getByTestId('cleaning-images-add').click();
    await page.getByTestId('photo-upload-library').click();
    await (await chooser).setFiles(files);
  };
  await page.goto(`/projectdetails?projectId=${job.id}`);
  await page.getByTestId(details('project-type-images')).click();
  await expect(tiles).toHaveCount(4);

  // Only one upload fails. The tile count must return to 4, and the same file can be picked again
  // later.
  sandbox.answer('POST', upload, { status: 500, times: 1 });
  await pick('sofa.jpg');
  await expect(snackbar(page)).toContainText("Make sure it's a JPG/PNG file");
  await expect(tiles).toHaveCount(4);

  // If a photo was stored but the response was lost, it appears once the connection is back, so that nobody adds it again.
  const loseAnswer = async (route: Route) => {
    // The request reaches the sandbox first, so the photo is stored. Going offline before the
    // abort keeps the app from fetching the new list too early: the count is 4 while offline and 5
    // once the connection is back.
    await route.fetch();
    await context.setOffline(true);
    await route.abort();
  };
  // One use is enough; the later uploads must go through without this handler.
  await page.route(`**${upload}`, loseAnswer, { times: 1 });
  await pick('rug.jpg');
  await expect(snackbar(page)).toContainText('There was a problem uploading your image.');
  await expect(tiles).toHaveCount(4);
  await context.setOffline(false);
  await expect(tiles).toHaveCount(5);

  const { release } = sandbox.answer('POST', upload, { hold: true });
  await pick('sofa.jpg', 'shelf.jpg');
  // Both photos appear at once while their uploads are held: 5 + 2 = 7.
  await expect(tiles).toHaveCount(7);
  await goBack(page);
  // In a browser these uploads would be lost, so the app asks before the log-out.
  await tab(page, 'more-options').click();
  await page.getByTestId('more-options-logout-button').click();
  await inFront(page.getByText('Cancel', { exact: true })).click();
  await tab(page, 'projects').click();
  release();
  // The uploads finish after the release, with another screen in front. The world then has the 4
  // first photos, the rug, the sofa and the shelf; the sofa upload that failed has left nothing
  // behind.
  await expect.poll(() => sandbox.world.photos[job.assignmentId ?? 0]?.length).toBe(7);
  // One upload with exactly this body is enough; the other bodies may differ.
  expect(sandbox.requests('POST', upload).map(({ body }) => body)).toContainEqual({ 'files[0][date]': '2024-03-05 14:07:09' });
  await page.getByTestId(details('project-type-images')).click();
  await expect(tiles).toHaveCount(7);
});

test("a video plays after a press if the browser doesn't start it", async ({ loggedIn: page, sandbox }) => {
  const job = currentJob(sandbox);
  const thumbnail = '/pictures/Kitchen.png';
  // Replaces the photos of the assignment with a single video, which therefore gets the tile with
  // index 0.
  sandbox.world.photos[job.assignmentId ?? 0] = [{ id: 1, type: 'video', url: '/pictures/Kitchen.mp4', thumbnail }];
  // The script has to be registered before the page is opened, since it runs ahead of the app's
  // own scripts. The first `play` call restores the real method and is rejected with
  // `NotAllowedError`, as when a browser blocks autoplay. The second call, from the press, really
  // plays.
  await page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    HTMLMediaElement.prototype.play = () => {
      HTMLMediaElement.prototype.play = play;
      return Promise.reject(new DOMException('', 'NotAllowedError'));
    };
  });
  await page.goto(`/projectdetails?projectId=${job.id}`);
  await page.getByTestId(details('project-type-images')).click();
  await page.getByTestId('cleaning-image-0').click();
  const button = page.getByTestId('video-player-play-button');
  await expect(button).toBeVisible();
  // A progress bar in the button would mean that the player still waits for the refused start.
  await expect(button.getByRole('progressbar')).toHaveCount(0);
  await button.click();
  await expect(page.locator('video')).toHaveJSProperty('paused', false);
});
