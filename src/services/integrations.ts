import { readRequestError } from '../utils/requestError';
import { http } from './http';

const settings = '/api/3.0/cleaner/settings/integrations';

export type RotamintLink = { created_at: string };

/** Returns the link to Rotamint, the sibling scheduling app, or null if there is none. */
export async function fetchRotamintLink(): Promise<RotamintLink | null> {
  const { data } = await http.get<{ data?: RotamintLink | null }>('/api/3.0/cleaner/integrations/rotamint', { answer: 'record' });
  return linkOf(data.data);
}

/** Returns the linked account's e-mail address, or undefined if it can't be loaded. */
export async function fetchRotamintEmail(): Promise<string | undefined> {
  try {
    const { data } = await http.get<{ data?: { email?: string } }>(`${settings}/rotamint/get-rotamint-email`, {
      answer: 'record',
      errorHandle: false,
    });
    return data.data?.email;
  } catch {
    return undefined;
  }
}

export type ArdenicLink = { created_at: string; city: string; state: string; rate: number | string };

/** Returns the cleaner's listing in Ardenic, the sibling marketplace, or null if there is none. */
export async function fetchArdenicLink(): Promise<ArdenicLink | null> {
  const { data } = await http.get<{ data?: ArdenicLink | null }>(`${settings}/get-ardenic-data`, { answer: 'record' });
  return linkOf(data.data);
}

/** The server sends an empty record as []. */
const linkOf = <Link extends { created_at: string }>(data: Link | null | undefined) => (data?.created_at ? data : null);

/** Returns whether Rotamint already has an account with the cleaner's e-mail address. */
export async function hasRotamintAccount(): Promise<boolean> {
  const { data } = await http.get<{ data: { emailAlreadyExists: boolean } }>(`${settings}/rotamint/email-has-rotamint-account`, {
    answer: 'record',
  });
  return data.data.emailAlreadyExists;
}

/** `password` is only set for a new account. */
export type RotamintAccount = { email: string; password?: string | null };

/** Links the Rotamint account that has the cleaner's e-mail address, or creates one. Returns null if another cleaner uses the address. */
export async function createRotamintLink(): Promise<RotamintAccount | null> {
  try {
    const { data } = await http.post<{ data: RotamintAccount }>(
      `${settings}/rotamint/request-integration`,
      {},
      { answer: 'record', errorHandle: false },
    );
    return data.data;
  } catch (error) {
    if (readRequestError(error)?.status === 403) return null;
    throw error;
  }
}

/** Suggests a service that the app should integrate. */
export async function suggestPlatform(message: string): Promise<void> {
  await http.post('/api/3.0/integrations/send-request', { message });
}
