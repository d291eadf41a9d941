import { at, DAY, HOUR, MINUTE, utcText } from '../../times';
import { type Project, project } from './project';
import { reimbursement } from './reimbursements';

const here = 'America/New_York';
const done = (start: string, hours = 3) => ({
  isAccepted: true,
  start,
  hours,
  startedAt: start,
  completedAt: utcText(Date.parse(start) + hours * HOUR - 20 * MINUTE),
});

/** Returns a time relative to the current one, so that a job is in progress at any time of day. */
const now = (hours: number) => utcText(Math.round((Date.now() + hours * HOUR) / (30 * MINUTE)) * 30 * MINUTE);

const soap = { title: 'Dish soap', description: 'The bottle was empty.', quantity: 2, unitPrice: 3.5 };
const bulbs = { title: 'Light bulbs', description: 'Two had burnt out.', quantity: 2, unitPrice: 4.25 };
const vacuum = { title: 'Vacuum cleaner', description: 'The old one smoked.', quantity: 1, unitPrice: 189 };

type Seed = Parameters<typeof project>[1];

const accepted = (): Seed[] => [
  {
    isAccepted: true,
    start: now(-1),
    hours: 4,
    startedAt: utcText(Date.now() - 50 * MINUTE),
    customerNotes: 'Please look for a <b>blue scarf</b> that the last guests have left.',
    notes: 'The scarf is on the shelf by the door.',
    summary: 'Turnover between two families. The new guests arrive at four.',
    needsChecklist: true,
    needsInventory: true,
    paymentRequests: [reimbursement(901, 'pending', [soap])],
  },
  {
    isAccepted: true,
    propertyId: 602,
    start: now(2),
    needsChecklist: true,
    price: 95,
  },
  { isAccepted: true, propertyId: 606, type: 'maintenance', start: now(3), hours: 1, price: 25, isHourly: true },
  { isAccepted: true, type: 'inspection', start: at(1, '15:00', here), hours: 1, price: 40, inspects: 4901 },
  {
    isAccepted: true,
    propertyId: 603,
    type: 'pool_cleaning',
    start: at(1, '09:00', 'America/Los_Angeles'),
    hours: 2,
    price: 150,
  },
  {
    isAccepted: true,
    propertyId: 604,
    type: 'linen_delivery',
    start: at(2, '10:00', 'Europe/Berlin'),
    hours: 1,
    price: 30,
    customerNotes: 'Bitte auch die Blumen gießen.',
  },
  ...[3, 10, 17].map((day) => ({
    isAccepted: true,
    propertyId: 602,
    type: 'trash_pickup',
    start: at(day, '07:00', 'America/Chicago'),
    hours: 1,
    price: 20,
    seriesId: 1,
  })),
  { isAccepted: true, propertyId: 605, type: 'welcoming', start: at(4, '16:00', 'Asia/Tokyo'), hours: 1, price: 35 },
  { isAccepted: true, type: 'maintenance', start: at(5, '09:00', here), hours: 2, price: 80, problemId: 801 },
  { isAccepted: true, propertyId: 606, type: 'checkout', start: at(6, '11:00', here), hours: 1, price: 25 },
  {
    ...done(at(-1, '10:00', here)),
    bonus: 15,
    tip: 20,
    tags: ['paid', 'quality_control_pass'],
    notes: 'All is well.',
    paymentRequests: [reimbursement(903, 'accepted', [bulbs])],
  },
  {
    ...done(at(-2, '09:00', here), 1),
    propertyId: 606,
    type: 'maintenance',
    price: 60,
    isHourly: true,
    paymentRequests: [reimbursement(904, 'canceled', [soap])],
  },
  {
    ...done(at(-3, '10:00', 'Europe/Berlin'), 2),
    propertyId: 604,
    price: 55,
    tags: ['quality_control_fail'],
    paymentRequests: [reimbursement(905, 'rejected', [vacuum], { currencySymbol: '€' })],
  },
  { ...done(at(-4, '16:00', 'Asia/Tokyo'), 1), propertyId: 605, type: 'welcoming', deletedAt: utcText(Date.now() - DAY) },
  { isAccepted: true, start: at(8, '13:00', here), deletedAt: utcText(Date.now() - DAY) },
];

/** Weekly cleanings of three homes, each on its own weekday. */
const weekly = (): Seed[] =>
  [-8, -7, -6, -5, -4, -3, -2, -1, 1, 2, 3, 4, 5, 6, 7, 8].flatMap((week) =>
    [601, 602, 606].map((propertyId, i) => {
      const start = at(week * 7 + i * 2, '10:00', here);
      return { propertyId, price: 110, ...(week < 0 ? { ...done(start), tags: ['paid'] } : { start, isAccepted: true }) };
    }),
  );

const offers = (): Seed[] => [
  { start: at(-1, '17:00', here), propertyId: 606 },
  { start: at(7, '11:00', here), propertyId: 602, customerNotes: 'The door to the garage stays locked.' },
  { start: at(9, '12:00', here), propertyId: 603, price: 210 },
  { start: at(2, '17:00', here), type: 'inspection', hours: 1, price: 40, inspects: 4902 },
  { start: at(3, '17:00', here), propertyId: 607, price: 85 },
  { start: at(3, '20:00', here), propertyId: 604, type: 'linen_delivery', hours: 1, price: 30 },
  { start: at(5, '17:00', here), propertyId: 602, type: 'pool_cleaning', hours: 2, seriesId: 2 },
  { start: at(6, '17:00', here), type: 'welcoming', hours: 1, price: 35 },
  { start: at(10, '17:00', here), propertyId: 606, type: 'maintenance', isHourly: true, price: 25 },
  { start: at(11, '17:00', here), propertyId: 603, type: 'trash_pickup', hours: 1, price: 20 },
  ...[12, 13, 14, 15, 16, 18, 19, 20].map((day) => ({ start: at(day, '17:00', here), propertyId: 601 + (day % 3) })),
  { start: at(21, '17:00', here), deletedAt: utcText(Date.now() - HOUR) },
];

/** Completed yesterday, with a draft of a reimbursement request. */
const withDraftRequest = (): Seed => ({
  ...done(at(-1, '15:00', here), 2),
  propertyId: 602,
  price: 95,
  paymentRequests: [reimbursement(902, 'draft', [soap, bulbs])],
});

const teammate = { name: 'Sofia Alvarez', userId: 2405 };

const ofTeammates = (): Project[] => [
  project(4901, {
    ...done(at(1, '11:00', here)),
    completedAt: null,
    startedAt: null,
    teammate,
    customerNotes: 'Two sets of towels, please.',
  }),
  project(4902, { start: at(2, '12:00', here), teammate }),
];

/** Projects of every status, type and time zone, around today. */
export const projects = (): Project[] => [
  ...[...accepted(), ...weekly(), ...offers(), withDraftRequest()].map((seed, i) => project(5001 + i, seed)),
  ...ofTeammates(),
];
