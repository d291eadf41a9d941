import type { FastifyRequest } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { projectsOf } from './lists';
import type { Project } from './project';

/** The projects that the cleaner who asks has now: a host may give one to somebody else. */
export const ownProjects = ({ world }: Sandbox, request: FastifyRequest) => projectsOf(world, accountOf(world, request).id);

/** What a host has called off is gone, unless it was done by then. */
export const isThere = ({ deletedAt, completedAt }: Project) => !deletedAt || completedAt !== null;

/** The one that the cleaner wants to change; refused when it is no longer theirs. */
export function ownProject(sandbox: Sandbox, request: FastifyRequest, isMeant: (project: Project) => boolean): Project {
  const found = ownProjects(sandbox, request).find((one) => isThere(one) && isMeant(one));
  if (!found) throw Object.assign(new Error('This project is no longer available.'), { statusCode: 404 });
  return found;
}

export const byAssignment =
  (id: string | number) =>
  ({ assignmentId }: Project) =>
    assignmentId === Number(id);
