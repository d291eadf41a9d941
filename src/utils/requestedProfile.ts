import { z } from 'zod';
import { storage } from '../platform/storage';
import { logError } from './logError';

const keyOf = (contractorId: number | string) => `brindlecove_cleaner:requested_profile_${contractorId}`;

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

/** `photoUrl` is a new picture on this device. */
const requested = profileTexts.extend({ photoUrl: z.string().optional() });

/** The profile that the cleaner last submitted. */
export type RequestedProfile = z.infer<typeof requested>;

/** During a review, the server only returns the approved profile, so the device stores the submitted one. */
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
