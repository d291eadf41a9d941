import type { PaymentRequest } from '../../../src/services/projects';
import { at, DAY, HOUR, utcText } from '../../times';
import { DEMO_CLEANER } from '../accounts';

export type Project = {
  /** Project number. The offer and the assignment have their own ids. */
  id: number;
  /** Cleaner that the project is assigned or offered to. */
  cleanerId: number;
  offerId: number;
  /** Null until the cleaner accepts. */
  assignmentId: number | null;
  type: string;
  propertyId: number;
  start: string;
  end: string;
  startedAt: string | null;
  completedAt: string | null;
  deletedAt: string | null;
  price: number;
  isHourly: boolean;
  bonus: number;
  tip: number;
  /** Tags in addition to those that `tagsOf` derives. */
  tags: string[];
  customerNotes: string | null;
  notes: string;
  needsChecklist: boolean;
  needsInventory: boolean;
  /** The customer's description of the whole job. */
  summary: string | null;
  /** Shared by all repetitions of a project. */
  seriesId: number | null;
  /** For an inspection: id of the cleaning to inspect. */
  inspects: number | null;
  /** Another cleaner who has the job. This cleaner's lists don't include it. */
  teammate: { name: string; userId: number } | null;
  problemId: number | null;
  paymentRequests: PaymentRequest[];
};

type Fields = Partial<Project> & Pick<Project, 'start'> & { hours?: number; isAccepted?: boolean };

export const assignmentIdOf = (id: number) => id + 20_000;

export function project(id: number, { hours = 3, isAccepted = false, ...fields }: Fields): Project {
  return {
    id,
    cleanerId: DEMO_CLEANER,
    offerId: id + 10_000,
    assignmentId: isAccepted ? assignmentIdOf(id) : null,
    type: 'cleaning',
    propertyId: 601,
    end: utcText(Date.parse(fields.start) + hours * HOUR),
    startedAt: null,
    completedAt: null,
    deletedAt: null,
    price: 120,
    isHourly: false,
    bonus: 0,
    tip: 0,
    tags: [],
    customerNotes: null,
    notes: '',
    needsChecklist: false,
    needsInventory: false,
    summary: null,
    seriesId: null,
    inspects: null,
    teammate: null,
    problemId: null,
    paymentRequests: [],
    ...fields,
  };
}

/** Returns a time in the cleaner's zone. All jobs are planned in it, also those in other zones, so that they never overlap. */
export const on = (day: number, clock: string) => at(day, clock, 'America/New_York');

/** Returns a time some hours from now, or from 7 AM if it is too early or too late to clean. */
export function soon(hours: number) {
  const now = Math.ceil(Date.now() / HOUR) * HOUR;
  const morning = Date.parse(on(now > Date.parse(on(0, '14:00')) ? 1 : 0, '07:00'));
  return utcText(Math.max(now, morning) + hours * HOUR);
}

const PROJECTS_PER_DAY = 8;

/** Returns many accepted projects from tomorrow on, for performance tests: `sandbox.world.projects = acceptedProjects(10_000)`. */
export const acceptedProjects = (count: number): Project[] =>
  Array.from({ length: count }, (_, i) => {
    const start = utcText(
      Math.ceil(Date.now() / DAY) * DAY + Math.floor(i / PROJECTS_PER_DAY) * DAY + (12 + (i % PROJECTS_PER_DAY)) * HOUR,
    );
    return project(100_001 + i, { start, hours: 1, propertyId: 601 + (i % 6), isAccepted: true });
  });
