import { MINUTE, moment } from '../times';
import type { World } from '../world';
import { DEMO_CLEANER } from './accounts';
import { propertyOf } from './projects/event';
import type { Project } from './projects/project';

/** One amount that a customer owes or has paid a cleaner, in cents. */
export type Entry = {
  id: number;
  cleanerId: number;
  customerId: number;
  projectId: number | null;
  kind: 'project' | 'tip' | 'bonus' | 'reimbursement';
  cents: number;
  currency: string;
  earnedAt: string;
  /** The payout that it went out with; null while it waits for one. */
  payoutId: number | null;
};

export const ledgerWorld = () => ({ ledger: [] as Entry[] });

export function enter(world: World, entry: Omit<Entry, 'id' | 'payoutId'>) {
  const id = 70_001 + world.ledger.length;
  world.ledger.push({ ...entry, id, payoutId: null });
  return id;
}

/** What a completed job brings, in cents: hours are paid by the minute. */
export function earningsIn({ price, isHourly, bonus, tip, startedAt, completedAt }: Project) {
  const minutes = Math.round((Date.parse(completedAt ?? '') - Date.parse(startedAt ?? '')) / MINUTE);
  return {
    minutes,
    project: Math.round(isHourly ? (price * 100 * minutes) / 60 : price * 100),
    bonus: Math.round(bonus * 100),
    tip: Math.round(tip * 100),
  };
}

/** A completed job is money that the customer owes. */
export function enterEarnings(world: World, project: Project) {
  const { ownerId, currency } = propertyOf(world, project);
  const earned = earningsIn(project);
  for (const kind of ['project', 'bonus', 'tip'] as const) {
    if (earned[kind] === 0) continue;
    enter(world, {
      cleanerId: project.cleanerId,
      customerId: ownerId,
      projectId: project.id,
      kind,
      cents: earned[kind],
      currency,
      earnedAt: project.completedAt ?? moment(Date.now()),
    });
  }
}

/** What a fresh world's completed jobs have brought, the oldest first. */
export function enterPastEarnings(world: World) {
  const done = world.projects.filter(({ completedAt, cleanerId, teammate }) => completedAt && cleanerId === DEMO_CLEANER && !teammate);
  for (const project of done.sort((one, other) => Date.parse(one.end) - Date.parse(other.end))) enterEarnings(world, project);
}
