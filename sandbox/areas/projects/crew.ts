/*
 * Answers the requests for employees, crews and the assignees of a project from
 * `sandbox.world.rotamint`. The routes share one `options` object, so its check runs before each
 * handler. The ids written by the assign route are those that the assignee route later looks up
 * among the employees.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Sandbox } from '../../sandbox';

type Asked = { Body: { assignment_id: number; user_id: number; client_name: string; assignee_ids?: number[] } };

/** API of Rotamint, the sibling scheduling app, which has its own access tokens. */
export function crew(fastify: FastifyInstance, sandbox: Sandbox) {
  const options = {
    config: { open: true },
    // This has to be a `preHandler`, because the check reads the body and Fastify parses that only
    // after the earlier hooks. Token, user and client name must all match.
    preHandler: async ({ headers, body }: FastifyRequest<Asked>) => {
      const { accessToken, userId } = sandbox.world.rotamint;
      const isKnown = headers.authorization === `Bearer ${accessToken}` && body.user_id === userId && body.client_name === 'ZELMO';
      if (!isKnown) throw Object.assign(new Error('Unauthorized'), { statusCode: 401 });
    },
  };

  fastify.post<Asked>('/api/v1/externalclient/fetch-project-assignees', options, ({ body }) => {
    const { employees, assignees } = sandbox.world.rotamint;
    // An assignment that nobody was assigned to has no entry, and gets an empty list instead of an
    // error.
    const ids = assignees[body.assignment_id] ?? [];
    return { assignees: employees.filter(({ id }) => ids.includes(id)).map(({ photo, ...person }) => ({ ...person, photo_url: photo })) };
  });

  fastify.post<Asked>('/api/v1/externalclient/fetch-employees', options, () => {
    const { employees, crews, companyName } = sandbox.world.rotamint;
    return {
      employees: employees.map(({ photo, ...person }) => ({ ...person, full_photo_url: photo && `/pictures/${photo}` })),
      crews: crews.map(({ members, ...one }) => ({ ...one, members: members.map((id) => ({ id })) })),
      company_name: companyName,
    };
  });

  fastify.post<Asked>('/api/v1/externalclient/assign-from-external-client', options, ({ body }) => {
    // Replaces the whole list instead of adding to it, so a request without `assignee_ids` removes
    // everybody from the assignment.
    sandbox.world.rotamint.assignees[body.assignment_id] = body.assignee_ids ?? [];
    return {};
  });
}
