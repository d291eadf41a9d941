import { fetchPendingReview, type PendingReviewAnswer, pendingReviewAddress } from '../services/customerReviews';
import type { PendingReview } from '../services/customers';
import { useFetch } from './useFetch';

/** Returns the customer whom the cleaner should review, if any. All screens share one response. */
export function usePendingReview({ onFetched }: { onFetched?: () => void } = {}) {
  const fetcher = () => fetchPendingReview({ errorHandle: false });
  const { data, mutate } = useFetch(pendingReviewAddress, { fetcher, onSuccess: onFetched });
  const review = data?.data;
  return {
    pendingReview: review && hasJob(review) ? review : null,
    /** Call this after the review was sent. */
    forgetPendingReview: () => mutate({ data: null }),
  };
}

/** The customer may have deleted the job in the meantime. */
const hasJob = (review: NonNullable<PendingReviewAnswer['data']>): review is PendingReview =>
  Boolean(review.first_completed_assignment?.project?.property);
