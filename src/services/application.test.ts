/*
 * Checks how `saveProfileStep` settles when the response to its POST is lost and the application
 * is fetched to find out whether the save arrived.
 */
import { answerRequests } from './answerRequests';
import { saveProfileStep } from './application';

const [picture, bio] = [
  { name: 'UPDATE_PROFILE_PICTURE', revision: 'Show your face' },
  { name: 'UPDATE_SHORT_BIO', revision: 'Tell more' },
];

// Columns: title, revisions before, revisions fetched afterwards, outcome. Open revisions fall
// from 2 to 1 in the first row; 2 to 2 and 0 to 0 are no decrease.
test.each([
  ['counts as saved if a revision is done', [picture, bio], [{ ...picture, completed_at: '2026-05-04' }, bio], true],
  ['fails if no revision is done', [picture, bio], [picture, bio], false],
  ['fails in the first application', [], [], false],
])('after a lost response, a profile step %s', async (_, before, revisions, isSaved) => {
  answerRequests({
    'POST /api/3.0/marketplace-application/personal-information/step3': 'no connection',
    'GET /api/3.0/contractor/marketplace-application': { data: { revisions } },
  });
  // The text differs per row ("2 true", "2 false", "0 false"), which keeps the `sendOnce` keys
  // apart, as they contain the values.
  const saved = saveProfileStep({ bioDescription: `${before.length} ${isSaved}` }, before);
  expect(
    await saved.then(
      () => true,
      () => false,
    ),
  ).toBe(isSaved);
});
