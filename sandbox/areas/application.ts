import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';

export const applicationWorld = () => ({
  marketplaceApplication: {
    id: 31,
    personal_information_step: 6,
    personal_information_status: 1,
    revisions: [] as Record<string, unknown>[],
    agree_to_work_photos_guideline: true,
  },
});

export function application(platform: FastifyInstance, sandbox: Sandbox) {
  platform.get('/api/3.0/contractor/marketplace-application', () => sandbox.world.marketplaceApplication);

  platform.post<{ Body: { agree_to_guideline: boolean } }>('/api/3.0/marketplace-application/agree-work-photos-guideline', ({ body }) => {
    sandbox.world.marketplaceApplication.agree_to_work_photos_guideline = body.agree_to_guideline;
    return {};
  });
}
