/*
 * Lets a cleaner request a new price for one type of project at one home, and plays the customer
 * who answers. A post stores a pending request and schedules the answer. When that is due,
 * `answer` decides by the limit in the world, reprices future projects and notifies the cleaner.
 * Answered requests stay in the list, where `requestOf` finds the latest one for the home's price
 * overview.
 */
import type { FastifyInstance } from 'fastify';
import type { PriceChangeRequest } from '../../../src/services/customers';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import type { World } from '../../world';
import { notify } from '../notifications';
import { propertyOf } from '../projects/event';
import { connectionOf, customerOf, nameOf } from './people';

/** Price that a cleaner requests for one type of project at one home. */
type PriceRequest = {
  id: number;
  cleanerId: number;
  propertyId: number;
  /**
   * Key of the project type, such as `cleaning`, and not its numeric id.
   */
  type: string;
  price: number;
  isHourly: boolean;
  message: string;
  /**
   * Starts as `pending` and is settled in `answer`. A request can be withdrawn only while it is
   * pending.
   */
  status: 'pending' | 'accepted' | 'rejected';
};

export const priceRequestsWorld = () => ({
  priceRequests: [] as PriceRequest[],
  /** Customers respond after this time, and accept prices up to the limit. */
  priceAnswers: { seconds: 30, limit: 200 },
});

const ANSWER = 'a customer answers a price request';

/** Returns the cleaner's latest request. */
export function requestOf({ priceRequests: all }: World, cleanerId: number, propertyId: number, type: string): PriceChangeRequest | null {
  // Relies on requests being appended in the order they are made, so the last match is the latest.
  const latest = all.findLast((one) => one.cleanerId === cleanerId && one.propertyId === propertyId && one.type === type);
  if (!latest) return null;
  const { id, status, price, isHourly } = latest;
  return { id, status, price_to: price, charge_type_to: isHourly ? 'HOURLY' : 'FLAT' };
}

export function priceRequests(fastify: FastifyInstance, sandbox: Sandbox) {
  sandbox.happenings.define(ANSWER, ({ requestId }) => {
    const asked = sandbox.world.priceRequests.find(({ id }) => id === requestId);
    // A request that is gone or already settled is left alone, so nobody gets a second answer to
    // it.
    if (asked?.status === 'pending') answer(sandbox.world, asked);
  });

  type Sent = { charge_type: string; price: number; message: string; project_type_id: number };
  fastify.post<{ Params: { id: string }; Body: Sent }>('/api/3.0/properties/:id/price-change-requests', (request, reply) => {
    const { world } = sandbox;
    const { charge_type, price, message, project_type_id } = request.body;
    const { id: cleanerId } = accountOf(world, request);
    const propertyId = Number(request.params.id);
    // The connection is with the owner, so the home has to be looked up before it can be checked.
    const { ownerId } = propertyOf(world, { propertyId });
    if (!connectionOf(world, cleanerId, ownerId)) return reply.code(404).send({});
    // An unknown type id counts as cleaning.
    const type = world.projectTypes.find(({ id }) => id === project_type_id)?.key ?? 'cleaning';
    // One request may be open for each cleaner, home and type. Once it is answered, accepted or
    // not, the cleaner can ask again.
    if (requestOf(world, cleanerId, propertyId, type)?.status === 'pending')
      return reply.code(422).send({ errors: { price: ['Your customer has not answered your last request yet.'] } });
    const id = 901 + world.priceRequests.length;
    const isHourly = charge_type === 'HOURLY';
    world.priceRequests.push({ id, cleanerId, propertyId, type, price, isHourly, message, status: 'pending' });
    // Passes just the id, and the handler looks up the request and its status when the time comes.
    sandbox.happenings.later(ANSWER, world.priceAnswers.seconds, { requestId: id });
    return reply.code(201).send({});
  });

  fastify.delete<{ Params: { requestId: string } }>('/api/3.0/properties/:id/price-change-requests/:requestId', ({ params }, reply) => {
    const { world } = sandbox;
    const asked = world.priceRequests.find(({ id }) => id === Number(params.requestId));
    // Also covers an id that isn't found, because its status is undefined.
    if (asked?.status !== 'pending') return reply.code(404).send({ message: 'Your customer has already answered this request.' });
    world.priceRequests = world.priceRequests.filter((one) => one !== asked);
    return {};
  });

  fastify.get('/api/3.0/pending-price-change-requests', (request) => {
    const { id } = accountOf(sandbox.world, request);
    return sandbox.world.priceRequests.filter(({ cleanerId, status }) => cleanerId === id && status === 'pending');
  });
}

/** Responds to a request. An accepted price applies to future projects. */
function answer(world: World, asked: PriceRequest) {
  const { id, cleanerId, propertyId, type, price, isHourly } = asked;
  // The limit itself is still accepted: with the default of 200, a price of 200 passes and 201 is
  // rejected. Hourly and flat prices share this limit.
  asked.status = price <= world.priceAnswers.limit ? 'accepted' : 'rejected';
  if (asked.status === 'accepted')
    for (const project of world.projects) {
      const isMeant = project.cleanerId === cleanerId && project.propertyId === propertyId && project.type === type;
      // Projects that have started or whose start has passed keep the price they had. The charge
      // type changes along with the price, since the amount means little without it.
      if (isMeant && !project.startedAt && Date.parse(project.start) > Date.now()) Object.assign(project, { price, isHourly });
    }
  const customer = customerOf(world, propertyOf(world, asked).ownerId);
  // Carries the customer's `id`, such as 301, and not the `userId` that connections use.
  const about = { customerId: customer.id, priceChangeRequestId: id, name: nameOf(customer) };
  notify(world, cleanerId, asked.status === 'accepted' ? 'priceAccepted' : 'priceRejected', about);
}
