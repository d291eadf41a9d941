/*
 * Checks how the contractor reducer turns server answers into state, and what later actions may
 * change in it. The first tests cover renamed fields, converted types and defaults for absent
 * values. The others replay several actions, because what matters there is which earlier values
 * survive: local data outlasts a reloaded profile, while the suspension doesn't.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { contractorRecord } from '../../sandbox/areas/contractor';
import type { ContractorAnswer } from '../services/contractor';
import {
  contractor,
  setInstantBidsSettings,
  setPhotosOfMyWork,
  setProfile,
  setRequestedProfile,
  setVideoBioData,
  updateABTestGroup,
  updateCallInfoMarketplaceSuspension,
  updateEmailConfirmed,
  updateHideCongratulationsBannerMarketplaceSuspension,
  updateProfile,
  updateShouldSeeAccountSetupCongrats,
  updateStatusMarketplaceSuspension,
} from './contractor';
import { stateAfter } from './stateAfter';

/**
 * The base answer. Tests spread it and override only the fields they are about.
 */
const answer: ContractorAnswer = contractorRecord(5, {
  firstName: 'Ana',
  lastName: 'Reis',
  email: 'ana@example.com',
  phone: '+13055550100',
});
const after = (...actions: UnknownAction[]) => stateAfter(contractor, ...actions);

test('the server’s fields get the app’s names', () => {
  const state = after(setProfile(answer));
  expect(state).toMatchObject({ id: 5, userId: 1005, firstName: 'Ana', firstDayOfWeek: 0, usesMiles: 1 });
  expect(state.survicateData.signupDays).toBe(2000);
  // `$y` is where a Day.js object keeps its year, so this passes only if the date was parsed and
  // not kept as text.
  expect(state.createdAt).toMatchObject({ $y: 2021 });
  const without = { ...answer, is_stripe_account_enabled: 0 } as unknown as ContractorAnswer;
  // `toBe` is strict: a 0 passed through unchanged would fail.
  expect(after(setProfile(without)).isStripeAccountEnabled).toBe(false);
});

// Each row holds a field, the value sent and the value kept. Absent values don't all end up alike:
// a missing `emailConfirmed` counts as true, `twitter` becomes an empty string, and `city` stays
// undefined. The text '0' needs its own row because JavaScript treats it as true, unlike the
// number 0.
test.each([
  ['emailConfirmed', undefined, true],
  ['phoneConfirmed', null, true],
  ['phoneConfirmed', false, false],
  ['isSuperCleaner', 0, false],
  ['usesMilitaryTime', '0', false],
  ['usesMilitaryTime', 1, true],
  ['badges', null, []],
  ['contractorCurrency', undefined, 'USD'],
  ['stripeType', undefined, null],
  ['twitter', null, ''],
  ['city', undefined, undefined],
  ['videoBioUrl', null, null],
] as const)('%s sent as %p is kept as %p', (field, sent, kept) => {
  // Works only for fields with the same name in the answer and in the state, since `field` is used
  // for both.
  expect(after(setProfile({ ...answer, [field]: sent }))[field]).toEqual(kept);
});

// The profile comes last, after the local data and the suspension are set, so the result shows
// what a reload keeps.
test('a reloaded profile keeps local data, but resets the suspension', () => {
  const state = after(
    setPhotosOfMyWork([{ photoUrl: 'a.jpg' }]),
    setInstantBidsSettings({ currency: '$' }),
    updateShouldSeeAccountSetupCongrats(true),
    updateStatusMarketplaceSuspension('SCHEDULED'),
    setProfile(answer),
  );
  expect(state).toMatchObject({
    photosOfMyWork: [{ photoUrl: 'a.jpg' }],
    instantBidsSettings: { currency: '$' },
    shouldSeeAccountSetupCongrats: true,
  });
  // Compares the whole object, so a 'SCHEDULED' status left over from before the reload would
  // fail.
  expect(state.suspensionInfo).toEqual({ isSuspended: false, suspensionId: null });
});

test('requested profile changes stay until they are reviewed', () => {
  const names = { firstName: 'Ana', lastName: 'Reis', businessName: '', website: '' };
  const asked = setRequestedProfile({ ...names, bio: 'New', facebook: '', instagram: '', tiktok: '', twitter: '' });
  // The server's flag decides: true keeps the requested changes, false clears them to null.
  const load = (has_pending_profile_changes: boolean) => setProfile({ ...answer, has_pending_profile_changes });
  expect(after(asked, load(true)).requestedProfile).toMatchObject({ bio: 'New' });
  expect(after(asked, load(false)).requestedProfile).toBeNull();
});

const address = { streetAddress: '1 Palm St', city: 'Miami', state: 'Florida', country: 'US', latitude: 1, longitude: 2 };
/**
 * Has no `photoUrl`, which the last row below relies on: it first saves a picture, then sends this
 * profile, and expects the picture to remain.
 */
const profile = { firstName: 'Eva', lastName: 'Reis', facebook: '', ...address };

// Each row holds a title, the actions and the part of the state to expect. In the second row the
// server sends `abTestGroups` as an empty array, and the first group must still end up under its
// name in an object.
test.each<[string, UnknownAction[], object]>([
  [
    'adding an A/B test keeps the other groups',
    [updateABTestGroup({ abTestName: 'a', abTestGroup: 'x' }), updateABTestGroup({ abTestName: 'b', abTestGroup: 'y' })],
    { abTestGroups: { a: 'x', b: 'y' } },
  ],
  [
    'a cleaner’s first A/B test group is stored',
    [setProfile({ ...answer, abTestGroups: [] as never }), updateABTestGroup({ abTestName: 'a', abTestGroup: 'x' })],
    { abTestGroups: { a: 'x' } },
  ],
  [
    'a confirmed e-mail replaces the old one',
    [updateEmailConfirmed('new@example.com')],
    { email: 'new@example.com', emailConfirmed: true },
  ],
  [
    'missing call details become false',
    [updateCallInfoMarketplaceSuspension({ call_info: { scheduled_date: '5 May' } })],
    { suspensionInfo: { callInfo: { scheduledDate: '5 May', scheduledTime: false, phoneNumber: false } } },
  ],
  [
    'the banner’s flag doesn’t change the suspension',
    [updateStatusMarketplaceSuspension('SCHEDULED'), updateHideCongratulationsBannerMarketplaceSuspension()],
    { suspensionInfo: { status: 'SCHEDULED', hideCongratulationBanner: false, suspensionId: null } },
  ],
  [
    'a cleared video has no rejection reason',
    [setVideoBioData({ videoBioRejectionReason: 'dark' }), setVideoBioData({ videoBioUrl: null, videoBioStatus: null })],
    { videoBioUrl: null, videoBioRejectionReason: undefined },
  ],
  [
    'an update without a new picture keeps the old one',
    [updateProfile({ ...profile, photoUrl: 'a.jpg' }), updateProfile(profile)],
    { firstName: 'Eva', streetAddress: '1 Palm St', imageUrl: 'a.jpg' },
  ],
])('%s', (_, actions, expected) => {
  // Compares only the fields that a row names, nested ones included, so other defaults in the
  // state don't matter.
  expect(after(...actions)).toMatchObject(expected);
});
