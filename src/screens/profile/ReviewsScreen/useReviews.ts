import { useEffect, useEffectEvent, useState } from 'react';
import { fetchMoreReviews, fetchReviews } from '../../../actions/reviews';
import { useDebounce } from '../../../hooks/useDebounce';
import { type ReviewFilter, setFilter } from '../../../reducers/reviewFilter';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { ReviewsQuery } from '../../../services/profile';

/** Milliseconds without typing before the search starts. */
const PAUSE = 800;

/** Returns the filter for the server. The defaults, newest first and all ratings, are left out. */
const filtersOf = ({ sortBy, starRatingFilters }: ReviewFilter, query: string): ReviewsQuery => ({
  ...(sortBy === 'ASC' && { order: sortBy }),
  ...(starRatingFilters.length !== 5 && { starRatings: starRatingFilters }),
  ...(query && { query }),
});

export function useReviews() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector((state) => state.review.loading);
  const reviewFilter = useAppSelector((state) => state.reviewFilter);
  const [searchQuery, setSearchQuery] = useState('');
  /** Whether the latest load failed. Undefined until the first response. */
  const [hasFailed, setHasFailed] = useState<boolean>();

  const settledQuery = useDebounce(searchQuery.replace(/\s+/g, ' ').trim(), PAUSE);
  const filters = filtersOf(reviewFilter, settledQuery);

  const load = async () => {
    const isLoaded = await dispatch(fetchReviews(1, filters));
    // Undefined if a newer load has started.
    if (isLoaded !== undefined) setHasFailed(!isLoaded);
  };
  const loadFiltered = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: choosing a filter reloads the reviews, even if it is unchanged
  useEffect(() => void loadFiltered(), [reviewFilter, settledQuery]);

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
