/*
 * Settles what a customer owes for a job. `schedulePayment` queues the event, and the handler that
 * `customersPay` defines marks the project's pending entries as succeeded, pays out and notifies
 * the cleaner.
 */
import type { Sandbox } from '../../sandbox';
import { payOut } from '../ledger';
import { notify } from '../notifications';
import type { Project } from '../projects/project';

export const PAY = 'a customer pays';

export const schedulePayment = ({ happenings }: Sandbox, { id }: Project) => happenings.later(PAY, 60, { projectId: id });

/** When a customer has paid for a job, the money is transferred to the cleaner's bank. */
export function customersPay(sandbox: Sandbox) {
  sandbox.happenings.define(PAY, ({ projectId }) => {
    const { world } = sandbox;
    const owed = world.ledger.filter((entry) => entry.projectId === projectId && entry.status === 'pending');
    for (const entry of owed) entry.status = 'succeeded';
    const cleaner = world.accounts.find(({ id }) => id === owed[0]?.cleanerId);
    // Also ends here if nothing was pending, since there is no first entry then. Without an
    // enabled Stripe account, the entries stay succeeded but no payout is made.
    if (!cleaner?.contractor.is_stripe_account_enabled) return;
    payOut(world, { cleanerId: cleaner.id, arrivesIn: 2 });
    notify(world, cleaner.id, 'payout');
  });
}
