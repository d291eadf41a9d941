import type { PaymentRequest } from '../../../src/services/projects';
import { DAY, HOUR, moment } from '../../times';
import { DEMO_CLEANER } from '../accounts';

export type Project = {
  /** The project's number; the offer and the assignment have ids of their own. */
  id: number;
  /** Whose it is, or whom it is offered to. */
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
  /** Beside the tags that follow from the rest. */
  tags: string[];
  customerNotes: string | null;
  notes: string;
  needsChecklist: boolean;
  needsInventory: boolean;
  /** What the customer says of the whole job. */
  summary: string | null;
  /** The repetitions of a project share one. */
  seriesId: number | null;
  /** For an inspection: the cleaning that it looks at. */
  inspects: number | null;
  /** Somebody else who has the job: it never stands in this cleaner's lists. */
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
    end: moment(Date.parse(fields.start) + hours * HOUR),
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

const A_DAY = 8;

/** Many accepted projects from tomorrow on, for tests of speed: `sandbox.world.projects = acceptedProjects(10_000)`. */
export const acceptedProjects = (count: number): Project[] =>
  Array.from({ length: count }, (_, i) => {
    const start = moment(Math.ceil(Date.now() / DAY) * DAY + Math.floor(i / A_DAY) * DAY + (12 + (i % A_DAY)) * HOUR);
    return project(100_001 + i, { start, hours: 1, propertyId: 601 + (i % 6), isAccepted: true });
  });
