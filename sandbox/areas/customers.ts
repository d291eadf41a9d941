/*
 * Serves a fixed list of two customers, which a search narrows by any part of the name.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';

export const customersWorld = () => ({
  customers: [
    { id: 301, user_id: 2301, name: 'Olivia Bennett', email: 'olivia@example.com', image_url: '/pictures/Olivia-Bennett.svg' },
    { id: 302, user_id: 2302, name: 'Noah Fischer', email: 'noah@example.com', image_url: '/pictures/Noah-Fischer.svg' },
  ],
});

export function customers(platform: FastifyInstance, sandbox: Sandbox) {
  platform.get<{ Querystring: { query?: string } }>('/api/3.0/contractors/customers', ({ query }) => {
    // The search and the names are both lowercased, so `FISCH` finds Noah Fischer.
    const search = query.query?.toLowerCase() ?? '';
    return { data: { items: sandbox.world.customers.filter(({ name }) => name.toLowerCase().includes(search)) } };
  });
}
