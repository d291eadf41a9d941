import { isAxiosError } from 'axios';
import type { VerifiedInvitation } from './contractor';
import { http, path } from './http';

/** Rejects with status 403 if the server doesn't know the code. */
export async function verifyCode(code: string): Promise<VerifiedInvitation> {
  const { data } = await http.get<VerifiedInvitation>(path`/api/3.0/invites/verify-code/${code}`, { answer: 'record' });
  return data;
}

/** Returns false only if the server reports that the address is taken. A lost connection must not stop the sign-up. */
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
  /** Code and id of the current language. */
  locale: string;
  locale_id: number;
};

/** Returns the HTTP status. 200 and 201 mean that the account was created. */
export async function createAccount(account: NewAccount): Promise<number> {
  const { status } = await http.post('/api/1.0/contractors/new', account);
  return status;
}
