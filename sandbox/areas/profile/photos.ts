/*
 * Keeps a cleaner's work photos, which are single pictures or pairs of before and after. Uploaded
 * form files become pending items that the profile route appends to the account, and
 * `approvePhotos` later switches them to approved in place. The two routes list the items and
 * remove one.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';

type Picture = { id: number; full_image_url: string; small_image_url: string; status_id: number };
export type WorkPhotoItem = { single: Picture } | { before: Picture; after: Picture };

const PENDING = 1;
const APPROVED = 2;

const picture = (id: number, url: string, status_id = APPROVED): Picture => ({
  id,
  full_image_url: url,
  small_image_url: url,
  status_id,
});

export const firstPhotos = (): WorkPhotoItem[] => [
  { single: picture(91, '/pictures/Bathroom.png') },
  { before: picture(92, '/pictures/Kitchen-Before.png'), after: picture(93, '/pictures/Kitchen.png') },
];

const picturesOf = (item: WorkPhotoItem) => ('single' in item ? [item.single] : [item.before, item.after]);

export function photos(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.get('/api/3.0/cleaner/settings/:id/work-photos', (request) => ({
    data: { items: accountOf(sandbox.world, request).workPhotos },
  }));
  fastify.post<{ Body: { contractor_work_image_id: number } }>('/api/3.0/cleaner/settings/remove/work-photos', (request) => {
    const own = accountOf(sandbox.world, request);
    // A pair is known by the id of its after picture: 93 removes the kitchen pair, while 92
    // matches nothing.
    own.workPhotos = own.workPhotos.filter((item) => picturesOf(item).at(-1)?.id !== request.body.contractor_work_image_id);
    return {};
  });
}

export function uploadedPhotos(sandbox: Sandbox, request: FastifyRequest, known: number): WorkPhotoItem[] {
  const files = sandbox.filesOf(request).filter(({ field }) => /\[(single|before|after)\]$/.test(field));
  // Each known item counts as two pictures. With two items known, an uploaded pair gets the ids
  // 104 and 105.
  const stored = files.map(({ field, url }, i) => ({
    field,
    photo: picture(100 + 2 * known + i, url, PENDING),
  }));
  return stored.flatMap(({ field, photo }): WorkPhotoItem[] => {
    if (field.endsWith('[single]')) return [{ single: photo }];
    // For `photos[0][after]` this looks up `photos[0][before]`. The pair is built when its after
    // picture comes up, so a before picture yields nothing by itself, and half a pair is dropped.
    const before = stored.find((other) => other.field === field.replace(/after\]$/, 'before]'));
    return field.endsWith('[after]') && before ? [{ before: before.photo, after: photo }] : [];
  });
}

export function approvePhotos(items: WorkPhotoItem[]) {
  for (const one of items.flatMap(picturesOf)) if (one.status_id === PENDING) one.status_id = APPROVED;
}
