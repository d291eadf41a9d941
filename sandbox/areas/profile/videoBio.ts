/*
 * Takes a cleaner's video bio through its states, which are stored on the contractor. The web
 * page's form starts the processing, and a scheduled event then supplies the video's URL. When the
 * app reports `UNDER_REVIEW`, a second event approves or rejects the video. The remaining routes
 * read the state and clear it.
 */
import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { escaped, sendWebPage } from '../../webSite';
import type { Account } from '../accounts';
import { type Kind, notify } from '../notifications';

export const PROCESS = 'a video is processed';
export const WATCH = 'the reviewers watch a video';

/** Video in which a cleaner introduces themselves. It is recorded on another service's page, processed, and then reviewed. */
export function videoBio(fastify: FastifyInstance, sandbox: Sandbox) {
  const address = '/api/3.0/marketplace-cleaner-profile/video-bio';
  // Leaving out `url` keeps the current one, while null clears it, since a default replaces
  // undefined but not null. The rejection reason is cleared unless a new one is passed.
  const change = ({ contractor }: Account, status: string | null, url = contractor.videoBioUrl, reason: string | null = null) =>
    Object.assign(contractor, { videoBioStatus: status, videoBioUrl: url, videoBioRejectionReason: reason });

  fastify.get(address, (request) => {
    const { videoBioStatus, videoBioUrl, videoBioRejectionReason } = accountOf(sandbox.world, request).contractor;
    return {
      data: { video_bio_status: videoBioStatus, video_bio_url: videoBioUrl, video_bio_rejection_reason: videoBioRejectionReason },
    };
  });
  fastify.put<{ Body: { status: string } }>(address, (request) => {
    const account = accountOf(sandbox.world, request);
    // The video may already be processed when this request arrives.
    if (request.body.status === 'PROCESSING' && account.contractor.videoBioStatus === 'PROCESSED') return {};
    change(account, request.body.status);
    // Other statuses are just stored; only this one starts a review.
    if (request.body.status === 'UNDER_REVIEW') sandbox.happenings.later(WATCH, 20, { accountId: account.id });
    return {};
  });
  fastify.delete(address, (request) => {
    change(accountOf(sandbox.world, request), null, null);
    return {};
  });

  // The URL contains the cleaner's e-mail address after the `#`, which only the page itself can read.
  fastify.get('/video-ask', (_request, reply) =>
    sendWebPage(
      reply,
      'Introduce yourself',
      `<form method="post"><p>From <output></output><input type="hidden" name="email"></p>
<p><label><input type="checkbox" name="hasLogo"> My van with its logo is in the picture</label></p><button>Send my video</button></form>
<script>const email = new URLSearchParams(location.hash.slice(1)).get('contact_email') ?? '';
document.querySelector('output').value = document.querySelector('[name=email]').value = email</script>`,
    ),
  );
  fastify.post<{ Body: { email: string; hasLogo?: string } }>('/video-ask', ({ body }, reply) => {
    // The posted e-mail address tells whose video it is, so it has to match an account's address
    // exactly.
    const account = sandbox.world.accounts.find(({ email }) => email === body.email);
    if (!account) return sendWebPage(reply, `Nobody is known as ${escaped(body.email)}`);
    // Browsers leave an unticked checkbox out of the form, so being present is what counts, not
    // the value. The answer is kept for the later review.
    account.hasLogoInVideo = body.hasLogo !== undefined;
    // Clears the URL, so an earlier video isn't shown while the new one is processed.
    change(account, 'PROCESSING', null);
    sandbox.happenings.later(PROCESS, 5, { accountId: account.id });
    return sendWebPage(reply, 'Thank you', '<p>You can go back to the app.</p>');
  });

  // Both events share these steps: find the account again, as it may be gone by now, then change
  // it, and notify the cleaner last, when the new state is already in place.
  const define = (what: string, kind: Kind, act: (account: Account) => void) =>
    sandbox.happenings.define(what, ({ accountId }) => {
      const account = sandbox.world.accounts.find(({ id }) => id === accountId);
      if (!account) return;
      act(account);
      notify(sandbox.world, account.id, kind);
    });
  define(PROCESS, 'videoReady', (account) => change(account, 'PROCESSED', '/pictures/Video-Bio.mp4'));
  // A rejection removes the URL and gives the reason. An approval passes neither, so the URL from
  // the processing stays.
  define(WATCH, 'videoReviewed', (account) => {
    if (account.hasLogoInVideo) change(account, 'VIDEO_REJECTED', null, 'There is a logo in the picture.');
    else change(account, 'APPROVED');
  });
}
