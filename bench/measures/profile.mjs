import { manyReviews } from '../../sandbox/index.ts';

const id = (name) => `[data-testid="${name}"]`;

/** Measures typing in a full profile, and loading more reviews below many. */
export default async function profile({ sandbox, medians, openLoggedIn, longestFrame, rowAfterPress }) {
  const [{ contractor, workPhotos }] = sandbox.world.accounts;
  contractor.short_bio = 'Ten years of clean homes. '.repeat(40).slice(0, 900);
  const [area] = contractor.service_areas;
  contractor.service_areas = [1, 2, 3].map((number) => ({ ...area, id: number }));
  while (workPhotos.length < 6) workPhotos.push({ single: { ...workPhotos[0].single, id: 100 + workPhotos.length } });
  const openMenu = async () => {
    const page = await openLoggedIn('/');
    await page.locator(id('bottom-tab-navigator-more-options-button')).click();
    return page;
  };

  const typing = await medians(async () => {
    const page = await openMenu();
    const way = ['more-options-profile-photo-button', 'button-skip-step', 'action-photo-open-modal-edit-information'];
    for (const step of [...way, 'button-open-webview-modal-edit-information', 'edit-profile-screen-bio-input'])
      await page.locator(id(step)).click();
    await page.waitForLoadState('networkidle');
    await page.keyboard.press('End');
    return { 'longest frame, ms': await longestFrame(page, () => page.keyboard.type(' and more to come', { delay: 40 })) };
  });

  const reviews = manyReviews(205);
  const answerPage = (page, from, to) => {
    const pagination = { page, total: 300, per_page: 5 };
    const body = { reviews: reviews.slice(from, to), pagination, cleanerLocation: null };
    sandbox.answer('GET', '/api/3.0/contractors/reviews', { status: 200, body, times: 1 });
  };
  const loading = await medians(async () => {
    answerPage(2, 200, 205);
    answerPage(1, 0, 200);
    const page = await openMenu();
    await page.locator(id('more-options-reviews-button')).click();
    await page.locator(id('button-load-more')).waitFor();
    await page.waitForLoadState('networkidle');
    let shown = {};
    const frame = await longestFrame(page, async () => {
      shown = await rowAfterPress(page, {
        press: id('button-load-more'),
        row: id('button-reply-review-204'),
        answer: '/contractors/reviews',
      });
    });
    return { ...shown, 'longest frame, ms': frame };
  });
  return { 'at the end of a bio of 900 characters': typing, 'more below 200 reviews': loading };
}
