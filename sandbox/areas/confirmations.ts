/*
 * Confirms email addresses and phone numbers in two steps: one request sends out a secret, and a
 * second one trades it for the change. The secret carries the account and the destination, so the
 * account keeps its old data until the secret is used. An email secret is a link that opens a web
 * page, while a phone code is posted back by the account that asked for it. The other routes show
 * the terms and store the marketing consent.
 */
import type { FastifyInstance } from 'fastify';
import { findSecret, giveCode, giveLinkToken, maySendTo, useUpSecret } from '../oneTimeSecrets';
import type { Sandbox } from '../sandbox';
import { accountOf } from '../session';
import { sendWebPage } from '../webSite';

export function confirmations(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.post<{ Body: { email: string } }>('/api/3.0/email-confirmation/send-email', (request, reply) => {
    const { world } = sandbox;
    const { id } = accountOf(world, request);
    const to = request.body.email;
    // The caller's own account is left out, so confirming the current address again is possible.
    if (world.accounts.some((one) => one.email === to && one.id !== id))
      return reply.code(400).send({ message: 'This email address is already used by another account.' });
    // The token is tied to the address as well as the account, because the link's handler takes
    // the new address from it.
    const token = giveLinkToken(world, { purpose: 'e-mail', accountId: id, to });
    const link = `${request.protocol}://${request.host}/confirm-email/${token}`;
    sandbox.send({ to, kind: 'email', text: `Confirm your email address: ${link}`, link });
    return {};
  });
  fastify.get<{ Params: { token: string } }>('/confirm-email/:token', ({ params }, reply) => {
    const used = useUpSecret(sandbox.world, 'e-mail', params.token);
    const account = sandbox.world.accounts.find(({ id }) => id === used?.accountId);
    // Without a secret, no account id matches either, so both cases end on the same page.
    if (!used || !account) return sendWebPage(reply, 'This link is no longer valid');
    // Both copies of the address change together, since the check for duplicates reads the one on
    // the account.
    account.email = used.to;
    Object.assign(account.contractor, { email: used.to, emailConfirmed: true });
    // Emitted after the change, so a listener that reads the account finds the new address.
    sandbox.emit(`email-confirmed:${account.contractor.encrypted_user_id}`, { newEmail: used.to });
    return sendWebPage(reply, 'Your email address is confirmed');
  });

  fastify.post<{ Body: { phone_number: string } }>('/api/3.0/phone-confirmation/send', (request, reply) => {
    const { world } = sandbox;
    const { id } = accountOf(world, request);
    const to = request.body.phone_number;
    if (world.accounts.some(({ contractor }) => contractor.phoneNumber === to && contractor.id !== id)) return reply.code(400).send({});
    // Checked before a code is made, so a refused request doesn't create one.
    if (!maySendTo(world, 'phone', to)) return reply.code(429).send({ message: 'Too many codes were sent to this number today.' });
    const code = giveCode(world, { purpose: 'phone', accountId: id, to });
    sandbox.send({ to, kind: 'sms', text: `Your Zelmo confirmation code is ${code}.`, code });
    return {};
  });
  fastify.post<{ Body: { 'confirmation-token': string } }>('/api/3.0/phone-confirmation/confirm', (request, reply) => {
    const { id, contractor } = accountOf(sandbox.world, request);
    const code = request.body['confirmation-token'];
    // The code is used up only after its owner matches. An unknown code gives undefined and fails
    // the same comparison.
    if (findSecret(sandbox.world, 'phone', code)?.accountId !== id) return reply.code(422).send({});
    // The number comes from the secret, so the account gets the one that the code was sent to.
    contractor.phoneNumber = useUpSecret(sandbox.world, 'phone', code)?.to ?? '';
    contractor.phoneConfirmed = true;
    return {};
  });

  fastify.get('/terms-of-service', (_request, reply) => sendWebPage(reply, 'Terms of Service'));

  type Consent = { is_sms_marketing_enabled: boolean };
  fastify.get('/api/3.0/legal/sms-marketing', (request) => ({
    data: { is_sms_marketing_enabled: accountOf(sandbox.world, request).wantsMarketingMessages },
  }));
  fastify.post<{ Body: Consent }>('/api/3.0/legal/update-sms-marketing', (request) => {
    accountOf(sandbox.world, request).wantsMarketingMessages = request.body.is_sms_marketing_enabled;
    return {};
  });
  fastify.post<{ Body: Consent }>('/api/3.0/legal/accept-terms-of-service', (request) => {
    const account = accountOf(sandbox.world, request);
    // Accepting the terms stores the marketing choice as well, including a refusal.
    account.wantsMarketingMessages = request.body.is_sms_marketing_enabled;
    account.contractor.has_accepted_terms_of_service = true;
    return {};
  });
}
