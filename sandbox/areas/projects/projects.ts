/*
 * Builds the sample projects, with times relative to the moment of the call. `projects` gathers
 * seeds for accepted jobs, weekly cleanings, offers and a completed job with a draft request,
 * numbers them, and lets `project` fill in the fields they leave out. Jobs of a teammate come last
 * under fixed ids, because inspections refer to them. The seeds spread shared constants for homes,
 * so a value written after a spread replaces the one in it. Order matters too: ids follow it, and
 * `staysAt` gives a home's first guests to its first cleaning or welcome in the list.
 */
import { DAY, HOUR, MINUTE, utcText } from '../../times';
import { on, type Project, project, soon } from './project';
import { reimbursement } from './reimbursements';

/**
 * Fields of a job that started on time and was finished 20 minutes before its planned end: with
 * the default 3 hours, a start at 10:00 gives a completion at 12:40. Spread it before any field
 * that should differ.
 */
const done = (start: string, hours = 3) => ({
  isAccepted: true,
  start,
  hours,
  startedAt: start,
  completedAt: utcText(Date.parse(start) + hours * HOUR - 20 * MINUTE),
});

/**
 * The price is for a cleaning. Seeds of other types set their own after the spread.
 */
const loft = { propertyId: 601, price: 120 };
const cottage = { propertyId: 602, price: 110 };
const studio = { propertyId: 606, price: 70 };
/** For distant homes. */
const videoCall = { type: 'welcoming', hours: 1, price: 35, customerNotes: 'I can’t be there that day. Please do this by video call.' };

/**
 * The title must be a key of `photos` in reimbursements.ts, where the picture's path is looked up.
 * Two at 3.50 make 7.00.
 */
const soap = { title: 'Dish soap', description: 'The bottle was empty.', quantity: 2, unitPrice: 3.5 };
const bulbs = { title: 'Light bulbs', description: 'Two had burnt out.', quantity: 2, unitPrice: 4.25 };
/**
 * At 189 it is above the limit of 100 up to which customers accept, which fits the rejected
 * request that uses it.
 */
const vacuum = { title: 'Vacuum cleaner', description: 'The old one smoked, so I ordered a new one.', quantity: 1, unitPrice: 189 };

/**
 * Taken from the signature of `project`, so it follows any change there. It allows `hours` and
 * `isAccepted`, which only `project` can turn into an end time and an assignment id.
 */
type Seed = Parameters<typeof project>[1];

/**
 * A function rather than a constant, so that times are worked out anew on each call. The job in
 * progress stays first: it gets id 5001 and is the loft's first cleaning in the list, which makes
 * the guests after it the first of that home.
 */
const accepted = (): Seed[] => [
  {
    ...loft,
    isAccepted: true,
    // In progress at any time of day.
    start: utcText(Math.round((Date.now() - HOUR) / (30 * MINUTE)) * 30 * MINUTE),
    hours: 2.5,
    startedAt: utcText(Date.now() - 50 * MINUTE),
    customerNotes: 'Please look for a <b>blue scarf</b> that the last guest has left behind.',
    notes: 'The scarf is on the shelf by the door.',
    summary: 'Turnover for a family with a small child and a dog. Please put the vases on the top shelf.',
    needsChecklist: true,
    needsInventory: true,
    paymentRequests: [reimbursement(901, 'pending', [soap])],
  },
  { ...cottage, isAccepted: true, start: on(1, '14:00'), needsChecklist: true, customerNotes: 'Bitte auch die Blumen gießen.' },
  { ...studio, isAccepted: true, type: 'maintenance', start: soon(2), hours: 1, price: 35, isHourly: true },
  { ...videoCall, isAccepted: true, propertyId: 603, start: on(1, '18:00') },
  { ...studio, isAccepted: true, type: 'linen_delivery', start: on(2, '09:00'), hours: 1, price: 30 },
  { ...studio, isAccepted: true, type: 'inspection', start: on(2, '15:00'), hours: 1, price: 40, inspects: 4901 },
  { ...cottage, isAccepted: true, type: 'pool_cleaning', start: on(3, '10:00'), hours: 2, price: 90 },
  ...[3, 10].map((day) => ({
    ...studio,
    isAccepted: true,
    type: 'trash_pickup',
    start: on(day, '07:00'),
    hours: 1,
    price: 20,
    seriesId: 1,
  })),
  { ...videoCall, isAccepted: true, propertyId: 605, start: on(4, '08:00') },
  { ...loft, isAccepted: true, type: 'maintenance', start: on(5, '09:00'), hours: 2, price: 80, problemId: 801 },
  { ...loft, isAccepted: true, type: 'checkout', start: on(4, '11:00'), hours: 1, price: 25 },
  {
    ...loft,
    ...done(on(-1, '10:00')),
    bonus: 15,
    tip: 20,
    tags: ['quality_control_pass'],
    notes: 'All is well.',
    paymentRequests: [reimbursement(903, 'accepted', [bulbs], { requestedAt: on(-1, '10:30') })],
  },
  {
    ...studio,
    ...done(on(-2, '09:00'), 1),
    type: 'maintenance',
    price: 35,
    isHourly: true,
    paymentRequests: [reimbursement(904, 'canceled', [soap], { requestedAt: on(-2, '09:30') })],
  },
  {
    ...videoCall,
    ...done(on(-3, '08:00'), 1),
    propertyId: 604,
    paymentRequests: [reimbursement(905, 'rejected', [vacuum], { requestedAt: on(-3, '08:30'), currencySymbol: '€' })],
  },
  { ...videoCall, ...done(on(-6, '08:00'), 1), propertyId: 605, deletedAt: utcText(Date.now() - DAY) },
  { ...loft, isAccepted: true, start: on(8, '13:00'), deletedAt: utcText(Date.now() - DAY) },
];

/** Weekly cleanings of three homes, each on its own weekday. */
const weekly = (): Seed[] =>
  [-8, -7, -6, -5, -4, -3, -2, -1, 1, 2, 3, 4, 5, 6, 7, 8].flatMap((week) =>
    [loft, cottage, studio].map((home, i) => {
      // Steps of two days keep the three homes on different weekdays. Week 1 gives days 7, 9 and
      // 11, week -1 gives days -7, -5 and -3. Week 0 is left out, as the other seeds fill the days
      // around today.
      const start = on(week * 7 + i * 2, '10:00');
      // Past weeks are completed and future ones only accepted. `done` already contains the start
      // and the acceptance.
      return { ...home, ...(week < 0 ? done(start) : { start, isAccepted: true }) };
    }),
  );

/** The first one has expired, and the next two overlap with accepted projects. */
const offers = (): Seed[] => [
  { ...studio, start: on(-1, '13:00') },
  { ...cottage, start: on(7, '11:00'), customerNotes: 'The door to the garage stays locked.' },
  { ...loft, start: on(9, '12:00') },
  { ...loft, start: on(4, '16:00'), type: 'inspection', hours: 1, price: 40, inspects: 4902 },
  { propertyId: 607, start: on(5, '13:00'), price: 160 },
  { ...videoCall, propertyId: 605, start: on(6, '08:00') },
  { ...cottage, start: on(10, '10:00'), type: 'pool_cleaning', hours: 2, price: 90, seriesId: 2 },
  { ...loft, start: on(7, '16:00'), type: 'welcoming', hours: 1, price: 35 },
  { ...studio, start: on(12, '09:00'), type: 'maintenance', hours: 1, price: 35, isHourly: true },
  { ...videoCall, propertyId: 604, start: on(11, '15:00') },
  ...[12, 13, 14, 15, 16, 18, 19, 20].map((day) => ({ ...[loft, studio, cottage][day % 3], start: on(day, '14:00') })),
  { ...loft, start: on(21, '14:00'), deletedAt: utcText(Date.now() - HOUR) },
];

/** Completed yesterday, with a draft of a reimbursement request. */
const withDraftRequest = (): Seed => ({
  ...cottage,
  ...done(on(-1, '15:00'), 2),
  tags: ['quality_control_fail'],
  paymentRequests: [reimbursement(902, 'draft', [soap, bulbs])],
});

const teammate = { name: 'Sofia Alvarez', userId: 2405 };

/**
 * These call `project` themselves because their ids must equal the `inspects` values 4901 and 4902
 * in the seeds. Each cleaning ends an hour before its inspection starts. In the first one, the two
 * nulls have to follow `done`, which would otherwise mark a future job as started and completed.
 */
const ofTeammates = (): Project[] => [
  project(4901, {
    ...studio,
    ...done(on(2, '11:00')),
    completedAt: null,
    startedAt: null,
    teammate,
    customerNotes: 'Two sets of towels, please.',
  }),
  project(4902, { ...loft, start: on(4, '12:00'), teammate }),
];

/** Projects of every status, type and time zone, around today. */
export function projects(): Project[] {
  // Still seeds without ids at this point, so they can be split by completion before they are
  // numbered.
  const all = [...accepted(), ...weekly(), ...offers(), withDraftRequest()];
  // Oldest first, so that a later job has a higher id. Completed jobs count up from 4951 and all
  // others from 5001, so there is room for 50 completed ones before the ids collide. Sorting
  // changes only the filtered copy, not `all`.
  const completed = all.filter(({ completedAt }) => completedAt).sort((one, other) => Date.parse(one.start) - Date.parse(other.start));
  return [
    ...all.filter(({ completedAt }) => !completedAt).map((seed, i) => project(5001 + i, seed)),
    ...completed.map((seed, i) => project(4951 + i, seed)),
    ...ofTeammates(),
  ];
}
