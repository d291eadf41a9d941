/*
 * Serves single projects with their checklist and inventory, and tells whether a home's key can be
 * fetched. Project lookups start from the caller's own projects, so somebody else's project looks
 * the same as one that doesn't exist. The routes differ in which number they take: an assignment
 * id, an offer id or the project's own id. Reads answer 404 through `reply`, while the inventory
 * update relies on `ownProject` to throw it.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { InventoryItem } from '../../../src/services/job';
import type { Sandbox } from '../../sandbox';
import { byAssignment, isThere, ownProject, ownProjects } from './own';
import type { Project } from './project';
import { recordOf } from './record';
import { accessOf } from './stays';
import { checklistOf, inventoryOf } from './work';

type OneProject = { Params: { id: string }; Querystring: { deleted?: string } };

export function details(fastify: FastifyInstance, sandbox: Sandbox) {
  type Asked = FastifyRequest<OneProject>;
  // Doesn't check `isThere`, so the reads that use it also find deleted projects. The inventory
  // update uses the stricter `ownProject`.
  const byNumber = (request: Asked) => ownProjects(sandbox, request).find(({ id }) => id === Number(request.params.id));
  // Finds the project first and then decides whether it may be shown. A deleted project that was
  // never completed is a 404, unless the query has `deleted=true`.
  const answer = (request: Asked, reply: FastifyReply, isMeant: (project: Project) => boolean) => {
    const project = ownProjects(sandbox, request).find(isMeant);
    return project && (isThere(project) || request.query.deleted === 'true') ? recordOf(sandbox.world, project) : reply.code(404).send({});
  };

  fastify.get<OneProject>('/api/3.0/contractors/assignments/:id', (request, reply) =>
    answer(request, reply, byAssignment(request.params.id)),
  );

  // An offer id stops working here once the project has an assignment. From then on the project is
  // found by its assignment id.
  fastify.get<OneProject>('/api/3.0/contractors/project-offers/:id', (request, reply) =>
    answer(request, reply, ({ offerId, assignmentId }) => offerId === Number(request.params.id) && !assignmentId),
  );

  fastify.get<OneProject>('/api/3.0/contractors/project-offers/project/:id', (request, reply) => {
    const project = byNumber(request);
    if (!project) return reply.code(404).send({});
    return { data: { assignment_id: project.assignmentId, offer_id: project.offerId } };
  });

  fastify.get<OneProject>('/api/3.0/contractors/assignments/project/:id/checklist', (request, reply) => {
    const project = byNumber(request);
    if (!project) return reply.code(404).send({});
    return { title: recordOf(sandbox.world, project).checklistTitle, checklistItems: checklistOf(sandbox.world, project) };
  });

  fastify.get<OneProject>('/api/3.0/accounts/inventories/reports/:id', (request, reply) => {
    const project = byNumber(request);
    return project ? inventoryOf(sandbox.world, project) : reply.code(404).send({});
  });

  fastify.post<OneProject & { Body: { items: InventoryItem[] } }>('/api/3.0/accounts/inventories/reports/:id', (request) => {
    const project = ownProject(sandbox, request, ({ id }) => id === Number(request.params.id));
    // Goes through the stored items, not the reported ones, so unknown ids in the body are ignored
    // and items left out keep their quantity. Only `quantity` is taken over.
    for (const item of inventoryOf(sandbox.world, project)) {
      const reported = request.body.items.find(({ id }) => id === item.id);
      if (reported) item.quantity = reported.quantity;
    }
    return {};
  });

  /** The key is available in the store, except while a cleaner works in the home. */
  fastify.get<{ Params: { listing: string } }>('/api/3.0/property-access/availability/KEYNEST/:listing', ({ params }, reply) => {
    const property = sandbox.world.properties.find(({ keyNestListing }) => keyNestListing === params.listing);
    if (!property) return reply.code(404).send({});
    // Looks at the projects of all cleaners, since any of them may hold the key. A project with
    // `startedAt` but no `completedAt` takes it, and completing the project gives it back.
    const isTaken = sandbox.world.projects.some(
      ({ propertyId, startedAt, completedAt }) => propertyId === property.id && startedAt && !completedAt,
    );
    // `extra_data` is JSON text. Without access details the fallback `'{}'` makes `storeData` an
    // empty object.
    return { isAvailable: !isTaken, lastUser: 'Sofia Alvarez', storeData: JSON.parse(accessOf(property)?.extra_data ?? '{}') };
  });
}
