import { useRef, useState } from 'react';
import type { ReviewQuestion } from '../../../services/customerReviews';
import { onOneLine } from '../../../utils/wording';
import { type Answer, noAnswers, QUESTIONS, type ReviewDraft } from './reviewForm';

type Problem = 'rating' | 'answer' | 'additionalAnswer';

/** Time in ms for which an answer is shown before the next question. */
const GLANCE = 100;

/** Step 0 is the rating, steps 1 to 5 are the questions. */
export function useReviewForm(
  questions: readonly ReviewQuestion[] | undefined,
  send: (rating: number, answers: readonly Answer[]) => void,
) {
  const [step, setStep] = useState(0);
  const [rating, setRating] = useState(0);
  const [answers, setAnswers] = useState(noAnswers);
  /** Error that is shown until something changes. */
  const [problem, setProblem] = useState<Problem>();
  /** Timer that opens the next question. Another tap cancels it, because the cleaner is correcting the answer. */
  const glance = useRef<ReturnType<typeof setTimeout>>(undefined);

  const answer = answers[step - 1];
  const option = questions?.[step - 1]?.options.find(({ id }) => id === answer?.selectedOptionId);

  const change = (changed: Partial<Answer>) => {
    clearTimeout(glance.current);
    setProblem(undefined);
    setAnswers((current) => current.map((one, i) => (i === step - 1 ? { ...one, ...changed } : one)));
  };

  const selectQuestionOption = ({ id, additional_question }: ReviewQuestion['options'][number]) => {
    change({ selectedOptionId: id, ...(!additional_question && { additionalAnswer: null }) });
    if (!additional_question && step < QUESTIONS) glance.current = setTimeout(() => setStep(step + 1), GLANCE);
  };

  const findProblem = (): Problem | undefined => {
    if (step === 0) return rating === 0 ? 'rating' : undefined;
    if (!option) return 'answer';
    const isMore = option.additional_question && option.additional_question_required;
    return isMore && !answer?.additionalAnswer?.trim() ? 'additionalAnswer' : undefined;
  };

  const next = () => {
    const found = findProblem();
    setProblem(found);
    if (found) return;
    if (step < QUESTIONS) setStep(step + 1);
    else send(rating, answers);
  };

  return {
    draft: { step, rating, answers },
    bringBack: (draft: ReviewDraft) => {
      setStep(draft.step);
      setRating(draft.rating);
      setAnswers(draft.answers);
    },
    step,
    goBack: () => {
      clearTimeout(glance.current);
      setProblem(undefined);
      setStep(step - 1);
    },
    next,
    rating,
    rate: (stars: number) => {
      setProblem(undefined);
      setRating(stars);
    },
    answer,
    selectQuestionOption,
    setAdditionalAnswer: (text: string) => change({ additionalAnswer: onOneLine(text) }),
    problem,
  };
}

export type ReviewForm = ReturnType<typeof useReviewForm>;
