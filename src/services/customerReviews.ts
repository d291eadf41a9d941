import { http } from './http';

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

type CustomerReview = {
  customer_id: number;
  review_rating: number;
  /** One for each question, in their order. */
  answers: { selected_option_id: number | null; additional_answer: string | null }[];
};

export async function sendCustomerReview(review: CustomerReview): Promise<void> {
  await http.post('/api/3.0/cleaner/review', review);
}
