/*
 * Connects the routes for payments and payouts to the functions that work out the answers. The
 * routes here first find the account behind the request and pass on its id, which limits the
 * answer to that cleaner's own data. The CSV download is a page of the web site instead, which
 * hands over the account and the query itself. At the end, the related groups of routes and the
 * event for customers' payments are registered.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { customersPay } from './customersPay';
import { csvOf, historyPage } from './history';
import { invitesToPay } from './invitesToPay';
import { payoutAccount } from './payoutAccount';
import { detailsOf, scheduleOf } from './payouts';

type Query = Record<string, string | string[] | undefined>;

/** Payments and payouts, all derived from the ledger. */
export function payments(fastify: FastifyInstance, sandbox: Sandbox) {
  const base = '/api/3.0/contractors';

  fastify.get(`${base}/payouts-schedule`, (request) => scheduleOf(sandbox.world, accountOf(sandbox.world, request).id));
  fastify.get<{ Querystring: Query }>(`${base}/paginated-payouts-history`, (request) =>
    historyPage(sandbox.world, accountOf(sandbox.world, request).id, request.query),
  );
  fastify.get<{ Params: { id: string } }>(`${base}/payments/get-payout-details/:id`, (request) =>
    detailsOf(sandbox.world, accountOf(sandbox.world, request).id, request.params.id),
  );
  fastify.get<{ Querystring: { query?: string } }>('/api/3.0/cleaner/properties', (request) => {
    const { ledger, properties } = sandbox.world;
    const { id } = accountOf(sandbox.world, request);
    // A property counts as the cleaner's own once the ledger has an entry for it. The set merges
    // repeated jobs at the same home.
    const own = new Set(ledger.filter(({ cleanerId }) => cleanerId === id).map(({ propertyId }) => propertyId));
    const search = request.query.query?.toLowerCase() ?? '';
    return properties
      .filter((property) => own.has(property.id) && property.alias.toLowerCase().includes(search))
      .map(({ id, alias }) => ({ id, alias }));
  });
  // Uses the same filters as the history route, because `csvOf` and `historyPage` share
  // `findPayments`.
  sandbox.webSite.add('/payments/logs/cleaner/csv', {
    title: 'Payments',
    send: (reply, { id }, query) =>
      reply
        .type('text/csv; charset=utf-8')
        .header('content-disposition', 'attachment; filename="payments.csv"')
        .send(csvOf(sandbox.world, id, Object.fromEntries(query))),
  });

  // Defines the event that `schedulePayment` queues, so it is needed even though it adds no route.
  customersPay(sandbox);
  payoutAccount(fastify, sandbox);
  invitesToPay(fastify, sandbox);
}
