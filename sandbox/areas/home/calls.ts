/*
 * Offers two web pages, one to book a call and one to write to support, and the routes that go
 * with the calls. Pressing the booking button writes the call into the account that pressed it,
 * and the call-info route reads it from there, so page and route share nothing but that account.
 * The feedback routes work on flags of the same account.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { at, clockOf, monthDayOf } from '../../times';

const zone = 'America/New_York';

/** Calls with Zelmo's staff, feedback about them, and the support page. */
export function calls(fastify: FastifyInstance, sandbox: Sandbox) {
  sandbox.webSite.add('/marketplace-suspension-call/mobile-calendly', {
    title: 'Call with your Account Manager',
    text: '<p>Tomorrow at 10:00 is free.</p>',
    button: {
      label: 'Book this call',
      press: (account) => {
        // Built and formatted in one zone, so that the stored date and clock time match the slot
        // in the page's text. A different slot has to be changed in both places.
        const time = at(1, '10:00', zone);
        account.suspensionCallStatus = 'SCHEDULED';
        account.suspensionCall = {
          scheduled_date: monthDayOf(time, zone),
          scheduled_time: clockOf(time, zone),
          phone_number: account.contractor.phoneNumber,
        };
      },
      message: 'canProceed',
    },
  });
  fastify.get('/api/3.0/marketplace-suspension-call-info/:id', (request) => ({
    data: { call_info: accountOf(sandbox.world, request).suspensionCall },
  }));

  const feedback = '/api/3.0/welcome-call-feedback';
  fastify.get(`${feedback}/check-already-sent`, (request) => ({
    data: { status: accountOf(sandbox.world, request).hasSentWelcomeCallFeedback },
  }));
  fastify.get(`${feedback}/check-can-remind-later`, () => ({ data: { status: true } }));
  fastify.post(`${feedback}/send-feedback`, (request) => {
    const account = accountOf(sandbox.world, request);
    // From here on `check-already-sent` answers true. The request's body isn't stored.
    account.hasSentWelcomeCallFeedback = true;
    account.contractor.welcomeCallFeedback = null;
    return { data: { status: true } };
  });
  fastify.post(`${feedback}/remind-me-later`, (request) => {
    // Postponing leaves `hasSentWelcomeCallFeedback` alone, so it doesn't count as sent.
    accountOf(sandbox.world, request).contractor.isAcceptingWelcomeCallFeedback = false;
    return {};
  });

  sandbox.webSite.add('/mobile-intercom', {
    title: 'How can we help?',
    fields: '<p><textarea name="message" rows="5" placeholder="Write to us" required></textarea></p>',
    button: {
      label: 'Send',
      press: ({ email }, _query, { message = '' }) => sandbox.send({ to: 'support', kind: 'message', text: `${email}: ${message}` }),
    },
  });
  fastify.post('/api/3.0/survicate/:event', () => ({}));
}
