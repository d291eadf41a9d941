/*
 * Lists the cleaner's projects as pages of offers, pages of assignments and a calendar by day.
 * Each request starts from the account's own projects, narrows and sorts them, and converts only
 * those it returns with `eventOf`. Projects that are deleted or have a `teammate` are left out
 * everywhere, by `isListed`. The filters return new arrays, so sorting them leaves the order in
 * the world alone.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { DAY, dayOf, utcText } from '../../times';
import type { World } from '../../world';
import { eventOf } from './event';
import type { Project } from './project';

const PAGE_SIZE = 15;

const isListed = ({ teammate, deletedAt }: Project) => !teammate && !deletedAt;
const bySoonest = (one: Project, other: Project) => Date.parse(one.start) - Date.parse(other.start);

export const projectsOf = ({ projects }: World, cleaner: number) => projects.filter(({ cleanerId }) => cleanerId === cleaner);

/** Returns the projects that wait for the cleaner's answer. */
export const offersOf = (projects: Project[]) => projects.filter((one) => isListed(one) && !one.assignmentId).sort(bySoonest);

/** Returns the accepted projects, except those that ended more than two days ago. */
export const assignmentsOf = (projects: Project[]) => {
  // An assignment that ended 47 hours ago is still listed, and one that ended 49 hours ago isn't.
  const earliest = Date.now() - 2 * DAY;
  return projects.filter((one) => isListed(one) && one.assignmentId && Date.parse(one.end) > earliest).sort(bySoonest);
};

type PageQuery = { page?: string; 'ids[]'?: string | string[] };

/**
 * Filters before it counts, so the totals describe the requested ids only. Pages start at 1: of 33
 * projects, page 3 holds the last three, and `lastPage` is 3. Without results `lastPage` is still
 * 1, and a page past the end is empty.
 */
function pageOf(found: Project[], { page = '1', 'ids[]': ids }: PageQuery) {
  // Compares as text, because ids in a query are strings. One id arrives as a string and several
  // as an array.
  const wanted = ids === undefined ? found : found.filter((one) => [ids].flat().includes(String(one.assignmentId ?? one.offerId)));
  const currentPage = Number(page);
  return {
    projects: wanted.slice((currentPage - 1) * PAGE_SIZE, currentPage * PAGE_SIZE),
    counts: { total: wanted.length, currentPage, lastPage: Math.max(1, Math.ceil(wanted.length / PAGE_SIZE)) },
  };
}

export function lists(fastify: FastifyInstance, sandbox: Sandbox) {
  const toEvent = (project: Project) => eventOf(sandbox.world, project);
  const own = (request: FastifyRequest) => projectsOf(sandbox.world, accountOf(sandbox.world, request).id);

  fastify.get<{ Querystring: PageQuery }>('/api/3.0/contractors/calendar/project-offers', (request) => {
    const { projects, counts } = pageOf(offersOf(own(request)), request.query);
    return { projectOffers: projects.map(toEvent), ...counts };
  });

  fastify.get<{ Querystring: PageQuery }>('/api/3.0/contractors/calendar/assignments', (request) => {
    const { projects, counts } = pageOf(assignmentsOf(own(request)), request.query);
    return { assignments: projects.map(toEvent), ...counts };
  });

  type Month = { month: string; year: string; extraDays: string };
  fastify.get<{ Querystring: Month }>('/api/3.0/contractors/calendar/events', (request) => {
    const { query } = request;
    const [year, month, margin] = [query.year, query.month, query.extraDays].map(Number) as [number, number, number];
    // The query counts months from 1 and `Date.UTC` from 0. It also accepts days outside the
    // month: March 2025 with 7 extra days starts at day -6, which is February 22.
    const first = utcText(Date.UTC(year, month - 1, 1 - margin)).slice(0, 10);
    // Day 0 of the following month is the last day of this one, so March without extra days ends
    // on the 31st, and with 7 on April 7.
    const last = utcText(Date.UTC(year, month, margin)).slice(0, 10);
    const days: Record<string, ReturnType<typeof toEvent>[]> = {};
    for (const project of own(request).filter(isListed).sort(bySoonest)) {
      // Days follow New York time, not UTC: a start at 02:00 UTC on March 2 belongs to March 1.
      // The comparison below is between texts, so `dayOf` must give the same year-month-day form
      // as `first` and `last`.
      const day = dayOf(project.start, 'America/New_York');
      if (day >= first && day <= last) days[day] = [...(days[day] ?? []), toEvent(project)];
    }
    return days;
  });
}
