/*
 * Registers the routes for projects, with the list of project types answered right here. All parts
 * get the same sandbox, so what one of them changes in the world is what the others read
 * afterwards.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { answers } from './answers';
import { checklist } from './checklist';
import { crew } from './crew';
import { details } from './details';
import { job } from './job';
import { lists } from './lists';
import { problemReports } from './problemReports';
import { reimbursements } from './reimbursements';

export { projectsWorld } from './world';

export function projects(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.get('/api/3.0/project-types', () => ({ data: { items: sandbox.world.projectTypes } }));
  for (const part of [lists, answers, details, job, checklist, crew, problemReports, reimbursements]) part(fastify, sandbox);
}
