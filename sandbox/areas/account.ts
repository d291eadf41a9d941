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

export const accountWorld = () => ({
  workPhotos: [{ single: picture(91, 2) }, { before: picture(92, 2), after: picture(93, 2) }] as WorkPhotoItem[],
  /** How far the call is that lifts a suspension. */
  suspensionCallStatus: 'INITIAL_STATE',
  scoreMetrics: {
    score_level: 'better_access',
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
    const { contractor } = accountOf(sandbox.world, request);
    const { first_name, last_name, short_bio, business_name, website, facebook, instagram, tiktok, twitter } = body;
    sandbox.world.workPhotos.push(...uploadedPhotos(sandbox, request));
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

  platform.get('/api/3.0/cleaner/settings/:id/work-photos', () => ({ data: { items: sandbox.world.workPhotos } }));
  platform.post<{ Body: { contractor_work_image_id: number } }>('/api/3.0/cleaner/settings/remove/work-photos', ({ body }) => {
    const idOf = (item: WorkPhotoItem) => ('single' in item ? item.single : item.after).id;
    sandbox.world.workPhotos = sandbox.world.workPhotos.filter((item) => idOf(item) !== body.contractor_work_image_id);
    return {};
  });

  platform.get('/api/3.0/marketplace-suspension-call-status/:id', () => ({ data: { status: sandbox.world.suspensionCallStatus } }));
  platform.get('/api/3.0/cleaners/:id/score-metrics', () => ({ data: sandbox.world.scoreMetrics }));
}

/** New photos wait for their review too. */
function uploadedPhotos(sandbox: Sandbox, request: FastifyRequest): WorkPhotoItem[] {
  const fields = sandbox.filesOf(request).map(({ field }) => field);
  const firstId = 100 + sandbox.world.workPhotos.length * 2;
  return fields
    .filter((field) => /\[(single|after)\]$/.test(field))
    .map((field, i) => {
      const photo = picture(firstId + 2 * i, 1);
      return field.endsWith('[single]') ? { single: photo } : { before: picture(firstId + 2 * i + 1, 1), after: photo };
    });
}
