import { z } from 'zod';

/** A stored value that can't be read is none: it mustn't keep anybody from logging in. */
const flag = z.boolean().optional().catch(undefined);
const onboarding = z.object({ hasInvitationToken: flag, joinToMarketplace: flag });

/** Marks an account that still has to go through the onboarding. */
export type Onboarding = z.infer<typeof onboarding>;

export const readOnboarding = (stored: string): Onboarding => onboarding.parse(JSON.parse(stored));
