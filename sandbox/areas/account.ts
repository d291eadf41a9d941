import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Sandbox } from '../sandbox';
import { accountOf } from '../session';

type Picture = { id: number; full_image_url: string; small_image_url: string; status_id: number };
export type WorkPhotoItem = { single: Picture } | { before: Picture; after: Picture };

const picture = (id: number, status_id: number): Picture => ({
  id,
  full_image_url: `/pictures/Work-${id}.svg`,
  small_image_url: `/pictures/Work-${id}.svg`,
  status_id,
});

/** What a cleaner shows to hosts, and how they are rated. */
export const createProfile = () => ({
  workPhotos: [{ single: picture(91, 2) }, { before: picture(92, 2), after: picture(93, 2) }] as WorkPhotoItem[],
  /** How far the call is that lifts a suspension. */
  suspensionCallStatus: 'INITIAL_STATE',
  scoreMetrics: {
    score_level: 'better_access',
    score_state: 'up_state',
    customers_retained: 12,
    customers_percentage: 80,
    response_time: 25,
    response_percentage: 95,
  },
});

type Form = Record<string, string | undefined>;

/** What the cleaner changes of account and profile. */
export function account(platform: FastifyInstance, sandbox: Sandbox) {
  platform.post<{ Body: Form }>('/api/3.0/cleaner/settings/account/update', (request, reply) => {
    const { body } = request;
    const own = accountOf(sandbox.world, request);
    if (body.new_password && body.old_password !== own.password) return reply.code(422).send({ message: 'The current password is wrong.' });
    own.password = body.new_password || own.password;
    own.email = body.email ?? own.email;
    Object.assign(own.contractor, {
      email: own.email,
      phoneNumber: body.phone_number,
      usesMilitaryTime: Number(body.preferred_time_format),
      usesMondayFirstWeekday: Number(body.preferred_first_weekday),
      usesMiles: Number(body.preferred_unit_of_length),
      locale_code: body.preferred_locale,
    });
    return {};
  });

  platform.post<{ Body: Form }>('/api/3.0/cleaner/settings/profile', (request) => {
    const { body } = request;
    const own = accountOf(sandbox.world, request);
    const { contractor } = own;
    const { first_name, last_name, short_bio, business_name, website, facebook, instagram, tiktok, twitter } = body;
    own.workPhotos.push(...uploadedPhotos(sandbox, request, own.workPhotos.length));
    // What a marketplace cleaner changes waits for its review.
    if (contractor.is_marketplace_cleaner) contractor.has_pending_profile_changes = true;
    else Object.assign(contractor, { first_name, last_name, short_bio, business_name, website, facebook, instagram, tiktok, twitter });
    return { service_areas: contractor.service_areas };
  });

  platform.post<{ Body: Record<string, string> }>('/api/3.0/cleaner/address/update', (request) => {
    const { latitude, longitude, ...place } = request.body;
    Object.assign(accountOf(sandbox.world, request).contractor, { ...place, latitude: Number(latitude), longitude: Number(longitude) });
    return {};
  });

  platform.get('/api/3.0/cleaner/settings/:id/work-photos', (request) => ({
    data: { items: accountOf(sandbox.world, request).workPhotos },
  }));
  platform.post<{ Body: { contractor_work_image_id: number } }>('/api/3.0/cleaner/settings/remove/work-photos', (request) => {
    const own = accountOf(sandbox.world, request);
    const idOf = (item: WorkPhotoItem) => ('single' in item ? item.single : item.after).id;
    own.workPhotos = own.workPhotos.filter((item) => idOf(item) !== request.body.contractor_work_image_id);
    return {};
  });

  platform.get('/api/3.0/marketplace-suspension-call-status/:id', (request) => ({
    data: { status: accountOf(sandbox.world, request).suspensionCallStatus },
  }));
  platform.get('/api/3.0/cleaners/:id/score-metrics', (request) => ({ data: accountOf(sandbox.world, request).scoreMetrics }));
}

/** New photos wait for their review too. */
function uploadedPhotos(sandbox: Sandbox, request: FastifyRequest, known: number): WorkPhotoItem[] {
  const files = sandbox.filesOf(request).filter(({ field }) => /\[(single|before|after)\]$/.test(field));
  const stored = files.map(({ field, url }, i) => ({
    field,
    photo: { ...picture(100 + 2 * known + i, 1), full_image_url: url, small_image_url: url },
  }));
  return stored.flatMap(({ field, photo }): WorkPhotoItem[] => {
    if (field.endsWith('[single]')) return [{ single: photo }];
    const before = stored.find((other) => other.field === field.replace(/after\]$/, 'before]'));
    return field.endsWith('[after]') && before ? [{ before: before.photo, after: photo }] : [];
  });
}
