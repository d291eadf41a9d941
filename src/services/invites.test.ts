/*
 * Simulates an invitation whose response is lost, so that `inviteCustomer` must decide from the
 * listed invitations whether it arrived. A matching entry makes the call resolve; otherwise it
 * rejects.
 */
import { answerRequests } from './answerRequests';
import { inviteCustomer } from './invites';

/**
 * Has no country code: the listed 13055550199 ends with these ten digits, while 13055550198
 * doesn't.
 */
const number = { phone_number: '3055550199' };
const address = { email: 'Ruth@example.com', phone_number: '' };

test.each([
  ['sms', number, { email: '', phone_number: '+13055550199' }, true],
  ['sms', number, { email: '', phone_number: '+13055550198' }, false],
  ['email', address, { email: 'ruth@example.com', phone_number: null }, true],
  ['email', address, { email: null, phone_number: '+13055550199' }, false],
] as const)('after a lost %s response for %j, the listed invitation %j matches: %s', async (channel, contact, listed, isSent) => {
  const send = `POST /api/3.0/invites/${channel}/new/customer`;
  answerRequests({ [send]: 'no connection', 'GET /api/3.0/contractors/invites': { data: { data: { items: [listed] } } } });
  const invited = inviteCustomer(channel, { name: 'Ruth', custom_message: '', ...contact });
  // Maps resolving to true and rejecting to false, so one assertion covers both outcomes.
  expect(
    await invited.then(
      () => true,
      () => false,
    ),
  ).toBe(isSent);
});
