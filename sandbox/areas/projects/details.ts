import type { FastifyInstance, FastifyReply } from 'fastify';
import type { InventoryItem } from '../../../src/services/job';
import type { Sandbox } from '../../sandbox';
import type { Project } from './project';
import { recordOf } from './record';
import { accessOf } from './stays';
import { checklistOf, inventoryOf } from './work';

type OneProject = { Params: { id: string }; Querystring: { deleted?: string } };

/** One project, with what is to be done there. */
export function details(platform: FastifyInstance, sandbox: Sandbox) {
  const byNumber = (id: string) => sandbox.world.projects.find((one) => one.id === Number(id));
  const byAssignment = (id: string) => sandbox.world.projects.find(({ assignmentId }) => assignmentId === Number(id));
  const byOffer = (id: string) => sandbox.world.projects.find(({ offerId, assignmentId }) => offerId === Number(id) && !assignmentId);
  const answer = (project: Project | undefined, deleted: string | undefined, reply: FastifyReply) =>
    project && (!project.deletedAt || project.completedAt || deleted === 'true')
      ? recordOf(sandbox.world, project)
      : reply.code(404).send({});

  platform.get<OneProject>('/api/3.0/contractors/assignments/:id', ({ params, query }, reply) =>
    answer(byAssignment(params.id), query.deleted, reply),
  );

  platform.get<OneProject>('/api/3.0/contractors/project-offers/:id', ({ params, query }, reply) =>
    answer(byOffer(params.id), query.deleted, reply),
  );

  platform.get<OneProject>('/api/3.0/contractors/project-offers/project/:id', ({ params }, reply) => {
    const project = byNumber(params.id);
    if (!project) return reply.code(404).send({});
    return { data: { assignment_id: project.assignmentId, offer_id: project.offerId } };
  });

  platform.get<OneProject>('/api/3.0/contractors/assignments/project/:id/checklist', ({ params }, reply) => {
    const project = byNumber(params.id);
    if (!project) return reply.code(404).send({});
    return { title: recordOf(sandbox.world, project).checklistTitle, checklistItems: checklistOf(sandbox.world, project) };
  });

  platform.get<OneProject>('/api/3.0/accounts/inventories/reports/:id', ({ params }, reply) => {
    const project = byNumber(params.id);
    return project ? inventoryOf(sandbox.world, project) : reply.code(404).send({});
  });

  platform.post<OneProject & { Body: { items: InventoryItem[] } }>(
    '/api/3.0/accounts/inventories/reports/:id',
    ({ params, body }, reply) => {
      const project = byNumber(params.id);
      if (!project) return reply.code(404).send({});
      for (const item of inventoryOf(sandbox.world, project)) {
        const reported = body.items.find(({ id }) => id === item.id);
        if (reported) item.quantity = reported.quantity;
      }
      return {};
    },
  );

  /** A key waits in its store but while a cleaner works in the home. */
  platform.get<{ Params: { listing: string } }>('/api/3.0/property-access/availability/KEYNEST/:listing', ({ params }, reply) => {
    const property = sandbox.world.properties.find(({ keyNestListing }) => keyNestListing === params.listing);
    if (!property) return reply.code(404).send({});
    const isTaken = sandbox.world.projects.some(
      ({ propertyId, startedAt, completedAt }) => propertyId === property.id && startedAt && !completedAt,
    );
    return { isAvailable: !isTaken, lastUser: 'Sofia Alvarez', storeData: JSON.parse(accessOf(property)?.extra_data ?? '{}') };
  });
}
