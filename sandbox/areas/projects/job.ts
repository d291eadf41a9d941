import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { moment } from '../../times';
import { askForReviews } from '../customers';
import { enterEarnings } from '../ledger';
import { askForPayment } from '../payments/customersPay';
import { storedMedia } from './media';
import { recordOf } from './record';
import { photosOf } from './work';

type OneJob = { Params: { id: string } };

/** The cleaner's day at a job, from the start to the end. */
export function job(platform: FastifyInstance, sandbox: Sandbox) {
  const find = ({ id }: OneJob['Params']) => {
    const found = sandbox.world.projects.find(({ assignmentId }) => assignmentId === Number(id));
    if (!found) throw Object.assign(new Error('No such assignment'), { statusCode: 404 });
    return found;
  };

  platform.post<OneJob>('/api/3.0/contractors/assignments/:id/update-start', ({ params }) => {
    const project = find(params);
    project.startedAt ??= moment(Date.now());
    return recordOf(sandbox.world, project);
  });
  platform.post<OneJob>('/api/3.0/contractors/assignments/:id/update-start-location', () => ({}));
  platform.post<OneJob>('/api/3.0/contractors/assignments/:id/update-completed-location', () => ({}));

  platform.post<OneJob & { Body: { notes: string } }>('/api/3.0/contractors/assignments/:id/notes', ({ params, body }) => {
    find(params).notes = body.notes;
    return {};
  });

  platform.get<OneJob>('/api/3.0/contractors/assignments/:id/medias', ({ params }) => photosOf(sandbox.world, find(params)));

  platform.post<OneJob>('/api/3.0/contractors/assignments/:id/media/new', (request) => {
    const items = storedMedia(sandbox, request);
    photosOf(sandbox.world, find(request.params)).push(...items);
    return { data: { items } };
  });
  const removePhotos = (ids: number[]) => {
    const { photos } = sandbox.world;
    for (const [job, media] of Object.entries(photos)) photos[job] = media.filter(({ id }) => !ids.includes(id));
    return {};
  };
  platform.post<{ Body: { id: number } }>('/api/3.0/contractors/assignments/images/delete', ({ body }) => removePhotos([body.id]));
  platform.post<{ Body: { medias: number[] } }>('/api/3.0/contractors/assignments/images/bulk-delete', ({ body }) =>
    removePhotos(body.medias),
  );

  type Completion = { startTime: string; endTime: string };
  platform.post<OneJob & { Body: Completion }>('/api/1.0/contractors/complete-assignment/:id', (request) => {
    const { params, body } = request;
    const project = find(params);
    const isNew = !project.completedAt;
    Object.assign(project, { startedAt: body.startTime, completedAt: body.endTime });
    if (isNew) {
      enterEarnings(sandbox.world, project);
      askForPayment(sandbox, project);
      askForReviews(sandbox, project);
      accountOf(sandbox.world, request).contractor.projects_completed += 1;
    }
    return {};
  });
}
