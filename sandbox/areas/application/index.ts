/*
 * Takes a cleaner through the form for joining the marketplace, storing the answers of each step
 * in the account and moving the application's step forward. Step 3 has a second role: when
 * reviewers have requested a change, sending it again completes that revision. After the last open
 * revision a new review is scheduled, whose verdict changes the same application record. The terms
 * and payout pages belong to the account setup that follows approval.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { sendWebPage } from '../../webSite';
import type { Account } from '../accounts';
import { connectPayoutAccount } from '../payments/payoutAccount';
import { references } from './references';
import { askReviewers, reviewers } from './reviewers';

/** Application to join the marketplace: personal information, references and review. */
export function application(fastify: FastifyInstance, sandbox: Sandbox) {
  const steps = '/api/3.0/marketplace-application/personal-information';

  fastify.get('/api/3.0/contractor/marketplace-application', (request) => accountOf(sandbox.world, request).application);

  fastify.post<{ Body: Record<string, unknown> }>(`${steps}/step1`, (request) => {
    const account = accountOf(sandbox.world, request);
    account.applicationAnswers.experience = request.body;
    return goOn(account, 2);
  });

  fastify.post<{ Body: Record<string, unknown> }>(`${steps}/step2`, (request, reply) => {
    const account = accountOf(sandbox.world, request);
    // Checked before anything is stored, so a rejected form leaves the earlier answers and the
    // step as they were.
    if (!request.body.city) return reply.code(422).send({ message: 'The city field is required.' });
    account.applicationAnswers.serviceArea = request.body;
    return goOn(account, 3);
  });

  fastify.get(`${steps}/step3`, (request) => {
    const { contractor, applicationAnswers } = accountOf(sandbox.world, request);
    // Saved answers come last and win over the names from the contractor record, which serve as a
    // prefill until step 3 has been sent.
    return { data: { firstName: contractor.first_name, lastName: contractor.last_name, ...applicationAnswers.profile } };
  });
  fastify.post<{ Body: Record<string, string | null> }>(`${steps}/step3`, (request) => {
    const account = accountOf(sandbox.world, request);
    // The app sends `bioDescription`, but the profile stores `bio`. The default applies to a
    // missing field, while null stays null.
    const { bioDescription: bio = '', ...values } = request.body;
    // Merged rather than replaced, because `upload-picture` keeps its URLs in the same profile.
    Object.assign(account.applicationAnswers.profile, { ...values, bio });
    const { firstName, lastName, businessName, website, facebook, instagram, tiktok, twitter } = values;
    const shown = { first_name: firstName, last_name: lastName, business_name: businessName, short_bio: bio };
    Object.assign(account.contractor, { ...shown, website, facebook, instagram, tiktok, twitter });
    // `completeRevision` returns undefined if no change was requested, and just then the form goes
    // on to step 4. Otherwise its empty object is the answer and the step is left to it.
    return completeRevision(sandbox, account) ?? goOn(account, 4);
  });
  fastify.post<{ Body: { type: string } }>(`${steps}/upload-picture`, (request, reply) => {
    const { application, applicationAnswers, contractor } = accountOf(sandbox.world, request);
    // Takes the first file of the request and ignores others.
    const url = sandbox.filesOf(request)[0]?.url;
    if (!url) return reply.code(422).send({ message: 'The image field is required.' });
    applicationAnswers.profile[request.body.type] = url;
    // Every type of picture is kept among the answers, but this one also becomes the picture of
    // the application and of the contractor.
    if (request.body.type === 'profilePicturePhoto') {
      application.picture_full_url = url;
      contractor.image_full_url = url;
    }
    return reply.code(204).send();
  });
  fastify.post('/api/3.0/profile/picture/validate', (request) => ({ data: accountOf(sandbox.world, request).pictureFindings }));

  fastify.post<{ Body: { agree_to_guideline: boolean } }>('/api/3.0/marketplace-application/agree-work-photos-guideline', (request) => {
    accountOf(sandbox.world, request).application.agree_to_work_photos_guideline = request.body.agree_to_guideline;
    return {};
  });

  fastify.post('/api/3.0/contractors/agree-to-application-terms', (request) => {
    // Belongs to the account setup, where this status is one of those that must be done before the
    // cleaner joins.
    accountOf(sandbox.world, request).accountSetup.agree_to_terms = { status: 'completed' };
    return {};
  });
  fastify.put('/api/3.0/marketplace/contractors/terms-of-service', (request) => {
    accountOf(sandbox.world, request).contractor.requires_tos_acceptance = false;
    return {};
  });
  fastify.get('/arbitration/*', (_request, reply) => sendWebPage(reply, 'Arbitration Rules'));
  sandbox.webSite.add('/cleaner/account-setup/set-up-payment', {
    title: 'Set up your payout account',
    button: { label: 'Connect my bank account', press: connectPayoutAccount },
  });

  // `reviewers` defines the review that `askReviewers` schedules, both from here and from the
  // references.
  references(fastify, sandbox);
  reviewers(sandbox);
}

/**
 * Never moves back: someone at step 4 who sends step 1 again stays at 4, since max(2, 4) is 4.
 */
function goOn({ application }: Account, step: number) {
  application.personal_information_step = Math.max(step, application.personal_information_step);
  return {};
}

/** Completes the first open revision. After the last one, the reviewers check the application again. */
function completeRevision(sandbox: Sandbox, account: Account) {
  const { application } = account;
  // Listed before the first one is closed, so a length of 1 below means that none remains. With
  // two open revisions, the first submission closes one and the second one starts the review.
  const open = application.revisions.filter(({ completed_at }) => !completed_at);
  if (!open[0]) return undefined;
  open[0].completed_at = new Date().toISOString();
  if (open.length === 1) {
    // Undoes what the request for a change did, which had set the status to 0 and the step to 3.
    Object.assign(application, { personal_information_step: 5, personal_information_status: 1 });
    askReviewers(sandbox, account);
  }
  return {};
}

export { createApplication, newApplication } from './record';
export { REVIEW } from './reviewers';
