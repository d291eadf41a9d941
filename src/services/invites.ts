import { sendOnce } from '../utils/sendOnce';
import { type ErrorHandling, http, path } from './http';
import type { ProjectType } from './projects';

/** Invitation that the customer hasn't accepted yet. */
export type Invite = {
  id: number;
  name: string;
  email?: string | null;
  phone_number?: string | null;
  invitation_token: string | null;
  project_types: Pick<ProjectType, 'translated_key'>[] | null;
};

export type InviteChannel = 'sms' | 'whatsapp' | 'email';

type Invitation = {
  name: string;
  custom_message: string;
  sms?: string;
  email?: string;
  phone_number?: string;
  project_types?: number[];
};

/** Invites one of the cleaner's customers to Zelmo, without duplicates. */
export async function inviteCustomer(channel: InviteChannel, invitation: Invitation, config?: ErrorHandling): Promise<void> {
  const { email, phone_number = '' } = invitation;
  const send = () => http.post(path`/api/3.0/invites/${channel}/new/customer`, invitation, config);
  const isInvited = async () =>
    (await fetchInvites(config)).some((invite) =>
      email ? invite.email?.toLowerCase() === email.toLowerCase() : isSameNumber(invite.phone_number, phone_number),
    );
  await sendOnce(`invitation of ${email || phone_number}`, send, isInvited, invitation);
}

/** The server stores a number with its country code, even if it was sent without one. */
const isSameNumber = (stored: Invite['phone_number'], sent: string) => digitsOf(stored ?? '').endsWith(digitsOf(sent));

const digitsOf = (phone: string) => phone.replace(/\D/g, '');

export async function fetchInvites(config?: ErrorHandling): Promise<Invite[]> {
  const { data } = await http.get<{ data: { items: Invite[] } }>('/api/3.0/contractors/invites', {
    answer: 'record',
    lists: ['data.items'],
    ...config,
  });
  return data.data.items;
}

/** Sends an invitation again. A retry after a lost response may send it twice, because nothing shows whether it has arrived. */
export async function sendInviteAgain(id: number): Promise<void> {
  const send = () => http.get(path`/api/3.0/contractors/invites/${id}/resend`);
  await sendOnce(`invitation ${id} again`, send, async () => false);
}

export async function deleteInvite(id: number): Promise<void> {
  const isDeleted = async () => !(await fetchInvites()).some((invite) => invite.id === id);
  await sendOnce(`end of invitation ${id}`, () => http.delete(path`/api/3.0/contractors/invites/${id}`), isDeleted);
}

/** Accepts a customer's invitation. */
export async function takeInvite(invitation_token: string): Promise<void> {
  await http.post('/api/3.0/contractors/invites/accept-invite', { invitation_token });
}
