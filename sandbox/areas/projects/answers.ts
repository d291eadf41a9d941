import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import type { World } from '../../world';
import { hasEnded, propertyOf } from './event';
import { offersOf } from './lists';
import { assignmentIdOf, type Project } from './project';

const accept = (project: Project) => {
  project.assignmentId = assignmentIdOf(project.id);
};

const isBusyWith = ({ deletedAt, teammate, assignmentId, completedAt }: Project) =>
  assignmentId !== null && !deletedAt && !teammate && !completedAt;

const overlap = (one: Project, other: Project) =>
  Date.parse(one.start) < Date.parse(other.end) && Date.parse(other.start) < Date.parse(one.end);

/** The customers from the marketplace for whom these are the cleaner's first projects. */
function assistantOf(world: World, accepted: Project[]) {
  const ownerOf = (project: Project) => propertyOf(world, project).owner.userId;
  const known = world.projects.filter((one) => one.assignmentId && !accepted.includes(one)).map(ownerOf);
  const isNew = (project: Project) => propertyOf(world, project).fromMarketplace && !known.includes(ownerOf(project));
  const customers = [...new Set(accepted.filter(isNew).map(ownerOf))].map((userId) => ({ userId }));
  return { hasFirstMarketplaceAssignment: customers.length > 0, customers, channelExternalId: null };
}

/** How the cleaner answers offers, and gives a job back. */
export function answers(platform: FastifyInstance, sandbox: Sandbox) {
  const openOffers = () => offersOf(sandbox.world.projects).filter((one) => !hasEnded(one));
  const remove = (removed: Project[]) => {
    sandbox.world.projects = sandbox.world.projects.filter((one) => !removed.includes(one));
  };

  platform.get<{ Params: { id: string } }>('/api/1.0/contractors/accept-project/:id', ({ params }) => {
    const offer = openOffers().find(({ offerId }) => offerId === Number(params.id));
    if (!offer) return { status: false, message: 'This project is no longer available.' };
    accept(offer);
    return { status: true, message: '', projectAssistant: assistantOf(sandbox.world, [offer]) };
  });

  platform.get<{ Params: { id: string } }>('/api/1.0/contractors/reject-project/:id', ({ params }, reply) => {
    const offer = offersOf(sandbox.world.projects).find(({ offerId }) => offerId === Number(params.id));
    if (!offer) return reply.code(404).send({});
    remove([offer]);
    return {};
  });

  platform.post('/api/3.0/cleaner/project/accept-all', (_, reply) => {
    const offers = openOffers();
    if (offers.length === 0) return reply.code(507).send({});
    const busy = sandbox.world.projects.filter(isBusyWith);
    const overlapping = offers.filter((offer) => busy.some((job) => overlap(offer, job)));
    const accepted = offers.filter((offer) => !overlapping.includes(offer));
    for (const offer of accepted) accept(offer);
    const projectAssistant = assistantOf(sandbox.world, accepted);
    if (overlapping.length === 0) return { data: { projectAssistant } };
    return reply.code(506).send({
      numberOfOverlappingProjects: overlapping.length,
      acceptedOffers: accepted.length,
      overlappingProjectOffersIds: overlapping.map(({ offerId }) => offerId),
      overlappingProjects: overlapping.map(({ id, offerId }) => ({ project_id: id, project_offer_id: offerId })),
      projectAssistant,
    });
  });

  type Overlapping = { overlappingProjects: { project_offer_id: number }[] };
  platform.post<{ Body: Overlapping }>('/api/3.0/cleaner/project/accept-overlapping-projects', ({ body }) => {
    const ids = body.overlappingProjects.map(({ project_offer_id }) => project_offer_id);
    const accepted = openOffers().filter(({ offerId }) => ids.includes(offerId));
    for (const offer of accepted) accept(offer);
    return { data: { projectAssistant: assistantOf(sandbox.world, accepted) } };
  });

  /** The customer agrees at once. */
  type Removal = { Params: { id: string }; Querystring: { is_repeating_project_removal?: string } };
  platform.get<Removal>('/api/3.0/contractors/assignments/:id/ask-removal', ({ params, query }, reply) => {
    const { projects } = sandbox.world;
    const job = projects.find(({ assignmentId }) => assignmentId === Number(params.id));
    if (!job) return reply.code(404).send({});
    const isWholeSeries = query.is_repeating_project_removal === 'true' && job.seriesId !== null;
    remove(isWholeSeries ? projects.filter(({ seriesId }) => seriesId === job.seriesId) : [job]);
    return {};
  });
}
