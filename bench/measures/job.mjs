const button = (name) => `[data-testid="project-details-screen-${name}"]`;

const checklist = { press: button('checklist-button'), row: '[data-testid="checklist-details-item-0"]', answer: '/checklist' };
const gallery = { press: button('project-type-images'), row: '[data-testid="cleaning-image-0"]', answer: '/medias' };
const inventory = { press: '[aria-label="inventory-tab"]', row: '[data-testid^="inventory-item"]', answer: '/inventories/reports' };

/** Measures loading and scrolling of a job's long checklist, gallery and inventory, and typing a quantity. */
export default async function job({ sandbox, medians, openLoggedIn, rowAfterPress, longestFrame, scroll, takePhoto }) {
  const { world } = sandbox;
  const photo = sandbox.uploads.keep(await takePhoto());
  const picture = (id) => ({ id, type: 'image', url: `${photo}?${id}`, thumbnail: `${photo}?${id}` });
  const project = world.projects.find(({ startedAt, completedAt, teammate }) => startedAt && !completedAt && !teammate);
  const property = world.properties.find(({ id }) => id === project.propertyId);
  property.wifi = null;
  property.checklist = Array.from({ length: 300 }, (_, i) => ({
    description: `Task ${i}`,
    cleanerImages: [1, 2, 3, 4].map((n) => picture(i * 10 + n)),
  }));
  property.inventory = Array.from({ length: 300 }, (_, i) => ({ name: `Thing ${i}`, tracking_type: i % 2 ? 'estimate' : 'precise' }));
  world.photos[project.assignmentId] = Array.from({ length: 1_000 }, (_, i) => picture(i));

  const measure = (place) =>
    medians(async () => {
      const page = await openLoggedIn(`/projectdetails?projectId=${project.id}`);
      await page.locator(place.press).waitFor();
      const shown = await rowAfterPress(page, place);
      await page.waitForLoadState('networkidle');
      return { ...shown, 'longest frame, ms': await longestFrame(page, () => scroll(page, 9_000)) };
    });

  const ofInventory = await medians(async () => {
    const page = await openLoggedIn(`/projectdetails?projectId=${project.id}`);
    await page.locator(checklist.press).waitFor();
    await rowAfterPress(page, checklist);
    const { 'after the press, ms': shown } = await rowAfterPress(page, inventory);
    const scrolling = await longestFrame(page, () => scroll(page, 9_000));
    const field = page.locator('[data-testid^="numeric-stepper-input"]').nth(2);
    await field.focus();
    const typing = await longestFrame(page, () => field.pressSequentially('1234', { delay: 300 }));
    return { 'after the press, ms': shown, 'longest frame, ms': scrolling, 'typing a quantity, ms': typing };
  });

  return { '300 checklist items': await measure(checklist), '1000 photos': await measure(gallery), '300 things': ofInventory };
}
