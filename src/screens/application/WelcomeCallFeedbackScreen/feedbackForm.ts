import { z } from 'zod';

/** Highest rating that needs an explanation. */
const POOR = 3;

/** The messages are translation keys or plain text. */
export const feedbackRules = z
  .object({ feedback: z.string().min(1, 'error.selectRating'), experience: z.string() })
  .refine(({ feedback, experience }) => Number(feedback) > POOR || experience !== '', {
    path: ['experience'],
    message: 'This field is mandatory',
  });

/** Draft on the device, which may be incomplete. */
export const feedbackDraft = z.object({ feedback: z.string(), experience: z.string() });

export type FeedbackForm = z.infer<typeof feedbackRules>;

export const ratings = ['1', '2', '3', '4', '5'] as const;

/** Returns the rating from a link, or an empty string if it isn't valid. */
export const ratingOf = (value: unknown) => ratings.find((rating) => rating === value) ?? '';
