/*
 * Lets a cleaner accept or reject offers and give back jobs. Offers and jobs are the same project
 * records in `world.projects`: accepting fills in the assignment id, while rejecting or giving
 * back takes the record out of the list. Accepting everything skips offers that clash with
 * existing jobs and reports them, so that the app can accept those in a second request. Answers to
 * acceptances also name the marketplace customers who are new.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Sandbox } from '../../sandbox';
import type { World } from '../../world';
import { connectionOf, customerOf } from '../customers';
import { hasEnded, propertyOf } from './event';
import { offersOf } from './lists';
import { byAssignment, ownProject, ownProjects } from './own';
import { assignmentIdOf, type Project } from './project';

const accept = (project: Project) => {
  project.assignmentId = assignmentIdOf(project.id);
};

/**
 * Jobs that are deleted, completed or handed to a teammate don't take up the cleaner's time.
 */
const isBusyWith = ({ deletedAt, teammate, assignmentId, completedAt }: Project) =>
  assignmentId !== null && !deletedAt && !teammate && !completedAt;

/**
 * Projects that merely touch don't overlap: 10 to 12 and 12 to 14 are fine, but 11 to 13 clashes
 * with both.
 */
const overlap = (one: Project, other: Project) =>
  Date.parse(one.start) < Date.parse(other.end) && Date.parse(other.start) < Date.parse(one.end);

/** Returns the marketplace customers for whom these are the cleaner's first projects. */
function assistantOf(world: World, accepted: Project[]) {
  const ownerOf = (project: Project) => propertyOf(world, project).ownerId;
  // The accepted projects already have an assignment id at this point. Unless they are left out,
  // their owners would count as known and no customer would ever be new.
  const known = world.projects.filter((one) => one.assignmentId && !accepted.includes(one)).map(ownerOf);
  const isNew = (project: Project) =>
    connectionOf(world, project.cleanerId, ownerOf(project))?.fromMarketplace && !known.includes(ownerOf(project));
  // The set names a customer once, even if several of their offers were accepted together.
  const customers = [...new Set(accepted.filter(isNew).map(ownerOf))].map((userId) => {
    const { firstName } = customerOf(world, userId);
    return { userId, firstName };
  });
  return { hasFirstMarketplaceAssignment: customers.length > 0, customers, channelExternalId: null };
}

/** Accepting and rejecting offers, and giving back a job. */
export function answers(fastify: FastifyInstance, sandbox: Sandbox) {
  const own = (request: FastifyRequest) => ownProjects(sandbox, request);
  // Offers whose time has passed can't be accepted any more. Rejecting uses the full list, so
  // those can still be cleared away.
  const openOffers = (request: FastifyRequest) => offersOf(own(request)).filter((one) => !hasEnded(one));
  const remove = (removed: Project[]) => {
    sandbox.world.projects = sandbox.world.projects.filter((one) => !removed.includes(one));
  };

  // Accepts without looking for overlaps, unlike the route for all offers. A missing offer is
  // reported through `status`, not through an HTTP error.
  fastify.get<{ Params: { id: string } }>('/api/1.0/contractors/accept-project/:id', (request) => {
    const offer = openOffers(request).find(({ offerId }) => offerId === Number(request.params.id));
    if (!offer) return { status: false, message: 'This project is no longer available.' };
    accept(offer);
    return { status: true, message: '', projectAssistant: assistantOf(sandbox.world, [offer]) };
  });

  fastify.get<{ Params: { id: string } }>('/api/1.0/contractors/reject-project/:id', (request, reply) => {
    const offer = offersOf(own(request)).find(({ offerId }) => offerId === Number(request.params.id));
    if (!offer) return reply.code(404).send({});
    remove([offer]);
    return {};
  });

  fastify.post('/api/3.0/cleaner/project/accept-all', (request, reply) => {
    const offers = openOffers(request);
    if (offers.length === 0) return reply.code(507).send({});
    // Has to be read before anything is accepted; afterwards each offer would be a job itself and
    // clash with its own times. Offers are compared with existing jobs, not with one another.
    const busy = own(request).filter(isBusyWith);
    const overlapping = offers.filter((offer) => busy.some((job) => overlap(offer, job)));
    const accepted = offers.filter((offer) => !overlapping.includes(offer));
    for (const offer of accepted) accept(offer);
    const projectAssistant = assistantOf(sandbox.world, accepted);
    if (overlapping.length === 0) return { data: { projectAssistant } };
    // Sent as an error although the offers without a clash are accepted by now. The ids tell the
    // app which ones are left to decide on.
    return reply.code(506).send({
      numberOfOverlappingProjects: overlapping.length,
      acceptedOffers: accepted.length,
      overlappingProjectOffersIds: overlapping.map(({ offerId }) => offerId),
      overlappingProjects: overlapping.map(({ id, offerId }) => ({ project_id: id, project_offer_id: offerId })),
      projectAssistant,
    });
  });

  type Overlapping = { overlappingProjects: { project_offer_id: number }[] };
  fastify.post<{ Body: Overlapping }>('/api/3.0/cleaner/project/accept-overlapping-projects', (request) => {
    const ids = request.body.overlappingProjects.map(({ project_offer_id }) => project_offer_id);
    // Reads the open offers afresh, so ids that have been taken, removed or ended since the first
    // answer are ignored.
    const accepted = openOffers(request).filter(({ offerId }) => ids.includes(offerId));
    for (const offer of accepted) accept(offer);
    return { data: { projectAssistant: assistantOf(sandbox.world, accepted) } };
  });

  type Removal = { Params: { id: string }; Querystring: { is_repeating_project_removal?: string } };
  /** The customer agrees at once. */
  fastify.get<Removal>('/api/3.0/contractors/assignments/:id/ask-removal', (request) => {
    const { projects } = sandbox.world;
    const job = ownProject(sandbox, request, byAssignment(request.params.id));
    // Without the null check, a single job would match every project that has no series, and all
    // of them would be removed.
    const isWholeSeries = request.query.is_repeating_project_removal === 'true' && job.seriesId !== null;
    remove(isWholeSeries ? projects.filter(({ seriesId }) => seriesId === job.seriesId) : [job]);
    return {};
  });
}
