/*
 * Lets cleaners ask their customers to pay through Zelmo, and list, resend or cancel these
 * invitations. The invitations in the world are the only state: creating one takes the customer
 * off the list of those who can be invited, and cancelling it can put them back. Customers have
 * two ids here. The app chooses them by `id`, while invitations store the `userId`, which
 * `customerOf` looks up.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import type { World } from '../../world';
import { customerOf, nameOf } from '../customers';

/** Invitation to a customer to pay through Zelmo. */
export type InviteToPay = { id: number; cleanerId: number; customerId: number; message: string };

/**
 * Gives each world its own empty list, typed so that invitations can be added later.
 */
export const invitesToPayWorld = () => ({ invitesToPay: [] as InviteToPay[] });

/** Returns the customers who haven't been invited yet and don't pay through Zelmo. */
function invitable(world: World, cleanerId: number) {
  // An invitation by another cleaner doesn't count, so two cleaners can invite the same customer.
  const asked = world.invitesToPay.filter((invite) => invite.cleanerId === cleanerId);
  // Entries with the status 'paid' don't count as payments through Zelmo, so a customer who only
  // has such entries can still be invited.
  const paid = world.ledger.filter((entry) => entry.cleanerId === cleanerId && entry.status !== 'paid');
  // Merges both groups into one set, since either reason is enough to leave a customer out.
  const known = new Set([...asked, ...paid].map(({ customerId }) => customerId));
  return world.connections
    .filter((one) => one.cleanerId === cleanerId && !one.fromMarketplace && !known.has(one.customerId))
    .map(({ customerId }) => customerOf(world, customerId));
}

export function invitesToPay(fastify: FastifyInstance, sandbox: Sandbox) {
  const base = '/api/3.0/contractors/payments';
  const ownId = (request: FastifyRequest) => accountOf(sandbox.world, request).id;
  // The id arrives as text in a query and as a number in a body, hence `Number`. A missing id
  // becomes NaN and matches nothing. Another cleaner's invitation is treated as not found, so both
  // callers answer 404.
  const inviteOf = (request: FastifyRequest, id: unknown) =>
    sandbox.world.invitesToPay.find((invite) => invite.id === Number(id) && invite.cleanerId === ownId(request));
  // Shared by inviting and resending, so a repeated message has the same text as the first.
  const tell = ({ customerId, message }: InviteToPay) =>
    sandbox.send({ to: customerOf(sandbox.world, customerId).email, kind: 'invitation to pay', text: message });

  fastify.get<{ Querystring: { query?: string } }>(`${base}/customers`, (request) => {
    const search = request.query.query?.toLowerCase() ?? '';
    const items = invitable(sandbox.world, ownId(request))
      .filter((customer) => nameOf(customer).toLowerCase().includes(search))
      .map(({ id, firstName, lastName }) => ({ id, first_name: firstName, last_name: lastName }));
    return { data: { items } };
  });

  fastify.get(`${base}/customer-autopay-invites`, (request) => {
    const items = sandbox.world.invitesToPay
      .filter(({ cleanerId }) => cleanerId === ownId(request))
      .map(({ id, customerId }) => {
        const { firstName, lastName, email } = customerOf(sandbox.world, customerId);
        return { id, customerFirstName: firstName, customerLastName: lastName, customerEmail: email };
      });
    return { data: { items } };
  });

  fastify.post<{ Body: { customers?: { id: number }[]; message?: string } }>(`${base}/invite-customers`, (request, reply) => {
    const { customers = [], message = '' } = request.body;
    // Picks from the customers who can be invited instead of looking up the ids sent. Ids of
    // strangers or of customers already invited are dropped silently, and the request only fails
    // if none are left.
    const chosen = invitable(sandbox.world, ownId(request)).filter(({ id }) => customers.some((one) => one.id === id));
    if (chosen.length === 0) return reply.code(422).send({ message: 'Choose at least one customer.' });
    for (const { userId } of chosen) {
      // Worked out again for each customer, because the previous round has added an invitation.
      // The first id is 6001.
      const id = 1 + Math.max(6000, ...sandbox.world.invitesToPay.map((invite) => invite.id));
      const invite = { id, cleanerId: ownId(request), customerId: userId, message };
      sandbox.world.invitesToPay.push(invite);
      tell(invite);
    }
    return { message: 'Sent.' };
  });

  fastify.post<{ Body: { invite_id?: number } }>(`${base}/resend-autopay-invite`, (request, reply) => {
    const invite = inviteOf(request, request.body.invite_id);
    if (!invite) return reply.code(404).send({});
    tell(invite);
    return {};
  });

  fastify.delete<{ Querystring: { invite_id?: string } }>(`${base}/cancel-autopay-invite`, (request, reply) => {
    const invite = inviteOf(request, request.query.invite_id);
    if (!invite) return reply.code(404).send({});
    // Puts a new array in place of the old one, so other code has to read the list from the world
    // each time and not hold on to it.
    sandbox.world.invitesToPay = sandbox.world.invitesToPay.filter((one) => one !== invite);
    return {};
  });
}
