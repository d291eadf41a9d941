import { z } from 'zod';
import { storage } from '../platform/storage';
import { logError } from './logError';

const keyOf = (contractorId: number | string) => `brindlecove_cleaner:requested_profile_${contractorId}`;

/** What the cleaner types into the profile. */
export const profileTexts = z.object({
  firstName: z.string(),
  lastName: z.string(),
  bio: z.string(),
  businessName: z.string(),
  website: z.string(),
  facebook: z.string(),
  instagram: z.string(),
  tiktok: z.string(),
  twitter: z.string(),
});

/** With a new picture, on this device. */
const requested = profileTexts.extend({ photoUrl: z.string().optional() });

/** A profile as the cleaner last asked for it. */
export type RequestedProfile = z.infer<typeof requested>;

/** While the reviewers look at it, the platform gives only the approved profile: the phone remembers what was asked for. */
export const requestedProfile = {
  async read(contractorId: number | string): Promise<RequestedProfile | null> {
    return requested.safeParse(JSON.parse((await storage.getItem(keyOf(contractorId))) ?? 'null')).data ?? null;
  },
  keep(contractorId: number | string, profile: RequestedProfile) {
    storage.setItem(keyOf(contractorId), JSON.stringify(profile)).catch(logError);
  },
  forget(contractorId: number | string) {
    storage.removeItem(keyOf(contractorId)).catch(logError);
  },
};
