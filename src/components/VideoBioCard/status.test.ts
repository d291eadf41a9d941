import { t } from '../../utils/translation';
import { nextAction, statusLine } from './status';

test.each([
  [null, 'create', 'create'],
  ['PROCESSING', undefined, undefined],
  ['PROCESSED', 'edit', 'remove'],
  ['UNDER_REVIEW', undefined, undefined],
  ['APPROVED', undefined, 'remove'],
  ['VIDEO_REJECTED', 'create', 'create'],
  ['ERROR', 'create', 'create'],
])('returns the next action for the status %s on the profile and in the editor', (videoBioStatus, onProfile, inEditor) => {
  expect([false, true].map((isInEditor) => nextAction({ videoBioStatus }, isInEditor))).toEqual([onProfile, inEditor]);
});

test('returns nothing for a video without status, and the reason for a rejection', () => {
  const video = { videoBioUrl: 'me.mp4', videoBioStatus: null };
  expect([nextAction(video, true), statusLine(t, video)]).toEqual([undefined, undefined]);
  const refused = (videoBioRejectionReason?: string) => statusLine(t, { videoBioStatus: 'VIDEO_REJECTED', videoBioRejectionReason })?.text;
  expect(refused('Too dark.')).toBe('Your video was not approved by our team. Reason: Too dark.');
  expect(refused()).toContain('did not comply with our guidelines');
});
