/*
 * Asks the server which customer still awaits a review, and posts the finished one. A caller can
 * load the whole pending record or only compare its customer with an id, which makes the same
 * request. Nothing is kept between calls, so each check asks the server again.
 */
import type { PendingReview } from './customers';
import { type ErrorHandling, http } from './http';

type ReviewOption = {
  id: number;
  option_token: string;
  additional_question?: boolean | number | null;
  additional_question_token?: string | null;
  additional_question_required?: boolean | number | null;
};

export type ReviewQuestion = { question_token: string; options: ReviewOption[] };

export const reviewQuestionsAddress = '/api/3.0/customer-reference-questions';

export type ReviewQuestionsAnswer = { data?: { items?: ReviewQuestion[] } };

export const pendingReviewAddress = '/api/3.0/cleaner/get-customer-with-pending-review';

type Job = PendingReview['first_completed_assignment'];

export type PendingReviewAnswer = {
  data?:
    | (Omit<PendingReview, 'first_completed_assignment'> & {
        /**
         * Unlike in `PendingReview`, the job and its project can each be null, so check both
         * before reading the property.
         */
        first_completed_assignment: (Omit<Job, 'project'> & { project: Job['project'] | null }) | null;
      })
    | null;
};

/** The response is empty if no review is pending. */
export async function fetchPendingReview(config?: ErrorHandling): Promise<PendingReviewAnswer> {
  // A null body becomes `{}`, so callers can read `data` without a check.
  return (await http.get<PendingReviewAnswer | null>(pendingReviewAddress, config)).data || {};
}

/**
 * With customer 7 pending, 8 gives false, as does no pending review; a failed request rejects.
 */
export const isReviewPending = async (customerId: number) => (await fetchPendingReview()).data?.id === customerId;

type CustomerReview = {
  customer_id: number;
  review_rating: number;
  /** One for each question, in the same order. */
  answers: { selected_option_id: number | null; additional_answer: string | null }[];
};

export async function sendCustomerReview(review: CustomerReview): Promise<void> {
  await http.post('/api/3.0/cleaner/review', review);
}
