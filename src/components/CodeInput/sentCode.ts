import { z } from 'zod';
import { isWithin } from '../../utils/timing';

const HOUR = 60 * 60 * 1000;

/**
 * Recipient of a code that the cleaner hasn't entered yet, and when it was sent. After an hour, the schema rejects it. Otherwise, a draft
 * would still ask for the code weeks later.
 */
export const sentCode = z.object({ to: z.string(), at: z.number().refine((at) => isWithin(HOUR, at)) });

export type SentCode = z.infer<typeof sentCode>;
