/*
 * Handles the account settings of the sandbox's server: saving them, deleting the account,
 * changing the address and reading the state of the suspension call. Each route finds the caller's
 * account with `accountOf` and reads or changes it in place, so later requests and the tests see
 * the result at once.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';
import { accountOf } from '../session';

/** Progress of the call that lifts a suspension. */
export const createSuspensionCall = () => ({ suspensionCallStatus: 'INITIAL_STATE' });

type Form = Record<string, string | undefined>;

export function account(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.post<{ Body: Form }>('/api/3.0/cleaner/settings/account/update', (request, reply) => {
    const { body } = request;
    const own = accountOf(sandbox.world, request);
    // The old password is needed only for a new one. Both checks come before the first change, so
    // a rejected form saves nothing.
    if (body.new_password && body.old_password !== own.password) return reply.code(422).send({ message: 'The current password is wrong.' });
    if (sandbox.world.accounts.some(({ email }) => email === body.email && email !== own.email))
      return reply.code(422).send({ errors: { email: ['This email address is already used by another account.'] } });
    // `||` keeps the password if the field is empty, while `??` keeps the e-mail address only if
    // the field is missing.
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

  fastify.post<{ Body: { password: string } }>('/api/3.0/cleaner/settings/account/delete', (request, reply) => {
    const { world } = sandbox;
    const own = accountOf(world, request);
    if (request.body.password !== own.password) return reply.code(422).send({ errors: { password: ['The password is wrong.'] } });
    // Other records still refer to the account, but nobody can log in.
    Object.assign(own, { email: `deleted-${own.id}`, password: randomUUID() });
    // Removes all devices of this account and leaves those of others.
    for (const [device, id] of Object.entries(world.devices)) if (id === own.id) delete world.devices[device];
    return {};
  });

  fastify.post<{ Body: Record<string, string> }>('/api/3.0/cleaner/address/update', (request) => {
    const { latitude, longitude, ...place } = request.body;
    // Without a latitude, both coordinates become null, so those of the previous address don't
    // remain. The text "0" still counts as a latitude.
    const coordinates = latitude ? { latitude: Number(latitude), longitude: Number(longitude) } : { latitude: null, longitude: null };
    Object.assign(accountOf(sandbox.world, request).contractor, { ...place, ...coordinates });
    return {};
  });

  fastify.get('/api/3.0/marketplace-suspension-call-status/:id', (request) => ({
    data: { status: accountOf(sandbox.world, request).suspensionCallStatus },
  }));
}
