/*
 * Turns a stored project and its property into the texts, badges and status that the app displays.
 * `eventOf` puts everything together: it looks up the property once and hands it to the helpers
 * for price and badges, which take their currency and guests from it. Nothing here changes the
 * world, and the results depend on the current time, as an unanswered offer becomes expired merely
 * by its end passing.
 */
import type { CalendarEvent, ProjectStatus, ProjectType } from '../../../src/services/projects';
import { intlLocale, text } from '../../language';
import { clockOf, longDateOf } from '../../times';
import type { World } from '../../world';
import type { Project } from './project';
import type { Property } from './properties';

/**
 * A project must refer to an existing property. Throwing here keeps callers free of null checks
 * and makes inconsistent world data show at once.
 */
export function propertyOf({ properties }: World, { propertyId }: Pick<Project, 'propertyId'>): Property {
  const property = properties.find(({ id }) => id === propertyId);
  if (!property) throw new Error(`No property ${propertyId}`);
  return property;
}

/**
 * The order of the checks matters, because a completed project also has `startedAt` and would
 * otherwise count as in progress. Without any of the three values it is still an offer, hence
 * `requested`.
 */
export const statusOf = ({ assignmentId, startedAt, completedAt }: Project): ProjectStatus => {
  if (completedAt) return 'completed';
  if (startedAt) return 'in_progress';
  return assignmentId ? 'not_started' : 'requested';
};

export const hasEnded = ({ end }: Project) => Date.parse(end) < Date.now();

/**
 * Only ledger entries of kind `project` count, so another kind of entry for the same project
 * doesn't make it paid.
 */
const isPaid = ({ ledger }: World, { id }: Project) =>
  ledger.some(({ projectId, kind, status }) => projectId === id && kind === 'project' && ['succeeded', 'paid'].includes(status));

/**
 * Derives badges from the state and puts the project's own tags last. A project that was deleted
 * after completion gets `completed` but not `ghost_project`. An open cleaning that has started, in
 * a home with guests, gets `in_progress` and `guests_arrive_same_day`.
 */
export function tagsOf(world: World, project: Project, home: Property) {
  const { deletedAt, completedAt, startedAt, assignmentId, type, tags } = project;
  // Badges that ask for attention depend on this, so a finished or deleted project no longer shows
  // them.
  const isOpen = !completedAt && !deletedAt;
  return [
    ...(deletedAt && !completedAt ? ['ghost_project'] : []),
    ...(completedAt ? ['completed'] : []),
    ...(completedAt && isPaid(world, project) ? ['paid'] : []),
    ...(isOpen && startedAt ? ['in_progress'] : []),
    ...(isOpen && !assignmentId && hasEnded(project) ? ['expired'] : []),
    ...(isOpen && type === 'cleaning' && home.guests.length > 0 ? ['guests_arrive_same_day'] : []),
    ...(isOpen && world.problems.some(({ property, status }) => property.id === home.id && status !== 'solved') ? ['problem_report'] : []),
    ...tags,
  ];
}

/**
 * The format is fixed to US English and only the currency varies: 85 in USD gives "$85.00", and
 * `priceOf` makes that "$85.00/h" for hourly work.
 */
export const money = (amount: number, { currency }: Property) =>
  new Intl.NumberFormat('en-US', { style: 'currency', currency }).format(amount);

export const priceOf = ({ price, isHourly }: Project, property: Property) => `${money(price, property)}${isHourly ? '/h' : ''}`;

/**
 * Unlike `money`, this groups digits by the locale from `intlLocale`, and the unit is a translated
 * text.
 */
export const sizeOf = ({ size, sizeUnit }: Property) =>
  `${size.toLocaleString(intlLocale())} ${text(sizeUnit === 'SQ_M' ? 'measures.squareMeterShort' : 'measures.squareFeetShort')}`;

export const typeOf = ({ projectTypes }: World, { type }: Project): ProjectType | null =>
  projectTypes.find(({ key }) => key === type) ?? null;

/** Returns a project as the lists and the calendar show it. */
export function eventOf(world: World, project: Project): CalendarEvent {
  const property = propertyOf(world, project);
  const zone = property.timezone;
  const { start, end, startedAt, completedAt, assignmentId, offerId } = project;
  // "9:00 AM" in every language, because the app converts this for cleaners who prefer 24 hours.
  const clock = (time: string) => clockOf(time, zone, 'en');
  // `id` is the assignment id if there is one and the offer id before that, the same rule by which
  // `pageOf` filters. The start and completion texts are missing, not null, until those times are
  // set, since spreading null adds nothing. Pictures repeat after eight homes: property 601 gets
  // `1.png`, as 601 % 8 is 1.
  return {
    id: assignmentId ?? offerId,
    projectId: project.id,
    assignmentId,
    offerId,
    accepted: assignmentId !== null,
    completed: completedAt !== null,
    status: statusOf(project),
    projectStart: start,
    projectEnd: end,
    propertyTimezone: property.timezone,
    project_type: typeOf(world, project),
    propertyColor: property.color,
    propertyImageUrl: `/pictures/homes/${property.id % 8}.png`,
    propertyAlias: property.alias,
    priceLocalized: priceOf(project, property),
    bedrooms: property.bedrooms,
    beds: property.beds,
    bathrooms: property.bathrooms,
    size: property.size,
    size_unit: property.sizeUnit,
    badges: tagsOf(world, project, property),
    formattedProjectStartDateString: longDateOf(start, zone),
    formattedProjectEndDateString: longDateOf(end, zone),
    projectStartTimeString: clock(start),
    projectEndTimeString: clock(end),
    ...(startedAt && {
      formattedAssignmentStartDateString: longDateOf(startedAt, zone),
      formattedAssignmentStartTimeString: clock(startedAt),
    }),
    ...(completedAt && {
      formattedAssignmentCompleteDateString: longDateOf(completedAt, zone),
      formattedAssignmentCompleteTimeString: clock(completedAt),
    }),
  };
}
