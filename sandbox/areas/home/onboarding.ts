import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';

const reasons = ['A host invited me', 'Search engine', 'Social media', 'A friend or colleague', 'Something else'];

/** First questions to a new cleaner. Answering them ends the onboarding for good. */
export function onboarding(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.get('/api/3.0/about-us/list', () => ({ data: { reasonsList: reasons.map((title, i) => ({ id: i + 1, title })) } }));
  fastify.post('/api/3.0/contractors/save-onboarding-informations', (request) => {
    accountOf(sandbox.world, request).contractor.completed_onboarding = true;
    return {};
  });
}
