import type { MarketplaceApplication, ReferenceRequest } from '../../../services/application';
import { t } from '../../../utils/translation';
import { applicationRows, areReferencesToAdd, handleProfileRevisionStepToCheck, isProfileToRevise } from './rows';

const application = (values: Partial<MarketplaceApplication>): MarketplaceApplication => ({
  id: 31,
  personal_information_step: 1,
  personal_information_status: 1,
  references_approved_by_admin: 0,
  agree_to_work_photos_guideline: true,
  ...values,
});
const revise = (name: string, completed_at: string | null = null) => ({ name, revision: 'Tell more', completed_at });
const request = (isCompleted: boolean): ReferenceRequest => ({
  id: 1,
  contactName: 'Olivia',
  contactInformation: 'o@example.com',
  isCompleted,
});
const changes = { personal_information_step: 3, personal_information_status: 0, revisions: [revise('UPDATE_SHORT_BIO')] } as const;

const done = 'completed';
const hidden = 'non_applicable';

test.each<[string, Partial<MarketplaceApplication>, ReferenceRequest[] | undefined, string[]]>([
  ['has just begun', {}, undefined, ['initial', 'pending', 'pending', 'pending', hidden, hidden]],
  ['has no record', { personal_information_step: undefined }, undefined, ['initial', 'pending', 'pending', 'pending', hidden, hidden]],
  ['is at step 3', { personal_information_step: 3 }, [], [done, done, 'initial', 'pending', hidden, hidden]],
  [
    'needs profile changes',
    { ...changes, revisions: [...changes.revisions], picture_full_url: '/p.jpg' },
    [],
    [done, done, 'has_revision', hidden, done, hidden],
  ],
  [
    'needs profile changes and a picture',
    { ...changes, revisions: [...changes.revisions] },
    [],
    [done, done, 'initial', hidden, done, hidden],
  ],
  [
    'waits for references',
    { personal_information_step: 5 },
    [request(false)],
    [hidden, hidden, hidden, hidden, 'initial', 'waiting_references'],
  ],
  [
    'has a reference',
    { personal_information_step: 5 },
    [request(true)],
    [hidden, hidden, hidden, hidden, 'completed_without_label', 'waiting_references'],
  ],
  [
    'needs more references',
    { personal_information_step: 5, personal_information_status: 0 },
    [],
    [hidden, hidden, hidden, hidden, 'initial', 'admin_want_more_references'],
  ],
])('the rows show that the application %s', (_, values, requests, statuses) => {
  expect(applicationRows(t, application(values), requests).map(({ status }) => status)).toEqual(statuses);
});

test('the references that have replied are counted', () => {
  const rows = applicationRows(t, application({ personal_information_step: 5 }), [request(true), request(true), request(false)]);
  expect(rows[4]?.subtitle).toBe('2 of your references replied');
});

test.each([
  [[revise('UPDATE_PHOTO_ID')], 4],
  [[revise('UPDATE_PHOTO_ID', '2026-01-01'), revise('UPDATE_SHORT_BIO')], 2],
  [[revise('UPDATE_SOMETHING_NEW')], 1],
  [undefined, 1],
])('the revisions %j begin at the step %s', (revisions, step) => {
  expect(handleProfileRevisionStepToCheck(revisions)).toBe(step);
});

test('profile and references are never both due', () => {
  const profile = application({ ...changes, revisions: [...changes.revisions] });
  const references = application({ personal_information_step: 5, personal_information_status: 0 });
  expect([profile, references].map(isProfileToRevise)).toEqual([true, false]);
  expect([profile, references].map(areReferencesToAdd)).toEqual([false, true]);
});
