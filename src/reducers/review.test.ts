/*
 * Checks paging of reviews and partial updates of the cleaner's scores, by running actions through
 * the reducers.
 */
import type { Review } from '../services/profile';
import { cleanerProfile, setScoreMetrics } from './cleanerProfile';
import { review, setReview, updateReview } from './review';
import { stateAfter } from './stateAfter';

/**
 * Each page has one review but claims 5 per page, as the count depends on the page number and not
 * on the reviews received.
 */
const page = (number: number, id: number) => ({
  reviews: [{ id } as Review],
  pagination: { page: number, total: 12, per_page: 5 },
  cleanerLocation: null,
});

test('later pages add reviews and reduce the number left', () => {
  const first = stateAfter(review, setReview(page(1, 1)));
  expect(first.reviewsToLoad).toBe(7);
  const last = stateAfter(review, setReview(page(1, 1)), updateReview(page(3, 2)));
  // Page 3 of 5 each covers 15 of 12 reviews, hence 12 - 15 = -3.
  expect(last).toMatchObject({ reviews: [{ id: 1 }, { id: 2 }], reviewsToLoad: -3, perPage: 5 });
  // Setting a first page again drops the reviews collected so far.
  expect(review(last, setReview(page(1, 3))).reviews).toEqual([{ id: 3 }]);
});

test('score metrics missing in a response stay unchanged', () => {
  const known = setScoreMetrics({ response_time: 12, score_state: 'up_state' });
  const state = stateAfter(
    cleanerProfile,
    known,
    setScoreMetrics({ score_level: 'preferred_access', score_state: null }),
    setScoreMetrics(),
  );
  // An explicit null overwrites the score state, whereas the absent response time keeps its 12. A
  // call without metrics changes nothing.
  expect(state).toMatchObject({ scoreLevel: 'preferred_access', scoreState: null, responseTime: 12, customersRetained: 0 });
});
