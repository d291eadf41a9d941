import { z } from 'zod';
import type { CustomerProperty, PendingReview } from '../../../services/customers';
import { PROJECT_TYPE_ID } from '../../../utils/projectTypes';

export type ReviewRoute = {
  customer: Omit<PendingReview, 'first_completed_assignment'> & { full_name: string };
  property: Partial<CustomerProperty> & Pick<CustomerProperty, 'id'>;
  /** Defaults to cleaning. */
  project?: { project_type_id: number };
};

export const QUESTIONS = 5;

const answer = z.object({ selectedOptionId: z.number().nullable(), additionalAnswer: z.string().nullable() });

export type Answer = z.infer<typeof answer>;

export const reviewDraft = z.object({ step: z.number(), rating: z.number(), answers: z.array(answer) });

export type ReviewDraft = z.infer<typeof reviewDraft>;

export const noAnswers = (): Answer[] => Array.from({ length: QUESTIONS }, () => ({ selectedOptionId: null, additionalAnswer: null }));

/** The server's id of the answer that the price wasn't fair. */
const UNFAIR = 4;

/** Project types for which the cleaner can request a new price. */
const withPrices: number[] = [PROJECT_TYPE_ID.cleaning, PROJECT_TYPE_ID.welcoming];

export const findsPriceUnfair = (answers: readonly Answer[], projectTypeId: number) =>
  withPrices.includes(projectTypeId) && answers[1]?.selectedOptionId === UNFAIR;
