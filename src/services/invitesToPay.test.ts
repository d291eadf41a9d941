/*
 * Loses the response to sending or cancelling, and checks that the list loaded afterwards decides
 * the outcome. Sending looks at the customers who can still be invited, cancelling at the
 * invitations already sent.
 */
import { answerRequests } from './answerRequests';
import { cancelInviteToPay, sendInvitesToPay } from './invitesToPay';

const base = '/api/3.0/contractors/payments';
const [send, cancel] = [`POST ${base}/invite-customers`, `DELETE ${base}/cancel-autopay-invite`];
const [invitable, sent] = [`GET ${base}/customers`, `GET ${base}/customer-autopay-invites`];

// Sending goes to customers 1 and 2, so a listed 7 is no recipient but 2 is; cancelling is for
// invitation 9.
test.each([
  ['counts as sent if no recipient can be invited again', send, invitable, [{ id: 7 }], true],
  ['is an error if a recipient can still be invited', send, invitable, [{ id: 2 }], false],
  ['counts as cancelled if the invitation is gone', cancel, sent, [{ id: 8 }], true],
  ['is an error if the invitation still exists', cancel, sent, [{ id: 9 }], false],
])('a lost response %s', async (_, request, list, items, isDone) => {
  answerRequests({ [request]: 'no connection', [list]: { data: { data: { items } } } });
  const doing = request === send ? sendInvitesToPay([1, 2], 'Hi') : cancelInviteToPay(9);
  // Awaiting `doing` is itself the check for success, since a rejection fails the test.
  await (isDone ? doing : expect(doing).rejects.toThrow('Network Error'));
});
