/*
 * Runs the review actions against a real store, with the profile service mocked so that each test
 * decides when and how a request is answered. Loads are left pending while a newer list or a reply
 * overtakes them, and the store then shows which answer won. The mocks are shared by the tests, so
 * each one sets the answers it depends on.
 */
import { createStore } from '../reducers/store';
import { fetchReviews, sendReply } from './reviews';

jest.mock('../services/profile', () => ({ loadReview: jest.fn(), loadReviews: jest.fn(), replyToReview: jest.fn(async () => {}) }));
const { loadReview, loadReviews, replyToReview } = jest.requireMock('../services/profile');
jest.spyOn(console, 'error').mockImplementation();

const page = (number: number, ids: number[], total = 12) => ({
  reviews: ids.map((id) => ({ id })),
  pagination: { page: number, total, per_page: 5 },
  cleanerLocation: null,
});

test('stale lists are ignored, and later pages add each review only once', async () => {
  const store = createStore();
  const shown = () => store.getState().review.reviews.map(({ id }) => id);
  // Holds one resolver per request, in the order of sending, so that answers can arrive in any
  // order. Index 2 belongs to the new list's first page.
  const answers: ((answer: unknown) => void)[] = [];
  loadReviews.mockImplementation(() => new Promise((answer) => answers.push(answer)));

  const old = store.dispatch(fetchReviews(1, { query: 'old' }));
  const oldPage = store.dispatch(fetchReviews(2, { query: 'old' }));
  // Restarts the list, which makes both earlier loads stale: the old second page shares the check
  // of the old first page.
  const newest = store.dispatch(fetchReviews(1, { query: 'new' }));
  answers[0]?.(page(1, [1, 2]));
  answers[1]?.(page(2, [3]));
  expect(await Promise.all([old, oldPage])).toEqual([undefined, undefined]);
  // Stale loads return before they touch the loading flags. `loading` stays true for the pending
  // new list, and `loadingMore` was reset by the restart.
  expect(store.getState().review).toMatchObject({ loading: true, loadingMore: false, reviews: [] });
  answers[2]?.(page(1, [4, 5]));
  expect(await newest).toBe(true);

  const more = store.dispatch(fetchReviews(2, { query: 'new' }));
  // Review 5 comes again, as it does when the pages shift between two loads. It must not appear
  // twice.
  answers[3]?.(page(2, [5, 6]));
  await more;
  expect(shown()).toEqual([4, 5, 6]);
  expect(store.getState().review).toMatchObject({ loading: false, loadingMore: false, reviewsToLoad: 2 });

  loadReviews.mockRejectedValueOnce(new Error('no answer'));
  // A failed page gives false, not undefined, which is kept for a restarted list. The reviews
  // already shown stay.
  expect(await store.dispatch(fetchReviews(3))).toBe(false);
  expect(shown()).toEqual([4, 5, 6]);
});

test('a reply shows at once, even if a stale list arrives after it', async () => {
  const store = createStore();
  const replies = () => store.getState().review.reviews.map(({ reply }) => reply);
  const reply = { reply_text: 'Thanks', approved: false };
  loadReviews.mockResolvedValue(page(1, [1, 2]));
  await store.dispatch(fetchReviews());
  await store.dispatch(sendReply(2, 'Thanks'));
  expect(replies()).toEqual([undefined, reply]);

  let answer = (_: unknown) => {};
  loadReviews.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  // Answers a repeated request. The first answer, still pending, was made before the reply and
  // lacks it, so the reply can only remain on the screen if the list is loaded again.
  loadReviews.mockResolvedValueOnce({ ...page(1, []), reviews: [{ id: 1, reply }] });
  const load = store.dispatch(fetchReviews());
  await store.dispatch(sendReply(1, 'Thanks'));
  // The stale answer must arrive after the reply has been sent, or there would be no conflict to
  // test.
  answer(page(1, [1]));
  await load;
  expect(replies()).toEqual([reply]);
});

test('after a lost response, an edited retry returns the reply that the server has', async () => {
  const store = createStore();
  const reply = { reply_text: 'Thanks', approved: false };
  replyToReview.mockRejectedValueOnce(new Error('Network Error'));
  // The lookup fails once too, so the first attempt can't tell whether the reply has arrived and
  // rejects.
  loadReview.mockRejectedValueOnce(new Error('Network Error')).mockResolvedValueOnce({ review: { id: 5, reply } });
  await expect(store.dispatch(sendReply(5, 'Thanks'))).rejects.toThrow('Network Error');
  // `replyToReview` would succeed by now, so sending the edited text would return 'Many thanks'.
  // Getting 'Thanks' proves that the existing reply was found instead.
  await expect(store.dispatch(sendReply(5, 'Many thanks'))).resolves.toEqual(reply);
});
