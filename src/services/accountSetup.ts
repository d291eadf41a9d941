import type { ContractorAnswer } from './contractor';
import { http } from './http';

/** How far the cleaner is with one requirement. Dates and times are ready to show. */
export type SetupRequirement = { requirement: string; status: string; expiration_date?: string; time?: string };

type AccountSetupAnswer = { contractor: ContractorAnswer; detailedRequirements?: SetupRequirement[] | null };

/** What is still to be done before the first offers, in the order in which it shows; and the cleaner as they stand with it. */
export async function fetchAccountSetup(): Promise<AccountSetupAnswer> {
  const { data } = await http.get<{ data: AccountSetupAnswer }>('/api/3.0/contractors/account-setup-requirements', { answer: 'record' });
  return data.data;
}
