import type { PendingReview } from '../services/customers';
import { useFetch } from './useFetch';

type PendingReviewAnswer = { data?: PendingReview | null };

const address = '/api/3.0/cleaner/get-customer-with-pending-review';

/** The customer who waits for the cleaner's review, if any. All screens share one answer. */
export function usePendingReview({ onFetched }: { onFetched?: (review: PendingReview | null) => void } = {}) {
  const { data, mutate } = useFetch<PendingReviewAnswer>(address, { onSuccess: ({ data: review }) => onFetched?.(review ?? null) });
  return {
    pendingReview: data?.data ?? null,
    /** To be called once the review has been sent. */
    forgetPendingReview: () => mutate({ data: null }),
  };
}
