/*
 * Takes an accepted project from start to completion, with its notes and photos along the way. The
 * routes for one job find it by assignment id through `find`, so an offer that has no assignment
 * yet can't be started or completed. Completion is the step with consequences elsewhere: it enters
 * the earnings, schedules the customer's payment, asks for reviews and raises the cleaner's count
 * of completed projects.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { utcText } from '../../times';
import { askForReviews } from '../customers';
import { enterEarnings } from '../ledger';
import { schedulePayment } from '../payments/customersPay';
import { storedMedia } from './media';
import { byAssignment, ownProject } from './own';
import { recordOf } from './record';
import { photosOf } from './work';

type OneJob = { Params: { id: string } };
type Asked = FastifyRequest<OneJob>;

export function job(fastify: FastifyInstance, sandbox: Sandbox) {
  const find = (request: Asked) => ownProject(sandbox, request, byAssignment(request.params.id));

  fastify.post<OneJob>('/api/3.0/contractors/assignments/:id/update-start', (request) => {
    const project = find(request);
    // Keeps the first start time if the request is repeated.
    project.startedAt ??= utcText(Date.now());
    return recordOf(sandbox.world, project);
  });
  fastify.post<OneJob>('/api/3.0/contractors/assignments/:id/update-start-location', () => ({}));
  fastify.post<OneJob>('/api/3.0/contractors/assignments/:id/update-completed-location', () => ({}));

  fastify.post<OneJob & { Body: { notes: string } }>('/api/3.0/contractors/assignments/:id/notes', (request) => {
    find(request).notes = request.body.notes;
    return {};
  });

  fastify.get<OneJob>('/api/3.0/contractors/assignments/:id/medias', (request) => photosOf(sandbox.world, find(request)));

  fastify.post<OneJob>('/api/3.0/contractors/assignments/:id/media/new', (request) => {
    // The project is looked up before the files are stored, so a request for an unknown job fails
    // without adding photos. The push below lasts only if `photosOf` returns the list kept in the
    // world.
    const photos = photosOf(sandbox.world, find(request));
    const items = storedMedia(sandbox, request);
    photos.push(...items);
    return { data: { items } };
  });
  // The requests name only photo ids, not the job, so this filters the photos of every job. Each
  // list is replaced by a new array, so don't hold on to an old one across a removal. Ids that
  // don't exist are ignored.
  const removePhotos = (ids: number[]) => {
    const { photos } = sandbox.world;
    for (const [job, media] of Object.entries(photos)) photos[job] = media.filter(({ id }) => !ids.includes(id));
    return {};
  };
  fastify.post<{ Body: { id: number } }>('/api/3.0/contractors/assignments/images/delete', ({ body }) => removePhotos([body.id]));
  fastify.post<{ Body: { medias: number[] } }>('/api/3.0/contractors/assignments/images/bulk-delete', ({ body }) =>
    removePhotos(body.medias),
  );

  type Completion = { startTime: string; endTime: string };
  fastify.post<OneJob & { Body: Completion }>('/api/1.0/contractors/complete-assignment/:id', (request) => {
    const { body } = request;
    const project = find(request);
    // Has to be read before the assignment below, which sets `completedAt`. A repeated request
    // still corrects both times, but mustn't enter the earnings or raise the count a second time.
    const isNew = !project.completedAt;
    Object.assign(project, { startedAt: body.startTime, completedAt: body.endTime });
    if (isNew) {
      enterEarnings(sandbox.world, project);
      schedulePayment(sandbox, project);
      askForReviews(sandbox, project);
      accountOf(sandbox.world, request).contractor.projects_completed += 1;
    }
    return {};
  });
}
