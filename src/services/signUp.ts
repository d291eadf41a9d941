import { isAxiosError } from 'axios';
import type { VerifiedInvitation } from './contractor';
import { http, path } from './http';

/** Fails with 403 for a code that the platform doesn't know. */
export async function verifyCode(code: string): Promise<VerifiedInvitation> {
  const { data } = await http.get<VerifiedInvitation>(path`/api/3.0/invites/verify-code/${code}`, { answer: 'record' });
  return data;
}

/** False only when the platform says that another account has the address: a lost connection is no reason to stop somebody. */
export async function checkEmailAvailability(email: string): Promise<boolean> {
  try {
    await http.post('/api/3.0/auth/check-email', { email }, { errorHandle: false });
    return true;
  } catch (error) {
    return !isAxiosError<{ errors?: { email?: unknown } } | null>(error) || !error.response?.data?.errors?.email;
  }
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
