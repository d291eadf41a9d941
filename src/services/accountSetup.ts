import type { ContractorAnswer } from './contractor';
import { type ErrorHandling, http } from './http';

/** Progress on one requirement. The dates and times are formatted for display. */
export type SetupRequirement = { requirement: string; status: string; expiration_date?: string; time?: string };

type AccountSetupAnswer = { contractor: ContractorAnswer; detailedRequirements?: SetupRequirement[] | null };

/** Returns the requirements for the first marketplace offers, in display order, and the cleaner's current record. */
export async function fetchAccountSetup(config?: ErrorHandling): Promise<AccountSetupAnswer> {
  const requirements = '/api/3.0/contractors/account-setup-requirements';
  const { data } = await http.get<{ data: AccountSetupAnswer }>(requirements, { answer: 'record', ...config });
  return data.data;
}
