/*
 * Holds the reviews loaded so far and how many are left. setReview starts a new list and
 * updateReview extends it with a further page; both take the paging values from the latest answer.
 * Replies and the two loading flags are updated separately, so callers have to switch the flags
 * off themselves.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Reply, ReviewsAnswer } from '../services/profile';
import { joinPages } from './joinPages';
import { replaceFields } from './replaceFields';

export const setReview = createAction<ReviewsAnswer>('SET_REVIEW');
export const updateReview = createAction<ReviewsAnswer>('UPDATE_REVIEW');
export const setReply = createAction<{ reviewId: number; reply: Reply }>('SET_REVIEW_REPLY');
/**
 * Other reducers export an updateLoading too. The action type keeps them apart, so it must stay
 * unique.
 */
export const updateLoading = createAction('UPDATE_REVIEW_LOADING', (loading: boolean) => ({ payload: { loading } }));
export const updateLoadingMore = createAction('UPDATE_REVIEW_LOADING_MORE', (loading: boolean) => ({ payload: { loading } }));

type ReviewState = Pick<ReviewsAnswer, 'reviews'> & {
  loading: boolean;
  loadingMore: boolean;
  page: number;
  total: number;
  perPage: number;
  /** More reviews can be loaded while this is above 0. A short last page makes it negative. */
  reviewsToLoad: number;
  cleanerLocation: ReviewsAnswer['cleanerLocation'];
};

const initialState: ReviewState = {
  loading: false,
  loadingMore: false,
  reviews: [],
  page: 1,
  total: 0,
  perPage: 0,
  reviewsToLoad: 0,
  cleanerLocation: null,
};

export const review = createReducer(initialState, (on) => {
  on.addCase(setReview, (state, { payload }) => replaceFields(state, { ...paging(payload), reviews: payload.reviews }));
  // `state.reviews` is read before the fields are replaced, so the earlier pages are still there
  // to join.
  on.addCase(updateReview, (state, { payload }) =>
    replaceFields(state, { ...paging(payload), reviews: joinPages(state.reviews, payload.reviews) }),
  );
  on.addCase(setReply, (state, { payload: { reviewId, reply } }) => {
    // The found review is an Immer draft, so assigning to it updates the list. A reply to a review
    // that isn't loaded is ignored.
    const replied = state.reviews.find(({ id }) => id === reviewId);
    if (replied) replied.reply = reply;
  });
  on.addCase(updateLoading, (state, { payload }) => {
    state.loading = payload.loading;
  });
  on.addCase(updateLoadingMore, (state, { payload }) => {
    // The payload key is `loading`, so it can't be copied into the state by name.
    state.loadingMore = payload.loading;
  });
});

/**
 * Counts the reviews up to and including this page as loaded: with 12 in total and 5 per page,
 * page 1 leaves 7 and page 2 leaves 2.
 */
const paging = ({ pagination: { page, total, per_page }, cleanerLocation }: ReviewsAnswer) => ({
  page,
  total,
  perPage: per_page,
  reviewsToLoad: total - page * per_page,
  cleanerLocation,
});
