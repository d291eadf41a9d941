import { z } from 'zod';

/** A stored value that can't be read counts as none: it mustn't keep anybody from logging in. */
const flag = z.boolean().optional().catch(undefined);
const onboarding = z.object({ hasInvitationToken: flag, joinToMarketplace: flag });

/** Marks an account that still has to go through the onboarding. */
export type Onboarding = z.infer<typeof onboarding>;

export function readOnboarding(stored: string): Onboarding | null {
  try {
    return onboarding.parse(JSON.parse(stored));
  } catch {
    return null;
  }
}
