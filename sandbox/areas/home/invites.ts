/*
 * Handles invitations in both directions. Those from a cleaner to a customer are kept in
 * `sentInvites`, where they can be listed, sent again and deleted. Those that a cleaner accepts by
 * code come from `invitations`, a separate list, and turn into a connection with the customer.
 * Both lists belong to the world and hold the entries of all cleaners, so the routes that list or
 * accept compare them with the account of the request.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { connect } from '../customers';

/** Invitation from a cleaner to a customer who hasn't responded yet. */
export type SentInvite = {
  id: number;
  cleanerId: number;
  name: string;
  email: string;
  phone: string;
  message: string;
  projectTypes: number[];
};

export const invitesWorld = () => ({ sentInvites: [] as SentInvite[] });

type Invitation = { name: string; email?: string; phone_number?: string; custom_message?: string; project_types?: number[] };
type One = { Params: { id: string } };

export function invites(fastify: FastifyInstance, sandbox: Sandbox) {
  const base = '/api/3.0/contractors/invites';

  // A missing address is stored as an empty text and not as null, hence `||`: with `??` the phone
  // number would never be used.
  const send = ({ name, email, phone, message }: SentInvite, kind: string) =>
    sandbox.send({ to: email || phone, kind, text: `Dear ${name}, ${message}` });

  /** Whether the customer has sent an offer in the marketplace. Then the two have to agree there, not by invitation. */
  const hasRecentOffer = (cleanerId: number, contact: string) => {
    const { customers, offers, properties } = sandbox.world;
    const host = customers.find(({ email, phone }) => email === contact || phone === contact);
    // If no customer has this contact, `host` is undefined, no property matches and the answer is
    // false, so strangers can be invited.
    const homes = properties.filter(({ ownerId }) => ownerId === host?.userId).map(({ id }) => id);
    return offers.some((one) => one.cleanerId === cleanerId && homes.includes(one.propertyId));
  };

  fastify.post<{ Params: { channel: string }; Body: Invitation }>('/api/3.0/invites/:channel/new/customer', (request, reply) => {
    const { name, email = '', phone_number = '', custom_message = '', project_types = [1] } = request.body;
    const { id: cleanerId } = accountOf(sandbox.world, request);
    // Comes before anything is stored or sent, so a refused invitation leaves no trace in the
    // list.
    if (hasRecentOffer(cleanerId, email || phone_number)) {
      const message = `${name} has sent you an offer in the Marketplace, so you can't invite them here.`;
      return reply.code(422).send({ message, errorCode: 'recent_offer' });
    }
    const { sentInvites } = sandbox.world;
    // The first invitation gets 801, and with 801 and 803 in the list the next is 804. The 800
    // also covers the empty list, for which `Math.max` alone would return -Infinity.
    const id = Math.max(800, ...sentInvites.map((one) => one.id)) + 1;
    const invite = { id, cleanerId, name, email, phone: phone_number, message: custom_message, projectTypes: project_types };
    sentInvites.push(invite);
    send(invite, request.params.channel);
    return {};
  });

  fastify.get(base, (request) => {
    const { sentInvites, projectTypes } = sandbox.world;
    const { id: own } = accountOf(sandbox.world, request);
    // The token is derived from the id, not stored: invitation 801 gets 100,000 + 801 × 731 =
    // 685531. Types come in the order of the world's list, and ids unknown there drop out.
    const items = sentInvites
      .filter(({ cleanerId }) => cleanerId === own)
      .map(({ id, name, email, phone, projectTypes: ids }) => ({
        id,
        name,
        email,
        phone_number: phone,
        invitation_token: String(100_000 + id * 731),
        project_types: projectTypes.filter((type) => ids.includes(type.id)),
      }));
    return { data: { items } };
  });
  fastify.get<One>(`${base}/:id/resend`, ({ params }, reply) => {
    const invite = sandbox.world.sentInvites.find(({ id }) => id === Number(params.id));
    if (!invite) return reply.code(404).send({});
    // The original channel isn't stored, so it is chosen anew: an invitation with both contacts
    // goes out by e-mail.
    send(invite, invite.email ? 'email' : 'sms');
    return {};
  });
  fastify.delete<One>(`${base}/:id`, ({ params }) => {
    sandbox.world.sentInvites = sandbox.world.sentInvites.filter(({ id }) => id !== Number(params.id));
    return {};
  });
  fastify.post<{ Body: { invitation_token: string } }>(`${base}/accept-invite`, (request, reply) => {
    const { world } = sandbox;
    const { id, email } = accountOf(world, request);
    // The code alone isn't enough, as the invitation must also be addressed to the account's own
    // e-mail.
    const accepted = world.invitations.find((one) => one.code === request.body.invitation_token && one.email === email);
    if (!accepted) return reply.code(422).send({ message: 'This invitation code is not valid.' });
    connect(world, id, accepted.customerId, false);
    // Makes the code good for one use: a second attempt finds nothing and gets the 422 above.
    world.invitations = world.invitations.filter((one) => one !== accepted);
    return {};
  });
}
