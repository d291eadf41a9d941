import { sendOnce } from '../utils/sendOnce';
import { http } from './http';

const base = '/api/3.0/contractors/payments';

/** Path of the list of customers who aren't invited yet and don't pay through Zelmo. */
export const customersToInvitePath = `${base}/customers`;

export type CustomerToInvite = { id: number; first_name: string; last_name: string };

type Config = { errorHandle?: boolean };

export async function fetchCustomersToInvite(config?: Config): Promise<CustomerToInvite[]> {
  const { data } = await http.get<{ data: { items: CustomerToInvite[] } }>(customersToInvitePath, {
    answer: 'record',
    // The list is required, because an empty one has a meaning: all customers are invited, or there are none.
    lists: ['data.items'],
    ...config,
  });
  return data.data.items;
}

/** Customer whom the cleaner has asked to pay through Zelmo. */
export type InviteToPay = { id: number; customerFirstName: string; customerLastName: string | null; customerEmail: string };

export async function fetchInvitationsSent(config?: Config): Promise<InviteToPay[]> {
  const { data } = await http.get<{ data?: { items?: InviteToPay[] } }>(`${base}/customer-autopay-invites`, {
    answer: 'record',
    ...config,
  });
  return data.data?.items ?? [];
}

export async function sendInvitesToPay(customerIds: readonly number[], message: string): Promise<void> {
  const send = () => http.post(`${base}/invite-customers`, { customers: customerIds.map((id) => ({ id })), message });
  const areInvited = async () => !(await fetchCustomersToInvite()).some(({ id }) => customerIds.includes(id));
  await sendOnce(`invitations to pay of ${customerIds}`, send, areInvited, message);
}

/** Sends an invitation again. A retry after a lost response may send it twice, because nothing shows whether it has arrived. */
export async function resendInviteToPay(inviteId: number): Promise<void> {
  const send = () => http.post(`${base}/resend-autopay-invite`, { invite_id: inviteId });
  await sendOnce(`invitation to pay ${inviteId} again`, send, async () => false);
}

export async function cancelInviteToPay(inviteId: number): Promise<void> {
  const cancel = () => http.delete(`${base}/cancel-autopay-invite`, { params: { invite_id: inviteId } });
  const isCanceled = async () => !(await fetchInvitationsSent()).some(({ id }) => id === inviteId);
  await sendOnce(`end of invitation to pay ${inviteId}`, cancel, isCanceled);
}
