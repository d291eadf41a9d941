/*
 * Checks the project list in its three tabs: the agenda, the open requests and the accepted jobs.
 * The tests change `sandbox.world` or prepare failing and held answers, then scroll, press cards
 * or tap notifications, and compare positions, filters and messages with what the world contains.
 * Much of the code deals with timing, since scrolling, rendering and reloading finish at different
 * moments. World changes made before the page opens shape the first load, while later ones leave
 * the app with outdated data on purpose.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, followLink, goBack, tab, tapPush, test } from './app';

/**
 * Events, offers and assignments are requested separately below this path, so a test can let one
 * of them fail alone.
 */
const calendar = '/api/3.0/contractors/calendar';
const listTab = (page: Page, name: 'schedule' | 'requests' | 'accepted') => page.getByLabel(`projects-screen-${name}-tab`);

/**
 * Wheel events go to whatever lies under the pointer, so the pointer is moved over the list first.
 * A negative distance scrolls towards earlier days.
 */
async function scroll(page: Page, distance: number) {
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, distance);
}

/** Returns the text and the vertical position of each day's heading. */
const places = (page: Page) =>
  page
    .getByText(/^\w{3}, \w{3} \d+ \d{4}$/)
    .evaluateAll((days) => days.map((day) => [day.textContent, day.getBoundingClientRect().top] as const));

/**
 * Evaluated against the current world on each call, so accepted offers drop out of later results.
 */
const openOffers = ({ world }: Sandbox) =>
  world.projects.filter((one) => !one.assignmentId && !one.deletedAt && !one.teammate && Date.parse(one.end) > Date.now());

test("the agenda opens at today, and loading months doesn't move it", async ({ loggedIn: page, sandbox }) => {
  await page.goto('/projects');
  await expect(page.getByText(/^Today - /)).toBeInViewport();
  const today = String(new Date().getDate());
  // Several months can show the same day number, hence `first()`. Without `exact`, "1" would also
  // match "17".
  await expect(page.getByRole('button', { name: today, exact: true, pressed: true }).first()).toBeVisible();

  // `due` is how far the rows may still move, because a busy machine scrolls late. An inserted month would move them much farther.
  const months = () => sandbox.requests('GET', `${calendar}/events`).length;
  // Scrolls up until three requests for events were made, comparing the headings before and after
  // each step.
  for (let before = await places(page), step = 0, due = 0; months() < 3; step += 1) {
    // Ends the loop with a failure if the requests never come.
    expect(step).toBeLessThan(200);
    await scroll(page, -300);
    // Limit it, because scrolling moves nothing at the top of the list.
    due = Math.min(due + 300, 600);
    await page.waitForTimeout(150);
    const after = await places(page);
    // Pairs headings by their text and yields how far each moved down. Days that are no longer
    // rendered, or are new, have no partner and are left out.
    const moved = before.flatMap(([day, top]) => after.filter(([name]) => name === day).map(([, now]) => now - top));
    for (const distance of moved) {
      // Scrolling up moves the rows down, so apart from rounding no distance may be negative.
      expect(distance).toBeGreaterThan(-2);
      expect(distance).toBeLessThan(due + 2);
    }
    // Rounded row heights can move the rows slightly farther than `due`.
    due = Math.max(due - (moved[0] ?? due), 0);
    before = after;
  }
});

test('the agenda also lists days without projects', async ({ loggedIn: page, sandbox }) => {
  sandbox.world.projects = [];
  await page.goto('/projects');
  const later = new Date();
  // `setDate` carries over into the next month: day 25 plus 12 becomes day 37, which is day 6 of
  // the next month if this one has 31 days.
  later.setDate(later.getDate() + 12);
  // `toDateString` pads the day, as in "Wed Mar 05 2025", but the headings don't. `Number` turns
  // "05" into 5.
  const [weekday, month, day, year] = later.toDateString().split(' ');
  await expect(page.getByText(`${weekday}, ${month} ${Number(day)} ${year}`)).toBeInViewport();
});

test('the agenda scrolls to the selected day', async ({ loggedIn: page }) => {
  await page.goto('/projects');
  await expect(page.getByText(/^Today - /)).toBeInViewport();
  await page.getByRole('button', { name: 'Schedule', expanded: false }).click();
  await page.getByRole('button', { name: '17', exact: true }).first().click();
  // The pattern leaves the month open, because the first 17 in the calendar may belong to a
  // neighbouring month.
  await expect(page.getByText(/, \w{3} 17 \d{4}$/)).toBeInViewport();
});

test('an offer only disappears if accepting it succeeds', async ({ loggedIn: page, sandbox }) => {
  // Refuses the first acceptance in the body of a successful response. The second one gets the
  // ordinary answer.
  sandbox.answer('GET', '/api/1.0/contractors/accept-project/*', { status: 200, body: { status: false, message: 'Not yet.' }, times: 1 });
  await page.goto('/projects?tabToShow=REQUESTS');
  // The test expects the button it presses to belong to the offer that starts first, so the
  // world's offers are sorted by start.
  const [offer] = openOffers(sandbox).sort((one, other) => Date.parse(one.start) - Date.parse(other.start));
  const accept = async () => {
    await page.getByTestId('accept-project-button-1').click();
    await page.getByTestId('confirm-accept-project-button').click();
  };

  await accept();
  await expect(page.getByText('Not yet.')).toBeVisible();
  await expect(page.getByText(`#${offer?.id}`)).toBeVisible();

  // If the offers can't be reloaded afterwards, the acceptance must not look as if it had failed.
  sandbox.answer('GET', `${calendar}/project-offers`, { status: 500, times: 1 });
  await accept();
  await expect(page.getByText('You accepted the project offer')).toBeVisible();
  await page.getByTestId('reload-button').click();
  await expect(page.getByText(`#${offer?.id}`)).toHaveCount(0);
  // `filter` and `sort` rearrange arrays but keep the objects, so `offer` is still the world's own
  // project and shows the assignment.
  expect(offer?.assignmentId).toBeTruthy();
});

test('when accepting all offers, the cleaner can review or accept overlapping offers', async ({ loggedIn: page, sandbox }) => {
  await page.goto('/projects?tabToShow=REQUESTS');
  const acceptAll = async () => {
    await page.getByTestId('accept-all-projects-button').click();
    await page.getByTestId('confirm-accept-all-projects-button').click();
  };

  // The dialog also opens if the cleaner switches tabs while the request is pending.
  const { release } = sandbox.answer('POST', '/api/3.0/cleaner/project/accept-all', { hold: true, times: 1 });
  await acceptAll();
  await tab(page, 'home').click();
  release();
  await page.getByTestId('manually-review-projects-button').click();
  // The filter leaves the two overlapping offers, cards 0 and 1, so card 2 must be missing.
  await expect(page.getByText('Showing only 2 projects')).toBeVisible();
  await expect(page.getByTestId('project-details-card-2')).toHaveCount(0);
  await page.getByTestId('clear-filters-button').click();

  // The held answer was for one request, so this one is answered without a delay.
  await acceptAll();
  await page.getByTestId('accept-overlapping-projects-button').click();
  await page.getByTestId('generic-modal-default-button').click();
  await expect(page.getByText('You have no project requests.')).toBeVisible();
  expect(openOffers(sandbox)).toEqual([]);
});

test('a list or a page that failed to load can be loaded again', async ({ loggedIn: page, sandbox }) => {
  // The sandbox uses the latest prepared response first.
  for (const status of [500, undefined, 500]) sandbox.answer('GET', `${calendar}/assignments`, { status, times: 1 });
  await page.goto('/projects');
  await expect(page.getByText(/^Today - /)).toBeInViewport();
  await followLink(page, 'projects?tabToShow=ACCEPTED');
  await expect(page.getByText(/^Something went wrong/)).toBeVisible();

  await page.getByTestId('reload-projects-button').click();
  await expect(page.getByTestId('project-details-card-0')).toBeVisible();
  await scroll(page, 9000);
  await page.getByTestId('reload-button').click();
  await expect(page.getByTestId('project-details-card-15')).toBeVisible();
});

test('closing a project, or a screen opened from it, keeps the scroll position', async ({ loggedIn: page, sandbox }) => {
  for (const property of sandbox.world.properties) property.wifi = null;
  await page.goto('/projects');
  await listTab(page, 'accepted').click();
  await expect(page.getByTestId('project-details-card-0')).toBeVisible();
  const card = page.getByTestId('project-details-card-6');
  // The card may not be rendered until the list gets near it, so scroll in small steps, at most 20
  // times 200 pixels.
  for (let step = 0; step < 20 && !(await card.isVisible()); step += 1) await scroll(page, 200);
  await card.scrollIntoViewIfNeeded();
  // React Native Web reports the end of a scroll after 100 ms. An earlier press may be lost.
  await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => setTimeout(done, 100))));
  const place = await card.boundingBox();
  await card.click();
  const checklist = page.getByTestId('project-details-screen-checklist-button');
  const atTop = await checklist.boundingBox();
  await scroll(page, 9000);
  // The wheel call returns before the page has moved, so wait until the button has left its first
  // position.
  await expect.poll(() => checklist.boundingBox()).not.toEqual(atTop);
  const scrolled = await checklist.boundingBox();
  await checklist.click();
  await expect(checklist).toBeHidden();
  // Start listening before going back, because the response could otherwise arrive unnoticed. The
  // position is compared after this reload, which might move the content.
  const reload = page.waitForResponse(/assignments\/\d+\?/);
  await goBack(page);
  await reload;
  await expect(checklist).toBeVisible();
  expect(await checklist.boundingBox()).toEqual(scrolled);

  await page.getByLabel('button-arrow-back').click();
  await expect(card).toBeInViewport();
  expect(await card.boundingBox()).toEqual(place);
});

test('the agenda still shows today if the cleaner leaves it while it renders', async ({ loggedIn: page, sandbox }) => {
  const { world } = sandbox;
  const done = world.projects.find((one) => one.completedAt && !one.teammate && !one.deletedAt);
  if (!done) throw new Error('The fresh world has no such project');
  const fiveDaysAgo = new Date(Date.now() - 5 * 86_400_000).toISOString();
  // The 200 copies all lie five days back, so many rows precede today. The first copy keeps the
  // original id, which the link below opens.
  world.projects = Array.from({ length: 200 }, (_, i) => ({ ...done, id: done.id + i, start: fiveDaysAgo, end: fiveDaysAgo }));
  await page.goto('/');
  await expect(tab(page, 'home')).toBeVisible();

  // The list renders the rows around its first ones in the next animation frame. Delay that frame until a project has opened.
  await page.evaluate((url) => {
    const heading = () => document.evaluate("//*[starts-with(text(), 'Today - ')]", document, null, XPathResult.FIRST_ORDERED_NODE_TYPE);
    // Keeps the original function, which the replacement calls and finally puts back.
    const frame = window.requestAnimationFrame.bind(window);
    let isLeft = false;
    window.requestAnimationFrame = (draw) =>
      frame((time) => {
        // While today's heading is visible, the drawing callback is put off from frame to frame.
        // The first such frame also sends the link, and `isLeft` prevents a second one. Once the
        // project covers the heading, the original function returns and the callback runs. An
        // opacity of 0 counts as hidden too.
        if ((heading().singleNodeValue as Element | null)?.checkVisibility({ opacityProperty: true })) {
          if (!isLeft) window.dispatchEvent(new CustomEvent('zelmo:link', { detail: { url } }));
          isLeft = true;
          window.requestAnimationFrame(draw);
        } else {
          if (isLeft) window.requestAnimationFrame = frame;
          draw(time);
        }
      });
  }, `zelmo-cleaner://projectdetails?projectId=${done.id}`);
  // The replacement must be in place before this press, since opening the tab starts the rendering
  // it delays.
  await tab(page, 'projects').click();
  await page.getByLabel('button-arrow-back').click();
  await expect(page.getByText(/^Today - /)).toBeInViewport();
});

const tapNotification = (page: Page, { offerId, id }: { offerId: number; id: number }) =>
  tapPush(page, { notificationType: 'NewProjectsNotification', offers: [offerId], projects: [id], body: 'A new project' });

test('a notification shows only its offer, or the project if it was accepted', async ({ loggedIn: page, sandbox }) => {
  const [offer, other] = openOffers(sandbox);
  if (!offer || !other) throw new Error('The fresh world has too few offers');
  // Remove the Wi-Fi networks, because their dialog would cover the details.
  for (const property of sandbox.world.properties) property.wifi = null;
  await page.goto('/projects');
  await expect(page.getByText(/^Today - /)).toBeInViewport();

  // Fails the load that the notification causes. The filter must survive until the reload
  // succeeds.
  sandbox.answer('GET', `${calendar}/project-offers`, { status: 500, times: 1 });
  await tapNotification(page, offer);
  await page.getByTestId('reload-button').click();
  const showsOfferAlone = async () => {
    await expect(page.getByText('Showing only 1 project', { exact: true })).toBeVisible();
    await expect(page.getByText(`#${offer.id}`)).toBeVisible();
    await expect(page.getByTestId('project-details-card-1')).toHaveCount(0);
  };
  await showsOfferAlone();

  // The same notification works again from another tab, and after the filter was cleared.
  await listTab(page, 'schedule').click();
  await tapNotification(page, offer);
  await showsOfferAlone();
  await page.getByTestId('clear-filters-button').click();
  await expect(page.getByTestId('project-details-card-1')).toBeVisible();
  await tapNotification(page, offer);
  await showsOfferAlone();

  // Assigned after the list was loaded, so the app still takes it for an offer when the
  // notification is tapped.
  other.assignmentId = 77;
  for (const time of ['first', 'second']) {
    await tapNotification(page, other);
    await expect(page.getByText(`Project #${other.id}`), `the ${time} time`).toBeVisible();
    await page.getByLabel('button-arrow-back').click();
    // Wait for the title to go, or the second round could pass on the screen left by the first.
    await expect(page.getByText(`Project #${other.id}`)).toHaveCount(0);
  }

  // Here the offer vanishes from the world altogether, so neither an offer nor a job can be shown
  // for it.
  sandbox.world.projects = sandbox.world.projects.filter((one) => one !== offer);
  await tapNotification(page, offer);
  await expect(page.getByText('for the current notification are no longer available')).toBeVisible();
  // Check only once, because a snackbar disappears by itself.
  expect(await page.getByTestId('snackbar-container').count()).toBe(0);
});
