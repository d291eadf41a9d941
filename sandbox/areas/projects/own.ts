import type { FastifyRequest } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { projectsOf } from './lists';
import type { Project } from './project';

export const ownProjects = ({ world }: Sandbox, request: FastifyRequest) => projectsOf(world, accountOf(world, request).id);

/** Whether a project is still available. A completed one is, even if it was deleted. */
export const isThere = ({ deletedAt, completedAt }: Project) => !deletedAt || completedAt !== null;

/** Returns the project that the cleaner wants to change. Throws a 404 error if it isn't theirs. */
export function ownProject(sandbox: Sandbox, request: FastifyRequest, isMeant: (project: Project) => boolean): Project {
  const found = ownProjects(sandbox, request).find((one) => isThere(one) && isMeant(one));
  if (!found) throw Object.assign(new Error('This project is no longer available.'), { statusCode: 404 });
  return found;
}

export const byAssignment =
  (id: string | number) =>
  ({ assignmentId }: Project) =>
    assignmentId === Number(id);
