/*
 * Turns a stored project into the full answer for the details screen. `recordOf` first gathers
 * what several fields depend on, namely the home and its zone, checklist, photos, stays and
 * account link, and then lays it all out in one flat object. Dates and times are formatted in the
 * home's zone, not the cleaner's. The helpers below it work out earnings and look up the inspected
 * cleaning and the reported problem. Nothing here changes the world, so the answer reflects its
 * state at the time of the call.
 */
import type { ProjectAnswer } from '../../../src/services/projects';
import { isItemDone } from '../../../src/utils/checklist';
import { clockOf, dayOf, HOUR, longDateOf, shortDateOf, utcText } from '../../times';
import type { World } from '../../world';
import { connectionOf, customerOf, nameOf } from '../customers';
import { rotamintLinkOf } from '../integrations';
import { earningsIn } from '../ledger';
import { eventOf, money, priceOf, propertyOf, statusOf, tagsOf, typeOf } from './event';
import type { Project } from './project';
import type { Property } from './properties';
import { accessOf, bookingOf, guestsOf, staysAt } from './stays';
import { checklistOf, photosOf } from './work';

/** How long before its scheduled time a job can be started. */
const EARLY_START = 4 * HOUR;

/** Returns an assignment or offer with everything that the project details show. */
export function recordOf(world: World, project: Project): ProjectAnswer {
  // Comes first, since the zone, the stays, the prices and the owner all depend on it.
  const property = propertyOf(world, project);
  const zone = property.timezone;
  const { start, end, assignmentId, startedAt, completedAt, teammate } = project;
  // A job at 14:00 can be started from 10:00. Near midnight this may fall on the day before, which
  // is why the answer has a date for it as well as a time.
  const allowedStart = utcText(Date.parse(start) - EARLY_START);
  // Headings included. If it is empty, the answer has neither a checklist id nor a title.
  const checklist = checklistOf(world, project);
  // Headings can't be ticked off, so they must not count towards the progress: 11 entries with 3
  // headings make 8 tasks.
  const tasks = checklist.filter(({ is_subtitle }) => !is_subtitle);
  // The first three serve as previews, while the counter covers the whole list.
  const photos = photosOf(world, project);
  // Decides both the flag and whether the account's user id and token are part of the answer.
  const isLinked = rotamintLinkOf(world, project.cleanerId) !== undefined;
  // In order of arrival. The searches for the next and the previous booking rely on that.
  const stays = staysAt(world, property);
  // Taken from the end of the job, as in `staysAt`, so that a cleaning past midnight still matches
  // the arrival that follows it.
  const day = dayOf(end, zone);
  // Dates like "2026-03-05" sort as text in the order of time. For a job that ends on March 6,
  // with arrivals on March 5 and 8, this finds March 8. An arrival on the same day counts as next.
  const nextStay = stays.find(({ arrivesOn }) => arrivesOn >= day);
  // Null without a next stay, and the fields derived from it are then null too.
  const next = bookingOf(nextStay);
  // The id is that of the assignment once there is one, and that of the offer before: project 5001
  // is 25001 when accepted and 15001 as an offer. Spreading a null time adds nothing, so the
  // started and completed fields are absent, not null, until then. `allowComplete` compares two
  // texts from `utcText` and needs them to sort by time. The next arrival is formatted at noon
  // UTC, which keeps it on its calendar day.
  return {
    id: assignmentId ?? project.offerId,
    isAssignment: assignmentId !== null,
    projectId: project.id,
    status: statusOf(project),
    projectStatus: statusOf(project),
    projectType: typeOf(world, project),
    projectTags: tagsOf(world, project, property),
    projectSummary: project.summary,
    projectStart: start,
    projectEnd: end,
    begin_time_iso: start,
    end_time_iso: end,
    start_time: clockOf(start, zone),
    start_date: shortDateOf(start, zone),
    startDateAlternative: longDateOf(start, zone),
    end_time: clockOf(end, zone),
    end_date: shortDateOf(end, zone),
    endDateAlternative: longDateOf(end, zone),
    allowComplete: allowedStart <= utcText(Date.now()),
    allowed_start_date: shortDateOf(allowedStart, zone),
    allowed_start_time: clockOf(allowedStart, zone),
    completed: completedAt !== null,
    startedAt,
    ...(startedAt && {
      assignmentStartedDate: longDateOf(startedAt, zone),
      assignmentStartedTime: clockOf(startedAt, zone),
      formattedAssignmentStartedDate: shortDateOf(startedAt, zone),
    }),
    ...(completedAt && {
      assignmentCompletedDate: longDateOf(completedAt, zone),
      assignmentCompletedTime: clockOf(completedAt, zone),
      formattedAssignmentCompletedDate: shortDateOf(completedAt, zone),
      earnings: earningsOf(project, property),
    }),
    chargeType: project.isHourly ? 'HOURLY' : 'FLAT',
    minHourlyAssignmentDuration: project.isHourly ? 30 : null,
    maxHourlyAssignmentDuration: project.isHourly ? 480 : null,
    priceLocalized: priceOf(project, property),
    priceOnly: project.price,
    paymentRequests: project.paymentRequests.map((one) => ({ ...one, requestedAt: one.requestedAt && longDateOf(one.requestedAt, zone) })),
    notes: project.notes,
    projectNotes: project.customerNotes,
    property_description: property.description,
    cleaner_description: null,
    propertyId: property.id,
    propertyAlias: property.alias,
    propertyAddress: property.address,
    propertyOwnerName: nameOf(customerOf(world, property.ownerId)),
    propertyUserID: property.ownerId,
    customerUserId: property.ownerId,
    contractorName: teammate?.name ?? null,
    contractorUserId: teammate?.userId ?? null,
    propertyTimezone: property.timezone,
    propertyColor: property.color,
    propertyIsDeleted: property.isDeleted,
    isCleanerEnabledOnProperty: true,
    latitude: property.latitude,
    longitude: property.longitude,
    bedrooms: property.bedrooms,
    beds: property.beds,
    bathrooms: property.bathrooms,
    accessCode: assignmentId ? property.accessCode : null,
    propertyAccessIntegration: accessOf(property),
    wifi_network: property.wifi?.name ?? null,
    wifi_password: property.wifi?.password ?? null,
    checklistId: checklist.length > 0 ? property.id : null,
    checklistTitle: checklist.length > 0 ? `${property.alias.split(' ').slice(0, 3).join(' ')} checklist` : null,
    checklistItemsChecked: tasks.filter(isItemDone).length,
    checklistItemsTotal: tasks.length,
    completedChecklistRequired: project.needsChecklist,
    completedInventoryRequired: project.needsInventory,
    allow_cleaner_add_checklist_items: !property.isChecklistFixed,
    previewImages: photos.slice(0, 3).map(({ id, url, thumbnail }) => ({ id, small: thumbnail ?? url, full: url })),
    imageCounter: photos.length,
    booking: null,
    nextBooking: next,
    previousBooking: bookingOf(stays.findLast(({ leavesOn }) => leavesOn <= day)),
    nextBookingStart: next?.begin_ymd ?? null,
    formattedNextBookingStart: next && longDateOf(`${next.begin_ymd}T12:00:00Z`, 'UTC'),
    nextBookingDuration: next?.qtyNights ?? null,
    guests: guestsOf(nextStay, next),
    isRepeatingSpecialProject: project.seriesId !== null,
    fromMarketpalce: connectionOf(world, project.cleanerId, property.ownerId)?.fromMarketplace ?? false,
    hostHasEnhancedCleaningBadge: false,
    associatedProject: inspectedBy(world, project),
    createdFromProblem: problemOf(world, project),
    deleted_at: project.deletedAt,
    completedOnRotamint: false,
    isRotamintIntegratedContractor: isLinked,
    rotamintIntegration: isLinked ? { user_id: world.rotamint.userId, access_token: world.rotamint.accessToken } : null,
  };
}

/**
 * Used for completed projects only. `earningsIn` counts in cents, so the total is summed before
 * the division, which avoids rounding errors: 12000 + 1500 + 2000 becomes 155.
 */
function earningsOf(project: Project, property: Property) {
  // Renames `project`, the pay without bonus and tip, because the parameter already has that name.
  // 160 minutes are shown as "2h 40m".
  const { minutes, bonus, tip, project: earned } = earningsIn(project);
  const amount = (cents: number) => money(cents / 100, property);
  return {
    total: { amount: amount(earned + bonus + tip) },
    project: { amount: amount(earned), time_spent: `${Math.floor(minutes / 60)}h ${minutes % 60}m` },
    performance_bonus: { amount: amount(bonus), amount_raw: bonus / 100 },
    tipping: { amount: amount(tip), amount_raw: tip / 100 },
  };
}

/**
 * Null if the project isn't an inspection or the cleaning doesn't exist. A null `inspects` equals
 * no project's id, so it needs no check of its own.
 */
function inspectedBy(world: World, { inspects }: Project) {
  const cleaning = world.projects.find(({ id }) => id === inspects);
  if (!cleaning) return null;
  // A cleaning without a teammate is this cleaner's own, and a fixed name and id stand for them.
  const { name, userId } = cleaning.teammate ?? { name: 'Maria Santos', userId: 1007 };
  return { contractorName: name, contractorUserId: userId, cleaningProject: eventOf(world, cleaning) };
}

/**
 * Only the id and title are passed on, and null if no problem has this id.
 */
function problemOf({ problems }: World, { problemId }: Project) {
  const problem = problems.find(({ id }) => id === problemId);
  return problem ? { id: problem.id, title: problem.title } : null;
}
