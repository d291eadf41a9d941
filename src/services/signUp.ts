import type { VerifiedInvitation } from './contractor';
import { http, path } from './http';

/** Fails with 403 for a code that the platform doesn't know. */
export async function verifyCode(code: string): Promise<VerifiedInvitation> {
  const { data } = await http.get<VerifiedInvitation>(path`/api/3.0/invites/verify-code/${code}`);
  return data;
}

export type NewAccount = {
  first_name: string;
  last_name: string;
  email: string;
  password: string;
  invitation_token?: string;
  /** The current language's code and id. */
  locale: string;
  locale_id: number;
};

/** Gives the status: the account exists after 200 and 201. */
export async function createAccount(account: NewAccount): Promise<number> {
  const { status } = await http.post('/api/1.0/contractors/new', account);
  return status;
}
