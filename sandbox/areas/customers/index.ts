/*
 * Lists the signed-in cleaner's customers and switches whether one of them may assign projects
 * without asking. The list starts from the connections, joins each with its person and adds the
 * homes with their prices. The routes for price requests and reviews are registered from here too,
 * and their starting data is merged into one object.
 */
import type { FastifyInstance } from 'fastify';
import type { Customer as CustomerAnswer } from '../../../src/services/customers';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { dateWithYear } from '../../times';
import { homesOf } from './homes';
import { connectionOf, customerOf, nameOf, peopleWorld, pictureOf } from './people';
import { priceRequests, priceRequestsWorld } from './priceRequests';
import { reviews, reviewsWorld } from './reviews';

export { connect, connectionOf, customerOf, manyCustomers, nameOf, pictureOf } from './people';
export { askForReviews } from './reviews';

/**
 * The parts are spread into one flat object, so their keys must differ, or a later part would
 * replace an earlier one's data.
 */
export const customersWorld = () => ({ ...peopleWorld(), ...priceRequestsWorld(), ...reviewsWorld() });

export function customers(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.get<{ Querystring: { query?: string } }>('/api/3.0/contractors/customers', (request) => {
    const { world } = sandbox;
    const own = accountOf(world, request).id;
    const search = request.query.query?.toLowerCase() ?? '';
    // Every connection must point to an existing customer: `customerOf` throws otherwise, and the
    // whole list fails. The search runs on the full name, so `olivia b` finds Olivia Bennett.
    const items = world.connections
      .filter(({ cleanerId }) => cleanerId === own)
      .map((one) => ({ ...one, person: customerOf(world, one.customerId) }))
      .filter(({ person }) => nameOf(person).toLowerCase().includes(search))
      .map(
        ({ person, since, fromMarketplace, canForceAssign }): CustomerAnswer => ({
          id: person.id,
          user_id: person.userId,
          first_name: person.firstName,
          last_name: person.lastName,
          full_name: nameOf(person),
          image_full_url: pictureOf(person),
          can_force_assign: canForceAssign,
          from_marketplace: fromMarketplace,
          rating: person.rating,
          connected_since: dateWithYear(since),
          properties: homesOf(world, own, person.userId),
        }),
      );
    return { data: { items } };
  });

  type Switch = { Params: { id: string; isEnabled: string } };
  fastify.post<Switch>('/api/3.0/contractors/customers/force-assign/:id/:isEnabled', (request, reply) => {
    const { world } = sandbox;
    const person = world.customers.find(({ id }) => id === Number(request.params.id));
    // The path has the customer's `id`, but connections refer to the `userId`, so 301 first
    // becomes 2301. An unknown customer and one without a connection both end in the 404 below.
    const connection = person && connectionOf(world, accountOf(world, request).id, person.userId);
    if (!connection) return reply.code(404).send({});
    // Path parameters are text, so exactly `true` switches this on and anything else switches it
    // off.
    connection.canForceAssign = request.params.isEnabled === 'true';
    return {};
  });

  for (const part of [priceRequests, reviews]) part(fastify, sandbox);
}
