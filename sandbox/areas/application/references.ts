/*
 * Collects references for an application: the cleaner names former customers, each of them is sent
 * a link, and opening it marks the reference as completed and schedules a review. The requests
 * live in the account, and the route behind the link finds them by account id and reference id.
 * Sending the list also puts the application into its final step.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { sendWebPage } from '../../webSite';
import type { Account } from '../accounts';
import type { ReferenceRequest } from './record';
import { askReviewers } from './reviewers';

/**
 * What the app sends for one person. `review_text` goes into the message and isn't kept in the
 * `ReferenceRequest`.
 */
type Reference = { contact_name: string; contact_information: string; contact_type: 'phone' | 'email'; review_text: string };

/** Requests references from former customers. Each gets a link in the outbox; opening it counts as the reply. */
export function references(fastify: FastifyInstance, sandbox: Sandbox) {
  const ask = (account: Account, { id, contact_information: to }: ReferenceRequest, host: string, text: string) => {
    // Contains the account id too, because reference ids are counted separately in each account.
    const link = `http://${host}/references/${account.id}/${id}`;
    // The channel is derived from the address itself, as the contact type isn't stored and a
    // reminder has to work without it.
    sandbox.send({ to, kind: to.includes('@') ? 'email' : 'sms', text: `${text} ${link}`, link });
  };

  fastify.post<{ Body: { references?: Record<string, Reference> } }>('/api/3.0/marketplace-application/references', (request, reply) => {
    const account = accountOf(sandbox.world, request);
    const asked = Object.values(request.body.references ?? {});
    // A phone number needs a space after the country code: '+1 3055550142' passes, but
    // '+13055550142' and '+1 305' don't.
    const isReachable = ({ contact_type, contact_information: to }: Reference) =>
      contact_type === 'email' ? to.includes('@') : /^\+\d+ \d{4,}$/.test(to);
    // One bad entry rejects the whole list before anything is stored or sent. The length is
    // checked separately because `every` is true for an empty list.
    if (asked.length === 0 || !asked.every(isReachable))
      return reply.code(422).send({ message: 'Please check how your references can be reached.' });

    for (const { contact_name, contact_information, review_text } of asked) {
      // One above the highest id, and 1 for an empty list thanks to the 0. Each reference is
      // pushed before the next round, so several in one request get different ids.
      const id = Math.max(0, ...account.referenceRequests.map((one) => one.id)) + 1;
      const reference: ReferenceRequest = { id, contact_name, contact_information, completed: 0 };
      account.referenceRequests.push(reference);
      ask(account, reference, request.host, review_text);
    }
    Object.assign(account.application, { personal_information_step: 5, personal_information_status: 1 });
    return {};
  });

  fastify.get('/api/3.0/contractor-references', (request) => ({ data: { items: accountOf(sandbox.world, request).referenceRequests } }));
  fastify.delete<{ Params: { id: string } }>('/api/3.0/contractor-references/:id', (request) => {
    const account = accountOf(sandbox.world, request);
    // The id in the path is text and has to become a number to match. An unknown id changes
    // nothing.
    account.referenceRequests = account.referenceRequests.filter(({ id }) => id !== Number(request.params.id));
    return {};
  });
  fastify.get<{ Params: { id: string } }>('/api/3.0/marketplace-application/remind-reference/:id', (request, reply) => {
    const account = accountOf(sandbox.world, request);
    const reference = account.referenceRequests.find(({ id }) => id === Number(request.params.id));
    if (!reference) return reply.code(404).send({});
    // Uses the stored reference again, so the reminder carries the same link as the first message.
    ask(account, reference, request.host, `${account.contractor.first_name} still hopes for your answer.`);
    return {};
  });

  fastify.get<{ Params: { accountId: string; id: string } }>('/references/:accountId/:id', ({ params }, reply) => {
    // The account comes from the path instead of `accountOf`, since the reader is a former
    // customer and not the cleaner.
    const account = sandbox.world.accounts.find(({ id }) => id === Number(params.accountId));
    const reference = account?.referenceRequests.find(({ id }) => id === Number(params.id));
    if (!account || !reference) return sendWebPage(reply, 'This link is no longer valid');
    // Has to come before the next line: opening the link a second time shows the thanks again but
    // schedules no further review.
    if (!reference.completed) askReviewers(sandbox, account);
    reference.completed = 1;
    return sendWebPage(reply, `Thank you for recommending ${account.contractor.first_name}`);
  });
}
