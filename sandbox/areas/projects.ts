/*
 * Supplies the project types that a new world starts with, and lists whatever types the world
 * holds at the time of the request.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';

export const projectsWorld = () => ({
  projectTypes: [
    { id: 1, translated_key: 'cleaning' },
    { id: 2, translated_key: 'deep_cleaning' },
    { id: 3, translated_key: 'inspection' },
  ],
});

export function projects(platform: FastifyInstance, sandbox: Sandbox) {
  platform.get('/api/3.0/project-types', () => ({ data: { items: sandbox.world.projectTypes } }));
}
