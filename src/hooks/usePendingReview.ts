import { type PendingReviewAnswer, pendingReviewAddress } from '../services/customerReviews';
import type { PendingReview } from '../services/customers';
import { useFetch } from './useFetch';

/** The customer who waits for the cleaner's review, if any. All screens share one answer. */
export function usePendingReview({ onFetched }: { onFetched?: () => void } = {}) {
  const { data, mutate } = useFetch<PendingReviewAnswer>(pendingReviewAddress, { onSuccess: onFetched });
  const review = data?.data;
  return {
    pendingReview: review && hasJob(review) ? review : null,
    /** To be called once the review has been sent. */
    forgetPendingReview: () => mutate({ data: null }),
  };
}

/** The customer may have deleted it since. */
const hasJob = (review: NonNullable<PendingReviewAnswer['data']>): review is PendingReview =>
  Boolean(review.first_completed_assignment?.project?.property);
