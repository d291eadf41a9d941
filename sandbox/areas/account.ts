import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';
import { accountOf } from '../session';

/** How far the call is that lifts a suspension. */
export const createSuspension = () => ({ suspensionCallStatus: 'INITIAL_STATE' });

type Form = Record<string, string | undefined>;

/** What the cleaner changes of the account. */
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

  platform.post<{ Body: Record<string, string> }>('/api/3.0/cleaner/address/update', (request) => {
    const { latitude, longitude, ...place } = request.body;
    Object.assign(accountOf(sandbox.world, request).contractor, { ...place, latitude: Number(latitude), longitude: Number(longitude) });
    return {};
  });

  platform.get('/api/3.0/marketplace-suspension-call-status/:id', (request) => ({
    data: { status: accountOf(sandbox.world, request).suspensionCallStatus },
  }));
}
