import { z } from 'zod';
import type { CustomerProperty, PendingReview } from '../../../services/customers';
import { PROJECT_TYPE_ID } from '../../../utils/projectTypes';

export type ReviewRoute = {
  customer: Omit<PendingReview, 'first_completed_assignment'> & { full_name: string };
  property: Partial<CustomerProperty> & Pick<CustomerProperty, 'id'>;
  /** Cleaning is meant without one. */
  project?: { project_type_id: number };
};

export const QUESTIONS = 5;

const answer = z.object({ selectedOptionId: z.number().nullable(), additionalAnswer: z.string().nullable() });

export type Answer = z.infer<typeof answer>;

/** How far the cleaner has come. */
export const reviewDraft = z.object({ step: z.number(), rating: z.number(), answers: z.array(answer) });

export type ReviewDraft = z.infer<typeof reviewDraft>;

export const noAnswers = (): Answer[] => Array.from({ length: QUESTIONS }, () => ({ selectedOptionId: null, additionalAnswer: null }));

/** The platform's number of the answer that the price was not fair. */
const UNFAIR = 4;

/** Only for these can the cleaner ask for another price. */
const withPrices: number[] = [PROJECT_TYPE_ID.cleaning, PROJECT_TYPE_ID.welcoming];

export const findsPriceUnfair = (answers: readonly Answer[], projectTypeId: number) =>
  withPrices.includes(projectTypeId) && answers[1]?.selectedOptionId === UNFAIR;
