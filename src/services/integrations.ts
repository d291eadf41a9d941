import { readRequestError } from '../utils/requestError';
import { http } from './http';

const settings = '/api/3.0/cleaner/settings/integrations';

export type RotamintLink = { created_at: string };

/** Since when the sibling scheduling app is linked; null while it isn't. */
export async function fetchRotamintLink(): Promise<RotamintLink | null> {
  const { data } = await http.get<{ data?: RotamintLink | null }>('/api/3.0/cleaner/integrations/rotamint', { answer: 'record' });
  return linkOf(data.data);
}

/** The address of the linked account; nothing when the platform doesn't tell. */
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

/** Where and at which rate the sibling marketplace lists the cleaner; null while it doesn't. */
export async function fetchArdenicLink(): Promise<ArdenicLink | null> {
  const { data } = await http.get<{ data?: ArdenicLink | null }>(`${settings}/get-ardenic-data`, { answer: 'record' });
  return linkOf(data.data);
}

/** The platform writes an empty record as []. */
const linkOf = <Link extends { created_at: string }>(data: Link | null | undefined) => (data?.created_at ? data : null);

/** Whether the cleaner's address already has an account in the scheduling app. */
export async function hasRotamintAccount(): Promise<boolean> {
  const { data } = await http.get<{ data: { emailAlreadyExists: boolean } }>(`${settings}/rotamint/email-has-rotamint-account`, {
    answer: 'record',
  });
  return data.data.emailAlreadyExists;
}

/** The password is there for a new account alone. */
export type RotamintAccount = { email: string; password?: string | null };

/** Links the account of the cleaner's address, or makes one. Gives null when the address is linked to another cleaner. */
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

/** Tells which other platform the cleaner would like to see here. */
export async function suggestPlatform(message: string): Promise<void> {
  await http.post('/api/3.0/integrations/send-request', { message });
}
