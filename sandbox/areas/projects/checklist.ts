import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { storedMedia } from './media';
import { checklistOf, taskOf } from './work';

type OneProject = { Params: { project: string } };
type OneItem = { Params: { project: string; item: string } };

/** What the cleaner does to a job's checklist. */
export function checklist(platform: FastifyInstance, sandbox: Sandbox) {
  const itemsOf = (id: string) => {
    const project = sandbox.world.projects.find((one) => one.id === Number(id));
    if (!project) throw Object.assign(new Error('No such project'), { statusCode: 404 });
    return checklistOf(sandbox.world, project);
  };
  const find = ({ project, item }: OneItem['Params']) => {
    const found = itemsOf(project).find(({ id }) => id === Number(item));
    if (!found) throw Object.assign(new Error('No such item'), { statusCode: 404 });
    return found;
  };
  const removeMedia = (ids: number[]) => {
    for (const item of Object.values(sandbox.world.checklists).flat()) {
      const left = item.cleanerImages.filter(({ id }) => !ids.includes(id));
      if (item.image_required && left.length === 0) item.checked = 0;
      item.cleanerImages = left;
    }
    return {};
  };

  const item = '/api/3.0/contractors/assignments/project/:project/checklistItem/:item';

  platform.post<OneItem & { Body: { check: boolean } }>(`${item}/update-status`, ({ params, body }) => {
    find(params).checked = body.check ? 1 : 0;
    return {};
  });

  platform.post<OneItem>(`${item}/add-media`, (request) => {
    const found = find(request.params);
    const storedMediasUrl = storedMedia(sandbox, request);
    found.cleanerImages.push(...storedMediasUrl);
    if (found.image_required) found.checked = 1;
    return { data: { storedMediasUrl } };
  });

  platform.post<OneItem & { Body: { comment: string } }>(
    '/api/3.0/contractors/assignments/:project/:item/comment/save',
    ({ params, body }) => {
      find(params).comment = body.comment;
      return {};
    },
  );

  platform.post<OneProject & { Body: { description: string } }>(
    '/api/3.0/contractors/project/:project/checklist/addItem',
    ({ params, body }) => {
      const items = itemsOf(params.project);
      const added = { ...taskOf(body.description), id: Number(params.project) * 100 + items.length };
      items.push(added);
      return added;
    },
  );

  platform.post<{ Params: { medium: string } }>('/api/3.0/contractors/assignments/project/delete-image/:medium', ({ params }) =>
    removeMedia([Number(params.medium)]),
  );

  platform.delete<{ Querystring: { 'images[]': string | string[] } }>(
    '/api/3.0/contractors/checklist-item-images/bulk-delete',
    ({ query }) => removeMedia([query['images[]']].flat().map(Number)),
  );
}
