import { http, path } from './http';
import type { ProjectType } from './projects';

/** An invitation that the customer hasn't accepted yet. */
export type Invite = {
  id: number;
  name: string;
  email?: string | null;
  phone_number?: string | null;
  invitation_token: string;
  /** What the cleaner will do for this customer. */
  project_types: Pick<ProjectType, 'translated_key'>[];
};

export async function fetchInvites(): Promise<Invite[]> {
  const { data } = await http.get<{ data: { items: Invite[] } }>('/api/3.0/contractors/invites');
  return data.data.items;
}

export async function sendInviteAgain(id: number): Promise<void> {
  await http.get(path`/api/3.0/contractors/invites/${id}/resend`);
}

export async function deleteInvite(id: number): Promise<void> {
  await http.delete(path`/api/3.0/contractors/invites/${id}`);
}

/** Accepts what a customer has sent to the cleaner. */
export async function takeInvite(invitation_token: string): Promise<void> {
  await http.post('/api/3.0/contractors/invites/accept-invite', { invitation_token });
}
