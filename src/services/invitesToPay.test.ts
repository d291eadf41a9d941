import { answerRequests } from './answerRequests';
import { cancelInviteToPay, sendInvitesToPay } from './invitesToPay';

const base = '/api/3.0/contractors/payments';
const [send, cancel] = [`POST ${base}/invite-customers`, `DELETE ${base}/cancel-autopay-invite`];
const [invitable, sent] = [`GET ${base}/customers`, `GET ${base}/customer-autopay-invites`];

test.each([
  ['an invitation has gone out when nobody of it can be invited any more', send, invitable, [{ id: 7 }], true],
  ['an invitation has not gone out while one can', send, invitable, [{ id: 2 }], false],
  ['a cancelled one is gone', cancel, sent, [{ id: 8 }], true],
  ['one that still stands is not cancelled', cancel, sent, [{ id: 9 }], false],
])('without an answer %s', async (_, request, list, items, isDone) => {
  answerRequests({ [request]: 'no connection', [list]: { data: { data: { items } } } });
  const doing = request === send ? sendInvitesToPay([1, 2], 'Hi') : cancelInviteToPay(9);
  await (isDone ? doing : expect(doing).rejects.toThrow('Network Error'));
});
