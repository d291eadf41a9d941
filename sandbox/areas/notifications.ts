import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';

export type Notification = { id: string; title: string; body: string; type: string; created_at: string; read_at: string | null };

export const notificationsWorld = () => ({ notifications: [] as Notification[] });

export function notifications(platform: FastifyInstance, sandbox: Sandbox) {
  platform.get<{ Querystring: { page?: string } }>('/api/3.0/notifications', () => {
    const { notifications: all } = sandbox.world;
    return { notifications: all, currentPage: 1, lastPage: 1, totalUnreadCount: all.filter(({ read_at }) => !read_at).length };
  });
}
