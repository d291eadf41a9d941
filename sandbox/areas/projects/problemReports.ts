/*
 * Lets a cleaner list, read, report and edit problems at the homes. Reports live in
 * `sandbox.world.problems`, and what goes out passes through `recordOf`, which may point to
 * another project than the stored one. A new report needs a project that `ownProject` accepts, and
 * takes its property from there. Photos come in as uploaded files on both forms, while the edit
 * form also says which stored ones to drop.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { utcText } from '../../times';
import type { World } from '../../world';
import { propertyOf } from './event';
import { ownProject } from './own';
import { type Problem, problem, reporterOf } from './problems';

/** `tags[]` are the stored photos as JSON, with `deleted` if they were removed. */
type Form = { title: string; description?: string; project_id?: string; 'tags[]'?: string | string[] };
type OneProblem = { Params: { id: string } };

export function problemReports(fastify: FastifyInstance, sandbox: Sandbox) {
  const find = ({ id }: OneProblem['Params']) => {
    const found = sandbox.world.problems.find((one) => one.id === Number(id));
    if (!found) throw Object.assign(new Error('No such problem'), { statusCode: 404 });
    return found;
  };
  // The photo's id is the number at the start of its file name: a URL that ends in `/12.jpg` gives
  // 12, as `parseInt` stops at the dot.
  const photosIn = (request: FastifyRequest) =>
    sandbox.filesOf(request).map(({ url }) => ({ id: Number.parseInt(url.split('/').at(-1) ?? '', 10), type: 'image', value: url }));

  type ProblemsQuery = { propertyId: string; status: string; page: string; perPage: string };
  fastify.get<{ Querystring: ProblemsQuery }>('/api/3.0/contractors/problems', ({ query }) => {
    // Query values are strings, so they are converted before the arithmetic. `status` may hold
    // several values separated by commas, and the newest problems come first. With 8 matches and 5
    // per page, page 2 holds the last 3.
    const [page, perPage] = [Number(query.page), Number(query.perPage)];
    const found = sandbox.world.problems
      .filter(({ property, status }) => property.id === Number(query.propertyId) && query.status.split(',').includes(status))
      .sort((one, other) => Date.parse(other.created_at) - Date.parse(one.created_at));
    return {
      data: found.slice((page - 1) * perPage, page * perPage).map((one) => recordOf(sandbox.world, one)),
      current_page: page,
      last_page: Math.max(1, Math.ceil(found.length / perPage)),
      total: found.length,
    };
  });

  fastify.get<OneProblem>('/api/3.0/contractors/problems/:id', ({ params }) => recordOf(sandbox.world, find(params)));

  fastify.post<{ Body: Form }>('/api/3.0/contractors/problems', (request) => {
    const { title, description = null, project_id } = request.body;
    const { world } = sandbox;
    const project = ownProject(sandbox, request, ({ id }) => id === Number(project_id));
    const { id, alias } = propertyOf(world, project);
    const { contractor } = accountOf(world, request);
    // The id is one above the highest so far, so 808 is followed by 809. This needs at least one
    // problem in the world, since `Math.max` without values is negative infinity.
    const reported = problem({
      id: Math.max(...world.problems.map((one) => one.id)) + 1,
      created_at: utcText(Date.now()),
      title,
      description,
      property: { id, alias },
      project: { id: project.id },
      reporter: reporterOf(contractor.id, `${contractor.first_name} ${contractor.last_name}`),
      tags: photosIn(request),
    });
    world.problems.push(reported);
    return recordOf(world, reported);
  });

  fastify.post<OneProblem & { Body: Form }>('/api/3.0/contractors/problems/:id', (request) => {
    const changed = find(request.params);
    // The form replaces the title and description as a whole, so a description left out becomes
    // null. Status, reporter and project stay as they were.
    const { title, description = null, 'tags[]': stored = [] } = request.body;
    // Each entry is the JSON of one photo, and only those marked `deleted` matter. A photo that
    // the form doesn't mention is kept, and new uploads go after the kept ones.
    const gone = [stored].flat().flatMap((text) => {
      const photo = JSON.parse(text);
      return photo.deleted ? [photo.id] : [];
    });
    const kept = (changed.tags ?? []).filter(({ id }) => !gone.includes(id));
    Object.assign(changed, { title, description, tags: [...kept, ...photosIn(request)] });
    return recordOf(sandbox.world, changed);
  });
}

/** Returns a problem with the job in which it has to be solved, or else the one in which it was reported. */
function recordOf({ projects }: World, reported: Problem): Problem {
  // Only a project with an assignment counts. While the job of solving the problem is still an
  // unanswered offer, the record keeps the project in which the problem was reported.
  const job = projects.find(({ problemId, assignmentId }) => problemId === reported.id && assignmentId);
  if (!job?.assignmentId) return reported;
  // Returns a copy, so the stored problem keeps its original project.
  return { ...reported, project: { id: job.id, assignments: [{ id: job.assignmentId }] } };
}
