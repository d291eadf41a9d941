import { useEffect, useEffectEvent, useState } from 'react';
import { fetchMoreReviews, fetchReviews } from '../../../actions/reviews';
import { useDebounce } from '../../../hooks/useDebounce';
import { type ReviewFilter, setFilter } from '../../../reducers/reviewFilter';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { ReviewsQuery } from '../../../services/profile';

/** How long the cleaner has to rest before what they have typed is searched for. */
const PAUSE = 800;

/** What is asked of the platform: only what differs from all reviews, the newest first. */
const filtersOf = ({ sortBy, starRatingFilters }: ReviewFilter, query: string): ReviewsQuery => ({
  ...(sortBy === 'ASC' && { order: sortBy }),
  ...(starRatingFilters.length !== 5 && { starRatings: starRatingFilters }),
  ...(query && { query }),
});

/** Loads what hosts have written, and holds all that decides on it. */
export function useReviews() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.review.loading);
  const reviewFilter = useAppSelector((state) => state.reviewFilter);
  const [searchQuery, setSearchQuery] = useState('');
  /** Of the newest list; unknown until the first answer. */
  const [hasFailed, setHasFailed] = useState<boolean>();

  const settledQuery = useDebounce(searchQuery.replace(/\s+/g, ' ').trim(), PAUSE);
  const filters = filtersOf(reviewFilter, settledQuery);

  const load = async () => {
    const isLoaded = await dispatch(fetchReviews(1, filters));
    if (isLoaded !== undefined) setHasFailed(!isLoaded);
  };
  const loadAgain = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice of a filter loads anew, also one that changes nothing
  useEffect(() => void loadAgain(), [reviewFilter, settledQuery]);

  const status = isLoading || hasFailed === undefined ? 'loading' : hasFailed ? 'failed' : 'loaded';
  return {
    status,
    filters,
    searchQuery,
    setSearchQuery,
    load,
    loadMore: () => dispatch(fetchMoreReviews(filters)),
    dismissOrder: () => dispatch(setFilter({ ...reviewFilter, sortBy: 'DESC' })),
    dismissStarRatings: () => dispatch(setFilter({ ...reviewFilter, starRatingFilters: [1, 2, 3, 4, 5] })),
  };
}
