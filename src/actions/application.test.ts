/*
 * Checks how the marketplace application is loaded and how the agreement to the photo rules is
 * sent. A load updates the store and emits the badge event; an agreement first needs the
 * application's id, from the store or from a load. The last two tests change the session or the
 * agreement while a load is in flight, to check that old answers have no effect.
 */
import { setProfile, updateAgreedToPhotosOfMyWorkTerms } from '../reducers/contractor';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import type { ContractorAnswer } from '../services/contractor';
import { http } from '../services/http';
import { deviceEvents } from '../utils/deviceEvents';
import { agreeToPhotosOfMyWorkTerms, loadMarketplaceApplication } from './application';

const revision = { name: 'UPDATE_SHORT_BIO', revision: 'Tell more' };

// The badge needs three things at once: step 3 or later, status 0 and at least one revision. Each
// row without a badge breaks just one of them, for example step 2 in the last row.
test.each([
  ['a badge if changes are requested', { personal_information_step: 3, personal_information_status: 0, revisions: [revision] }, true],
  ['no badge if no changes are requested', { personal_information_step: 3, personal_information_status: 0, revisions: [] }, false],
  ['no badge during a review', { personal_information_step: 5, personal_information_status: 1, revisions: [revision] }, false],
  [
    'no badge before all steps are filled in',
    { personal_information_step: 2, personal_information_status: 0, revisions: [revision] },
    false,
  ],
])('the marketplace tab gets %s', async (_, application, isMarked) => {
  const listener = jest.fn();
  const stop = deviceEvents.on('updateMarketplaceBadgeNotification', listener);
  const store = createStore();
  answerRequests({
    'GET /api/3.0/contractor/marketplace-application': { data: { id: 31, agree_to_work_photos_guideline: true, ...application } },
  });
  await store.dispatch(loadMarketplaceApplication());
  stop();
  // The event is emitted once in each case, also with false, so that a badge shown earlier can go
  // away.
  expect(listener.mock.calls).toEqual([[isMarked]]);
  expect(store.getState().contractor).toMatchObject({ marketplaceApplicationId: 31, aggredToPhotosOfMyWorkTerms: true });
});

test('agreeing to the work photo rules first loads an application that is missing', async () => {
  const store = createStore();
  const asked = answerRequests({
    'GET /api/3.0/contractor/marketplace-application': { data: { id: 31, agree_to_work_photos_guideline: false } },
  });
  await store.dispatch(agreeToPhotosOfMyWorkTerms());
  // The last request is the agreement. Its id 31 can only come from the load before it, as the new
  // store has none.
  expect(asked.at(-1)?.body).toEqual({ marketplace_application_id: 31, agree_to_guideline: true });
  expect(store.getState().contractor).toMatchObject({ marketplaceApplicationId: 31, aggredToPhotosOfMyWorkTerms: true });
});

test("the agreement isn't sent if another cleaner has logged in while the application was loading", async () => {
  const store = createStore();
  const asked = answerRequests({
    // Reading this answer logs in contractor 8, so the session changes between the load and the
    // agreement.
    get 'GET /api/3.0/contractor/marketplace-application'() {
      store.dispatch(setProfile({ id: 8 } as ContractorAnswer));
      return { data: { id: 31 } };
    },
  });
  await expect(store.dispatch(agreeToPhotosOfMyWorkTerms())).rejects.toThrow('logged out');
  // Only the load was sent, so contractor 8 hasn't agreed to anything.
  expect(asked).toHaveLength(1);
});

test("a stale response doesn't undo the agreement", async () => {
  const store = createStore();
  // With the id already in the store, agreeing needs no load of its own, and the delayed load
  // below stays the only one in flight.
  store.dispatch(updateAgreedToPhotosOfMyWorkTerms({ marketplaceApplicationId: 31, agreedToTerms: false }));
  answerRequests({ 'GET /api/3.0/contractor/marketplace-application': { data: { id: 31, agree_to_work_photos_guideline: true } } });
  let answer = (_: object) => {};
  // Holds back the first load only. A repeated load gets the answer above, in which the agreement
  // is true.
  jest.spyOn(http, 'get').mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  const loading = store.dispatch(loadMarketplaceApplication());
  await store.dispatch(agreeToPhotosOfMyWorkTerms());
  // This answer dates from before the agreement. The change made in the meantime causes the load
  // to be repeated, so its false never reaches the store.
  answer({ data: { id: 31, agree_to_work_photos_guideline: false } });
  await loading;
  expect(store.getState().contractor.aggredToPhotosOfMyWorkTerms).toBe(true);
});
