import type { Sandbox } from '../../sandbox';
import type { Account } from '../accounts';
import { notify } from '../notifications';

export const REVIEW = 'application review';

/** Schedules a review, after a reference has replied or the requested changes were made. */
export const askReviewers = (sandbox: Sandbox, { id }: Account) => sandbox.happenings.later(REVIEW, 20, { accountId: id });

export function reviewers(sandbox: Sandbox) {
  sandbox.happenings.define(REVIEW, ({ accountId }) => {
    const account = sandbox.world.accounts.find(({ id }) => id === accountId);
    if (!account) return;
    notify(sandbox.world, account.id, { notificationType: 'SendApplicationRevisionCorrectionNotification', body: review(account) });
  });
}

/** Applies the reviewers' next decision. Returns the text of the notification about it. */
function review({ application, contractor, verdicts }: Account): string {
  const verdict = verdicts.shift() ?? 'approve';
  if (verdict === 'approve') {
    application.references_approved_by_admin = 1;
    // The reviewers have also checked the photo ID.
    Object.assign(contractor, { finishedApplication: true, has_verified_id: true });
    return 'Your Marketplace application was approved. Set up your account next.';
  }
  if (verdict === 'refuse') {
    application.application_denied = true;
    return 'Your Marketplace application has been deferred.';
  }
  application.personal_information_status = 0;
  if (verdict === 'more references') return 'We need more references to review your application.';
  application.personal_information_step = 3;
  application.revisions.push({ ...verdict, completed_at: null });
  return 'Please change something in your Marketplace application.';
}
