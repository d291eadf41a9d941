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
    review(account);
    notify(sandbox.world, account.id, 'applicationReviewed');
  });
}

/** Applies the reviewers' next decision. */
function review({ application, contractor, verdicts }: Account) {
  const verdict = verdicts.shift() ?? 'approve';
  if (verdict === 'approve') {
    application.references_approved_by_admin = 1;
    // The reviewers have also checked the photo ID.
    Object.assign(contractor, { finishedApplication: true, has_verified_id: true });
  } else if (verdict === 'refuse') application.application_denied = true;
  else {
    application.personal_information_status = 0;
    if (verdict === 'more references') return;
    application.personal_information_step = 3;
    application.revisions.push({ ...verdict, completed_at: null });
  }
}
