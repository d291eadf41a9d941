import { manyProblems } from '../../sandbox/areas/projects/problems.ts';

const id = (name) => `[data-testid="${name}"]`;
const places = {
  press: id('project-details-screen-report-problem-button'),
  row: id('project-problems-screen-problem-card'),
  answer: '/contractors/problems',
};
const text = 'The window does not close, and the rain comes in. '.repeat(4);

/** Measures scrolling a home's 300 problems, and typing a long description above 20 photos. */
export default async function problems({ sandbox, medians, openLoggedIn, longestFrame, scroll }) {
  const [job] = sandbox.world.projects;
  for (const property of sandbox.world.properties) property.wifi = null;
  sandbox.world.problems = manyProblems(300);
  const openList = async () => {
    const page = await openLoggedIn(`/projectdetails?projectId=${job.id}`);
    await page.locator(places.press).click();
    await page.locator(places.row).first().waitFor();
    await page.waitForLoadState('networkidle');
    return page;
  };

  const list = await medians(async () => {
    const page = await openList();
    return { 'longest frame, ms': await longestFrame(page, () => scroll(page, 12_000)) };
  });

  const newest = sandbox.world.problems[0];
  newest.reporter = { ...newest.reporter, id: sandbox.world.accounts[0].contractor.id };
  newest.tags = Array.from({ length: 20 }, (_, i) => ({ id: i, value: `/pictures/Photo-${i}.png` }));
  const form = await medians(async () => {
    const page = await openList();
    await page.locator(places.row).first().click();
    await page.locator(id('project-problem-details-screen-edit-problem-button')).click();
    const description = page.locator(id('problem-creation-description'));
    await description.click();
    await page.waitForLoadState('networkidle');
    return { 'longest frame, ms': await longestFrame(page, () => description.pressSequentially(text, { delay: 30 })) };
  });
  return { '300 problems, scrolled': list, 'a description above 20 photos, typed': form };
}
