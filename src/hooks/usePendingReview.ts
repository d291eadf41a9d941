import { type PendingReviewAnswer, pendingReviewAddress } from '../services/customerReviews';
import type { PendingReview } from '../services/customers';
import { useFetch } from './useFetch';

/** The customer who waits for the cleaner's review, if any. All screens share one answer. */
export function usePendingReview({ onFetched }: { onFetched?: (review: PendingReview | null) => void } = {}) {
  const { data, mutate } = useFetch<PendingReviewAnswer>(pendingReviewAddress, {
    onSuccess: ({ data: review }) => onFetched?.(review ?? null),
  });
  return {
    pendingReview: data?.data ?? null,
    /** To be called once the review has been sent. */
    forgetPendingReview: () => mutate({ data: null }),
  };
}
