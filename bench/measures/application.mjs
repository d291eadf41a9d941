import { newApplication } from '../../sandbox/areas/application/index.ts';

const step = (id) => `[data-testid="marketplace-application-${id}"]`;
const name = (index) => step(`work-references-contact-name-${index}`);

/** Measures typing in fields and forms that already contain a lot. */
export default async function application({ sandbox, medians, openLoggedIn, longestFrame }) {
  const [cleaner] = sandbox.world.accounts;
  const openApplication = async (stage) => {
    Object.assign(cleaner, newApplication());
    Object.assign(cleaner.application, stage);
    cleaner.applicationAnswers.profile.bio = 'Ten years of clean homes. '.repeat(40).slice(0, 900);
    const page = await openLoggedIn('/');
    await page.evaluate(() =>
      window.dispatchEvent(new CustomEvent('zelmo:link', { detail: { url: `${window.location.origin}/reviewapplication` } })),
    );
    return page;
  };
  const type = async (page, field) => {
    await page.locator(field).click();
    await page.keyboard.press('End');
    return { 'longest frame, ms': await longestFrame(page, () => page.keyboard.type(' and more to come', { delay: 40 })) };
  };

  return {
    'at the end of a bio of 900 characters': await medians(async () => {
      const revisions = [{ name: 'UPDATE_SHORT_BIO', revision: 'Tell more', completed_at: null }];
      const page = await openApplication({ personal_information_step: 3, personal_information_status: 0, revisions });
      await page.locator(step('review-button')).click();
      return type(page, step('bio-input'));
    }),
    'in the last of twenty references': await medians(async () => {
      const page = await openApplication({ personal_information_step: 5 });
      await page.locator('[data-testid="marketplace-list-card-references"]').click();
      for (let i = 1; i < 20; i += 1) await page.getByText('Add another reference').click();
      return type(page, name(19));
    }),
  };
}
