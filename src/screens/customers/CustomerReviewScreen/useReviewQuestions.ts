import { useFetch } from '../../../hooks/useFetch';
import { type ReviewQuestionsAnswer, reviewQuestionsAddress } from '../../../services/customerReviews';
import { QUESTIONS } from './reviewForm';

/** Loads the five questions. If some are missing, the load counts as failed. */
export function useReviewQuestions() {
  const { data, loading, mutate } = useFetch<ReviewQuestionsAnswer>(reviewQuestionsAddress);
  const items = data?.data?.items?.slice(0, QUESTIONS) ?? [];
  return { questions: items.length === QUESTIONS ? items : undefined, isLoading: loading, reload: () => mutate() };
}
