/*
 * Keeps the checklists of projects up to date while a cleaner works through them. The routes for
 * one item go through `find`, which builds on `itemsOf` and so on `ownProject`: a project that
 * isn't the caller's, or an unknown item, ends in a 404 before anything changes. Edits are made
 * directly on the item objects found this way. Photo removals carry only image ids, so
 * `removeMedia` goes through all checklists in the world.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { storedMedia } from './media';
import { ownProject } from './own';
import { checklistOf, taskOf } from './work';

type OneProject = { Params: { project: string } };
type OneItem = { Params: { project: string; item: string } };

export function checklist(fastify: FastifyInstance, sandbox: Sandbox) {
  const itemsOf = (request: FastifyRequest<OneProject>) =>
    checklistOf(
      sandbox.world,
      ownProject(sandbox, request, ({ id }) => id === Number(request.params.project)),
    );
  const find = (request: FastifyRequest<OneItem>) => {
    const found = itemsOf(request).find(({ id }) => id === Number(request.params.item));
    if (!found) throw Object.assign(new Error('This item is no longer on the checklist.'), { statusCode: 404 });
    return found;
  };
  const removeMedia = (ids: number[]) => {
    for (const item of Object.values(sandbox.world.checklists).flat()) {
      const left = item.cleanerImages.filter(({ id }) => !ids.includes(id));
      // An item that needs a photo can't stay checked without one. With images 5 and 6, removing 5
      // leaves it as it is, and removing both resets it to 0.
      if (item.image_required && left.length === 0) item.checked = 0;
      item.cleanerImages = left;
    }
    return {};
  };

  const item = '/api/3.0/contractors/assignments/project/:project/checklistItem/:item';

  fastify.post<OneItem & { Body: { check: boolean } }>(`${item}/update-status`, (request) => {
    find(request).checked = request.body.check ? 1 : 0;
    return {};
  });

  fastify.post<OneItem>(`${item}/add-media`, (request) => {
    const found = find(request);
    const storedMediasUrl = storedMedia(sandbox, request);
    found.cleanerImages.push(...storedMediasUrl);
    // The counterpart of `removeMedia`: uploading the photo checks the item, without a separate
    // status request.
    if (found.image_required) found.checked = 1;
    return { data: { storedMediasUrl } };
  });

  fastify.post<OneItem & { Body: { comment: string } }>('/api/3.0/contractors/assignments/:project/:item/comment/save', (request) => {
    find(request).comment = request.body.comment;
    return {};
  });

  fastify.post<OneProject & { Body: { description: string } }>('/api/3.0/contractors/project/:project/checklist/addItem', (request) => {
    const items = itemsOf(request);
    // The length is read before the push, so project 4972 with 7 items gives the new one id
    // 497207. The push lasts only if `checklistOf` hands out the stored array itself.
    const added = { ...taskOf(request.body.description), id: Number(request.params.project) * 100 + items.length };
    items.push(added);
    return added;
  });

  fastify.post<{ Params: { medium: string } }>('/api/3.0/contractors/assignments/project/delete-image/:medium', ({ params }) =>
    removeMedia([Number(params.medium)]),
  );

  // A query with one id arrives as a string and one with several as an array, so `flat` turns both
  // into a list.
  fastify.delete<{ Querystring: { 'images[]': string | string[] } }>(
    '/api/3.0/contractors/checklist-item-images/bulk-delete',
    ({ query }) => removeMedia([query['images[]']].flat().map(Number)),
  );
}
