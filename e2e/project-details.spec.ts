/*
 * Drives the project details screen in a browser and checks it against the sandbox, which answers
 * the app's requests and records them. A test picks a project from `sandbox.world`, opens it by
 * address, link, list card or push message, and compares the screen with the recorded requests.
 * The world is shared, mutable state: changing a project there while the app still shows the old
 * one imitates another phone or a cancellation. Prepared answers must be registered before the
 * step that sends the request. The reload button of the project list is the sign that a project
 * has closed.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, followLink, goBack, inFront, letBeginSoon, receivePush, tab, tapPush, test } from './app';

type Project = Sandbox['world']['projects'][number];

const id = (name: string) => `project-details-screen-${name}`;
/**
 * Inside this function `id` is the project's number and hides the helper of the same name above.
 */
const title = (page: Page, { id }: Project) => inFront(page.getByText(`Project #${id}`));
const projectsTab = (page: Page) => page.getByTestId('reload-projects-button');
const snackbar = (page: Page) => page.getByTestId('snackbar-container');

/**
 * The result keeps its hash, as in "#123", so callers compare it with `#${one.id}`. The anchored
 * pattern skips longer texts such as "Project #123".
 */
const firstNumber = (page: Page) =>
  page
    .getByTestId('project-details-card-0')
    .getByText(/^#\d+$/)
    .innerText();

/** Returns one of the cleaner's own projects that isn't deleted. */
function find({ world }: Sandbox, isWanted: (project: Project) => boolean): Project {
  // Takes the first match in the world's order. Throwing here makes unsuitable world data fail at
  // once with a clear reason, not later as a timeout on some button.
  const project = world.projects.find((one) => !one.teammate && !one.deletedAt && isWanted(one));
  if (!project) throw new Error('The fresh world has no such project');
  return project;
}

/**
 * The end decides, not the start, so an unassigned project that has begun but isn't over still
 * counts. The time is read on each call.
 */
const isOffer = ({ assignmentId, end }: Project) => !assignmentId && Date.parse(end) > Date.now();
/**
 * Call this before opening the project, because the tests press the start button as soon as the
 * details are shown.
 */
const jobToStart = (sandbox: Sandbox) => letBeginSoon(find(sandbox, ({ assignmentId, startedAt }) => Boolean(assignmentId) && !startedAt));

/** Removes the Wi-Fi networks, because their dialog would cover the details. */
test.beforeEach(({ sandbox }) => {
  for (const property of sandbox.world.properties) property.wifi = null;
});

test("a late response doesn't replace a project that was opened afterwards", async ({ loggedIn: page, sandbox }) => {
  // The test needs two different offers. The cast merely tells the compiler that both exist.
  const [late, offer] = sandbox.world.projects.filter(isOffer) as [Project, Project];
  await page.goto('/projects');
  await expect(projectsTab(page)).toBeVisible();
  // Holds back the first offer's details until `release` is called, so that the second offer,
  // opened later, finishes loading first.
  const { release } = sandbox.answer('GET', `/api/3.0/contractors/project-offers/${late.offerId}`, { hold: true });
  await followLink(page, `projectdetails?projectId=${late.id}`);
  await followLink(page, `projectdetails?projectId=${offer.id}`);
  await expect(title(page, offer)).toBeVisible();
  // Releasing after the second title is visible makes the first offer's response the last one to
  // arrive.
  release();

  await page.getByTestId(id('accept-button')).click();
  await page.getByTestId('confirm-accept-project-button').click();
  await expect(projectsTab(page)).toBeVisible();
  // The offer's id in the path shows which project the screen acted on. The title alone was
  // checked before the held response arrived, so it proves nothing about the state afterwards.
  expect(sandbox.requests('GET', '/api/1.0/contractors/accept-project/*').map(({ path }) => path)).toEqual([
    `/api/1.0/contractors/accept-project/${offer.offerId}`,
  ]);
});

test('a project that failed to load can be loaded again', async ({ loggedIn: page, sandbox }) => {
  const offer = find(sandbox, isOffer);
  // With `times: 1` the failure is used up by the first load, and the reload button gets the
  // ordinary answer.
  sandbox.answer('GET', `/api/3.0/contractors/project-offers/${offer.offerId}`, { status: 500, times: 1 });
  await page.goto(`/projectdetails?projectId=${offer.id}`);
  await page.getByTestId('reload-button').click();
  await expect(title(page, offer)).toBeVisible();
});

test('an offer can be rejected if accepting it fails', async ({ loggedIn: page, sandbox }) => {
  const offer = find(sandbox, isOffer);
  // The HTTP status is 200 and the refusal is in the body, so the app has to look at `status`
  // there to notice it.
  sandbox.answer('GET', '/api/1.0/contractors/accept-project/*', { status: 200, body: { status: false, message: 'Gone' }, times: 1 });
  await page.goto(`/projectdetails?projectId=${offer.id}`);
  await page.getByTestId(id('accept-button')).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  // The dialog disappears when a link opens another screen.
  await followLink(page, 'projects');
  // Wait for the list first. The absence of a dialog then describes the new screen, not a moment
  // before the link was handled.
  await expect(projectsTab(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await followLink(page, `projectdetails?projectId=${offer.id}`);
  await page.getByTestId(id('accept-button')).click();
  // The first visit opened the dialog without confirming, so the prepared refusal is still unused
  // and meets this request.
  await page.getByTestId('confirm-accept-project-button').click();
  await expect(snackbar(page)).toContainText('Something went wrong');

  await page.getByTestId(id('reject-button')).click();
  await page.getByTestId('confirm-reject-project-button').click();
  await expect(snackbar(page)).toContainText('You rejected the project offer');
  await expect(projectsTab(page)).toBeVisible();
  // One request with this offer's id shows that the earlier failure neither blocked the rejection
  // nor led to a second one.
  expect(sandbox.requests('GET', `/api/1.0/contractors/reject-project/${offer.offerId}`)).toHaveLength(1);
});

test("a cleaner who rejects an offer isn't told that it is unavailable", async ({ loggedIn: page, sandbox }) => {
  const offer = find(sandbox, isOffer);
  await page.goto(`/projectdetails?projectId=${offer.id}`);
  // The rejection stays pending while another screen opens, so its response will reach details
  // that are already covered.
  const { release } = sandbox.answer('GET', '/api/1.0/contractors/reject-project/*', { hold: true });
  await page.getByTestId(id('reject-button')).click();
  await page.getByTestId('confirm-reject-project-button').click();
  // A message of an unknown type opens the inbox.
  await tapPush(page, { notificationType: 'SomethingNew' });
  await expect(page.getByPlaceholder('Search notifications')).toBeVisible();
  release();
  await expect(snackbar(page)).toContainText('You rejected the project offer');
  // Leaving the inbox must lead to the list: the details below it have to close although they
  // weren't in front when the response came.
  await goBack(page);
  await expect(projectsTab(page)).toBeVisible();
  // Check only once, because the message disappears by itself.
  expect(await page.getByText('This project is no longer available').count()).toBe(0);
});

test('an acceptance succeeds despite a lost response', async ({ loggedIn: page, sandbox }) => {
  const offer = find(sandbox, isOffer);
  sandbox.answer('GET', '/api/1.0/contractors/accept-project/*', { status: 502, times: 1 });
  // Opens the offer by its own id with `isAssignment=false`, unlike the tests that pass
  // `projectId`.
  await page.goto(`/projectdetails?itemId=${offer.offerId}&isAssignment=false`);
  await page.getByTestId(id('accept-button')).click();
  // The server has processed the request, although the app gets an error.
  offer.assignmentId = 9001;
  // The assignment is set after the details loaded, because the accept button has to be there
  // first, and before this press, because the request is answered with 502. The success message
  // therefore can't come from that answer.
  await page.getByTestId('confirm-accept-project-button').click();
  await expect(snackbar(page)).toContainText('You accepted the project offer');
  await expect(projectsTab(page)).toBeVisible();
});

test('an offer that was accepted on another phone opens as a job', async ({ loggedIn: page, sandbox }) => {
  await page.goto('/projects?tabToShow=REQUESTS');
  // Read the number before the world changes: the list must still show the project as an offer
  // when its card is pressed.
  const number = await firstNumber(page);
  const offer = find(sandbox, (one) => `#${one.id}` === number);
  offer.assignmentId = 9001;
  await page.getByText(number).click();
  await expect(title(page, offer)).toBeVisible();
  // This button belongs to jobs, so seeing it shows that the details were loaded as an assignment
  // and not as the offer in the list.
  await expect(page.getByTestId(id('ask-to-be-removed'))).toBeVisible();
  expect(await page.getByText('This project is no longer available').count()).toBe(0);
});

test("starting a job sends the cleaner's location", async ({ loggedIn: page, context, sandbox }) => {
  // Permission and position are set before the page opens, so the app gets a location without a
  // prompt when the job starts.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 25.79, longitude: -80.13 });
  const job = jobToStart(sandbox);
  await page.goto(`/projectdetails?projectId=${job.id}`);
  await page.getByTestId(id('ready-to-start-button')).click();
  await expect(page.getByText('ABOUT THE PROJECT')).toBeVisible();
  const location = `/api/3.0/contractors/assignments/${job.assignmentId}/update-start-location`;
  // Poll, because the next screen can appear before the location has arrived. Comparing the whole
  // array also rejects an additional request with a location.
  await expect.poll(() => sandbox.requests('POST', location).map(({ body }) => body)).toEqual([{ latitude: 25.79, longitude: -80.13 }]);

  await goBack(page);
  // The details below must have noticed the start: they now offer to continue the job.
  await expect(page.getByTestId(id('continue-button'))).toBeVisible();

  // The covered agenda was reloaded and starts with today again.
  await goBack(page);
  // Being on screen isn't enough here. The heading's top edge must lie less than 230 pixels from
  // the top of the viewport, which fails if earlier days are still above it.
  await expect.poll(async () => (await page.getByText(/^Today - /).boundingBox())?.y).toBeLessThan(230);
});

test("a skipped question about the location isn't asked again", async ({ loggedIn: page, sandbox }) => {
  const job = jobToStart(sandbox);
  // The wildcard at the end covers both `update-start` and `update-start-location`, so the first
  // start fails whichever of them the app calls.
  sandbox.answer('POST', `/api/3.0/contractors/assignments/${job.assignmentId}/update-start*`, { status: 500, times: 1 });
  await page.goto(`/projectdetails?projectId=${job.id}`);
  await page.getByTestId(id('ready-to-start-button')).click();
  await page.getByTestId('skip').click();
  await expect(snackbar(page)).toContainText('Something went wrong');

  // Nothing presses `skip` this time, so the test would stop at the next expectation if the
  // question came back.
  await page.getByTestId(id('ready-to-start-button')).click();
  await expect(page.getByText('ABOUT THE PROJECT')).toBeVisible();
});

test('a deleted project closes, and the next project stays open', async ({ loggedIn: page, sandbox }) => {
  const offer = find(sandbox, isOffer);
  // Searches the world directly, because `find` leaves out deleted projects.
  const deleted = sandbox.world.projects.find(({ deletedAt, completedAt, assignmentId }) => deletedAt && !completedAt && !assignmentId);
  const loads = () => sandbox.requests('GET', `/api/3.0/contractors/project-offers/${deleted?.offerId}`).length;
  await page.goto('/');
  await expect(tab(page, 'home')).toBeVisible();
  // The app starts on the home tab and learns from the failed load, not from the message, that the
  // project is gone.
  await tapPush(page, { notificationType: 'GhostProject', project_offer_id: deleted?.offerId });
  await expect(snackbar(page)).toContainText('This project is no longer available');
  await expect(projectsTab(page)).toBeVisible();

  await followLink(page, `projectdetails?projectId=${deleted?.id}`);
  // The list is already visible from the step before, so checking it alone would pass too early.
  // The second load, after the one caused by the push message, proves that the link was handled.
  await expect.poll(loads).toBe(2);
  await expect(projectsTab(page)).toBeVisible();

  // Whatever closed the deleted project must not close the one opened right after it.
  await followLink(page, `projectdetails?projectId=${offer.id}`);
  await expect(page.getByTestId(id('accept-button'))).toBeVisible();

  await followLink(page, 'projects?tabToShow=REQUESTS');
  const number = await firstNumber(page);
  const tapped = find(sandbox, (one) => `#${one.id}` === number);
  // Deleted after the list was loaded, so the card is still there to be pressed and the details
  // are the first to find out.
  tapped.deletedAt = new Date().toISOString();
  await page.getByText(number).click();
  await expect(snackbar(page)).toContainText('This project is no longer available');
  await expect(projectsTab(page)).toBeVisible();
  // The list has to drop the card as well, or the cleaner could press it again.
  await expect(page.getByText(number)).toHaveCount(0);

  // This also works while the cleaner is writing a note for the project.
  const job = find(sandbox, ({ startedAt, completedAt }) => startedAt !== null && !completedAt);
  await followLink(page, `projectdetails?projectId=${job.id}`);
  await page.getByTestId(id('continue-button')).click();
  await page.getByTestId(id('leave-customer-a-note')).click();
  // Wait until the previous message has gone. Otherwise the check after the push message would be
  // met by the old text.
  await expect(snackbar(page)).toBeHidden();
  job.deletedAt = new Date().toISOString();
  // The message is received but not tapped, so the note stays in front while the app finds out
  // about the deletion.
  await receivePush(page, { notificationType: 'ProjectCancelled' });
  await expect(snackbar(page)).toContainText('This project is no longer available');
  // The note must remain usable after the message. The list is expected once the cleaner has
  // cancelled the note.
  await page.getByTestId(id('leave-customer-a-note-cancel')).click();
  await expect(projectsTab(page)).toBeVisible();
});

test('a push message opens the key pickup details once, without reloading the project', async ({ loggedIn: page, sandbox }) => {
  const property = sandbox.world.properties.find(({ keyNestListing }) => keyNestListing);
  // The job must belong to the property with the key listing, and must not be completed.
  const job = find(
    sandbox,
    ({ propertyId, assignmentId, completedAt }) => propertyId === property?.id && Boolean(assignmentId) && !completedAt,
  );
  await page.goto('/');
  await expect(tab(page, 'home')).toBeVisible();
  await tapPush(page, {
    notificationType: 'UpcomingProject',
    project: job.id,
    assignment_id: job.assignmentId,
    shouldOpenKeyNestScreen: true,
  });
  await expect(inFront(page.getByText('KeyNest Pickup Details'))).toBeVisible();
  // Going back must reveal the details. If the flag in the message were applied again, the pickup
  // screen would return.
  await goBack(page);
  await expect(title(page, job)).toBeVisible();
  // One request has to serve both opening the project and returning from the pickup screen.
  expect(sandbox.requests('GET', `/api/3.0/contractors/assignments/${job.assignmentId}`)).toHaveLength(1);

  // A link to the same project opens its details, whichever of its screens was open.
  await page.getByText('Offsite Key Pickup').click();
  await followLink(page, `projectdetails?projectId=${job.id}`);
  await expect(title(page, job)).toBeVisible();
});

test("push messages about projects don't discard an unsaved note", async ({ loggedIn: page, sandbox }) => {
  const job = jobToStart(sandbox);
  // Compares objects, not ids: both come from the same world, so the job with the note is excluded
  // by identity.
  const other = find(sandbox, (project) => Boolean(project.assignmentId) && project !== job);
  await page.goto(`/projectdetails?projectId=${job.id}`);
  await page.getByTestId(id('ready-to-start-button')).click();
  await page.getByTestId('skip').click();
  await page.getByTestId(id('leave-customer-a-note')).click();
  const note = page.getByTestId(id('leave-customer-a-note-input'));
  await note.fill('The shower drips.');

  // Tries a message about another project and one about the very project whose note is open, since
  // each could replace the screen in its own way.
  for (const changed of [other, job]) {
    await tapPush(page, { notificationType: 'ProjectChanged', project: changed.id, assignment_id: changed.assignmentId });
    await expect(title(page, changed)).toBeVisible();
    // This is the browser's own history step, not the imported `goBack` helper.
    await page.goBack();
    await expect(title(page, changed)).toBeHidden();
    await expect(note).toHaveValue('The shower drips.');
  }
  await tapPush(page, { notificationType: 'NewProjectsNotification', offers: [] });
  // Several project lists can be in the page at this point, and an expectation on more than one
  // match would fail, hence `last()`.
  await expect(projectsTab(page).last()).toBeVisible();
  await page.goBack();
  await expect(note).toHaveValue('The shower drips.');
  await page.getByTestId(id('leave-customer-a-note-save')).click();
  // The wildcard also catches notes sent to other assignments, so the single expected path shows
  // that the note went to its own job despite the projects opened in between.
  await expect
    .poll(() => sandbox.requests('POST', '/api/3.0/contractors/assignments/*/notes').map(({ path }) => path))
    .toEqual([`/api/3.0/contractors/assignments/${job.assignmentId}/notes`]);
});

test('after a lost response, a removal from a job is shown once the app is online', async ({ loggedIn: page, sandbox, context }) => {
  // Jobs of a series are left out, because their removal asks a further question.
  const job = find(sandbox, (project) => Boolean(project.assignmentId) && !project.completedAt && !project.seriesId);
  await page.goto(`/projectdetails?projectId=${job.id}`);
  await page.getByTestId(id('ask-to-be-removed')).click();
  // The order matters: `fetch` first lets the sandbox carry out the removal, then the phone goes
  // offline, and `abort` finally gives the app a network error instead of the response.
  await page.route('**/ask-removal', async (route) => {
    await route.fetch();
    await context.setOffline(true);
    await route.abort();
  });
  await page.getByTestId(id('confirm-ask-to-be-removed')).click();
  await expect(snackbar(page)).toContainText('Network Error');
  // While offline, the app can't know that the removal went through, so the details must stay
  // open.
  await expect(title(page, job)).toBeVisible();
  // Coming online is the only trigger here. The app has to load the job again without any press.
  await context.setOffline(false);
  await expect(snackbar(page)).toContainText('This project is no longer available');
  await expect(projectsTab(page)).toBeVisible();
});

test('a cleaner can ask to be removed from a single job or a series', async ({ loggedIn: page, sandbox }) => {
  const single = find(sandbox, (project) => Boolean(project.assignmentId) && !project.completedAt && !project.seriesId);
  const repeated = find(sandbox, ({ assignmentId, seriesId }) => Boolean(assignmentId && seriesId));

  await page.goto(`/projectdetails?projectId=${single.id}`);
  await page.getByTestId(id('ask-to-be-removed')).click();
  await page.getByTestId(id('confirm-ask-to-be-removed')).click();
  await expect(page.getByText('notified to remove you from this project.')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  // The sandbox's customers agree at once.
  await expect(projectsTab(page)).toBeVisible();

  await followLink(page, `projectdetails?projectId=${repeated.id}`);
  await expect(title(page, repeated)).toBeVisible();
  await page.getByTestId(id('ask-to-be-removed')).click();
  // For a series, this choice sends the request itself, without the confirm button used for a
  // single job.
  await page.getByRole('button', { name: 'This and future projects' }).click();
  await expect(page.getByText('notified to remove you from this and future projects.')).toBeVisible();
  // Both removals use the same endpoint and differ in the query: it is empty for the single job
  // and carries the flag for the series.
  expect(sandbox.requests('GET', '/api/3.0/contractors/assignments/*/ask-removal').map(({ path, query }) => [path, query])).toEqual([
    [`/api/3.0/contractors/assignments/${single.assignmentId}/ask-removal`, ''],
    [`/api/3.0/contractors/assignments/${repeated.assignmentId}/ask-removal`, 'is_repeating_project_removal=true'],
  ]);
});

test('a job is assigned to each crew member once', async ({ loggedIn: page, sandbox }) => {
  const job = find(sandbox, ({ type }) => type === 'pool_cleaning');
  // The account is linked to this job's cleaner before the page opens, so the app finds the link
  // on its first load.
  sandbox.world.rotamintAccounts.push({ email: 'cleaner@example.com', linkedTo: job.cleanerId, linkedAt: '2025-03-04T10:00:00Z' });
  await page.goto(`/projectdetails?projectId=${job.id}`);
  await page.getByTestId(id('assign-rotamint-button')).click();
  await page.getByRole('tab', { name: 'Crews' }).click();
  await page.getByText('Select all').click();
  // A double click presses twice in quick succession. The single request expected below shows that
  // the second press has no effect.
  await page.getByText('Assign to Crew').dblclick();
  await expect(page.getByText('Ana Lopez, Ben Okafor, Chloé Dubois and Dmitri Ivanov')).toBeVisible();
  // `objectContaining` tolerates further fields in the body, while the surrounding array still
  // demands exactly one request.
  expect(sandbox.requests('POST', '/api/v1/externalclient/assign-from-external-client').map(({ body }) => body)).toEqual([
    expect.objectContaining({ assignment_id: job.assignmentId, assignee_ids: [1, 2, 3, 4] }),
  ]);
});
