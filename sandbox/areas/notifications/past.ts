/*
 * Derives a believable notification history from the projects, connections, ledger, payouts,
 * reviews and offers already in the world, so these must be filled in before
 * `addPastNotifications` runs. Its events are first collected with their times, then sorted, and
 * only then handed to `notify`, which relies on being called in order of time.
 */
import { at, DAY, HOUR } from '../../times';
import type { World } from '../../world';
import { DEMO_CLEANER } from '../accounts';
import { customerOf, nameOf } from '../customers';
import { propertyOf } from '../projects/event';
import { type Kind, type Notification, notify } from './index';

/** Tells the demo cleaner what has happened in the last three weeks, according to the other records. The newest three are unread. */
export function addPastNotifications(world: World) {
  const events: [time: number, kind: Kind, fields: Record<string, unknown>][] = [];
  const tell = (kind: Kind, event: string | null | undefined, hoursLater = 0, fields = {}) => {
    // A missing date becomes NaN, which fails both comparisons below. Callers can therefore pass a
    // null date for something that hasn't happened, and no event is recorded.
    const time = Date.parse(event ?? '') + hoursLater * HOUR;
    if (time > Date.now() - 21 * DAY && time < Date.now()) events.push([time, kind, fields]);
  };
  const own = <One extends { cleanerId: number }>(all: One[]) => all.filter(({ cleanerId }) => cleanerId === DEMO_CLEANER);
  // A record without a property is looked up with id 0, since `Number(null)` is 0.
  const placeOf = ({ propertyId }: { propertyId: number | null }) => {
    const { alias: home, ownerId } = propertyOf(world, { propertyId: Number(propertyId) });
    return { home, ownerId, name: nameOf(customerOf(world, ownerId)) };
  };

  const projects = own(world.projects).filter(({ teammate }) => !teammate);
  for (const project of projects) {
    const { id, assignmentId, start, startedAt, completedAt, deletedAt, paymentRequests } = project;
    const about = { ...placeOf(project), project: id, assignment_id: assignmentId, assignmentId };
    // An hour before the planned start, and only for a project that has been started but not
    // completed.
    if (startedAt && !completedAt) tell('projectSoon', start, -1, about);
    if (assignmentId && !completedAt) tell('projectCanceled', deletedAt, 0, about);
    for (const { status } of paymentRequests) {
      if (status?.label === 'accepted') tell('reimbursementAccepted', completedAt, -1, about);
      if (status?.label === 'rejected') tell('reimbursementRejected', completedAt, 2, about);
    }
  }
  // Projects that nobody is assigned to yet and that haven't ended: the open requests of hosts.
  const requests = projects.filter(({ assignmentId, deletedAt, end }) => !assignmentId && !deletedAt && Date.parse(end) > Date.now());
  for (const [i, { customerId }] of own(world.connections).entries()) {
    const theirs = requests.filter((project) => placeOf(project).ownerId === customerId);
    const ids = { offers: theirs.map(({ offerId }) => offerId), projects: theirs.map(({ id }) => id) };
    const name = nameOf(customerOf(world, customerId));
    // The first connection gets day -1, the second -3, the third -5, so that the requests of
    // different hosts don't all arrive at once.
    if (theirs.length > 0) tell('newProjects', at(-1 - 2 * i, '15:20', 'America/New_York'), 0, { name, ...ids });
  }

  for (const entry of own(world.ledger)) {
    if (entry.kind === 'tip') tell('tip', entry.earnedAt, 0.5, placeOf(entry));
    // A payment is announced 48 hours after it was earned. For one earned yesterday that is still
    // in the future, so `tell` leaves it out.
    if (entry.kind === 'project' && entry.status === 'succeeded') tell('paid', entry.earnedAt, 48, placeOf(entry));
  }
  for (const { arrivesOn } of own(world.payouts)) tell('payout', arrivesOn, -34);
  for (const { reviewDate } of own(world.reviews)) tell('newReview', reviewDate);
  for (const offer of own(world.offers).slice(0, 6)) {
    const about = { ...placeOf(offer), offer_id: offer.id };
    // An offer that was read but never bid on gets no notification.
    if (offer.bid || !offer.isRead) tell('newOffer', offer.sentAt, 0, about);
    // An undecided offer also takes the `bidLost` branch, but its `decidedAt` is null, so `tell`
    // drops it.
    tell(offer.outcome === 'accepted' ? 'bidAccepted' : 'bidLost', offer.decidedAt, 0, about);
  }

  // Oldest first, because `notify` puts each one in front and numbers it by the length of the
  // list.
  for (const [time, kind, fields] of events.sort(([one], [other]) => one - other)) notify(world, DEMO_CLEANER, kind, fields, time);
  for (const old of world.notifications.slice(3)) old.read_at = old.created_at ?? null;
}

/** Returns many notifications for performance tests: `sandbox.world.notifications = manyNotifications(1_000)`. */
export function manyNotifications(count: number) {
  const inbox = { notifications: [] as Notification[] };
  // Counts down for the same reason: "Host 1", one hour old, is added last and so ends up first.
  for (let i = count; i > 0; i--) notify(inbox, DEMO_CLEANER, 'tip', { name: `Host ${i}` }, Date.now() - i * HOUR);
  return inbox.notifications;
}
