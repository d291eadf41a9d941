import { z } from 'zod';

/** An invalid stored value counts as missing, so that it can't prevent a log-in. */
const flag = z.boolean().optional().catch(undefined);
const onboarding = z.object({ hasInvitationToken: flag, joinToMarketplace: flag });

/** Stored for an account that hasn't finished the onboarding. */
export type Onboarding = z.infer<typeof onboarding>;

export function readOnboarding(stored: string): Onboarding | null {
  try {
    return onboarding.parse(JSON.parse(stored));
  } catch {
    return null;
  }
}
