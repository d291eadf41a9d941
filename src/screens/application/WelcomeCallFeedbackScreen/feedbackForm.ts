import { z } from 'zod';

/** Up to this rating the platform wants to know what went wrong. */
const POOR = 3;

/** The messages are keys of texts, or the text itself. */
export const feedbackRules = z
  .object({ feedback: z.string().min(1, 'error.selectRating'), experience: z.string() })
  .refine(({ feedback, experience }) => Number(feedback) > POOR || experience !== '', {
    path: ['experience'],
    message: 'This field is mandatory',
  });

/** What was entered, right or not. */
export const feedbackDraft = z.object({ feedback: z.string(), experience: z.string() });

export type FeedbackForm = z.infer<typeof feedbackRules>;

export const ratings = ['1', '2', '3', '4', '5'] as const;

/** A link may name a rating, and anything else. */
export const ratingOf = (value: unknown) => ratings.find((rating) => rating === value) ?? '';
