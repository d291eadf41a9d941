/*
 * Loads the answers to "how did you hear about us" and saves the cleaner's choice by its `id`,
 * along with details of the business.
 */
import { http } from './http';

/** Way in which cleaners hear about Zelmo. */
export type AboutUsReason = { id: number; title: string };

export async function fetchAboutUsReasons(): Promise<AboutUsReason[]> {
  const { data } = await http.get<{ data: { reasonsList: AboutUsReason[] } }>('/api/3.0/about-us/list', {
    answer: 'record',
    lists: ['data.reasonsList'],
  });
  return data.data.reasonsList;
}

/**
 * `is_cleaning_company` is either true or left out; false doesn't compile.
 */
type OnboardingInformation = { about_us_reason_id?: number; description: number; is_cleaning_company?: true; team_size?: number | string };

export async function saveOnboardingInformation(information: OnboardingInformation): Promise<void> {
  await http.post('/api/3.0/contractors/save-onboarding-informations', information);
}
