/*
 * Hands out the marketplace application of the account behind the request, and records whether the
 * cleaner agrees to the guideline for work photos.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';
import { accountOf } from '../session';

/** One that was approved. */
export const createApplication = () => ({
  id: 31,
  personal_information_step: 5,
  personal_information_status: 1,
  revisions: [] as Record<string, unknown>[],
  agree_to_work_photos_guideline: true,
});

export function application(platform: FastifyInstance, sandbox: Sandbox) {
  platform.get('/api/3.0/contractor/marketplace-application', (request) => accountOf(sandbox.world, request).application);

  platform.post<{ Body: { agree_to_guideline: boolean } }>('/api/3.0/marketplace-application/agree-work-photos-guideline', (request) => {
    // The value is stored as sent, so false takes back an earlier agreement.
    accountOf(sandbox.world, request).application.agree_to_work_photos_guideline = request.body.agree_to_guideline;
    return {};
  });
}
