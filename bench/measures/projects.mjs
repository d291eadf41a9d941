import { acceptedProjects } from '../../sandbox/areas/projects/project.ts';

const places = {
  press: '[aria-label="projects-screen-accepted-tab"]',
  row: '[data-testid="project-details-card-0"]',
  answer: '/calendar/assignments',
};

/** Measures loading and scrolling of the accepted projects. */
export default async function projects({ sandbox, medians, openLoggedIn, rowAfterPress, longestFrame, scroll }) {
  const table = {};
  for (const count of [1_000, 10_000]) {
    sandbox.world.projects = acceptedProjects(count);
    table[`${count} projects`] = await medians(async () => {
      const page = await openLoggedIn('/projects');
      const shown = await rowAfterPress(page, places);
      await page.waitForLoadState('networkidle');
      return { ...shown, 'longest frame, ms': await longestFrame(page, () => scroll(page, 12_000)) };
    });
  }
  return table;
}
