import { z } from 'zod';

export const CleanerInfoDescriptions = { INDEPENDENT_CLEANING_PROFESSIONAL: 1, CLEANING_COMPANY_OWNER: 2 } as const;

/** The messages are translation keys. */
export const cleanerInfoRules = z.object({
  description: z.number().min(1, 'onboarding.pleaseSelectDescription'),
  team_size: z.union([z.number(), z.string()]),
  hearAboutUs: z.object({ id: z.number(), title: z.string() }).nullable().refine(Boolean, 'fieldIsRequired'),
});

export type CleanerInfoForm = z.infer<typeof cleanerInfoRules>;

export const emptyCleanerInfo: CleanerInfoForm = { description: 0, team_size: 1, hearAboutUs: null };
