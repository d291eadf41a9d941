import { z } from 'zod';

export const CleanerInfoDescriptions = { INDEPENDENT_CLEANING_PROFESSIONAL: 1, CLEANING_COMPANY_OWNER: 2 } as const;

const reason = z.object({ id: z.number(), title: z.string() });

/** The messages are translation keys. */
export const cleanerInfoRules = (hasReasons: boolean) =>
  z.object({
    description: z.number().min(1, 'onboarding.pleaseSelectDescription'),
    team_size: z.union([z.number(), z.string()]),
    hearAboutUs: reason.nullable().refine((chosen) => chosen || !hasReasons, 'fieldIsRequired'),
  });

export type CleanerInfoForm = z.infer<ReturnType<typeof cleanerInfoRules>>;

export const emptyCleanerInfo: CleanerInfoForm = { description: 0, team_size: 1, hearAboutUs: null };
