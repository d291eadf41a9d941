/*
 * Checks how the state of an account suspension is loaded, refreshed and kept when the cleaner's
 * record is reloaded. Each test fills a new store, answers the requests by method and path, runs
 * an action and compares the result. The flag for the congratulations banner exists both in the
 * store and in the phone's storage. Storage outlives a single store, so tests that depend on the
 * flag set or remove it first.
 */
import { contractorRecord } from '../../sandbox/areas/contractor';
import { storage } from '../platform/storage';
import {
  setProfile,
  updateCallInfoMarketplaceSuspension,
  updateHideCongratulationsBannerMarketplaceSuspension,
  updateStatusMarketplaceSuspension,
} from '../reducers/contractor';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import { setContractorProfile } from './contractor';
import { getAccountSuspensionCallStatus, refreshAccountSuspension } from './suspension';

/**
 * Must equal the key that the actions use, because the tests read and write the flag directly in
 * storage.
 */
const key = 'brindlecove_cleaner:hide_banner_suspension_congratulations';
const ana = contractorRecord(5, { firstName: 'Ana', lastName: 'Lopes', email: 'ana@example.com', phone: '' });

// Each row gives the loaded status, the flag before and the flag after. With 'UNSUSPENDED', a
// missing flag becomes 'initial' on the first load and 'hide' on the second, then stays.
// 'SCHEDULED' removes it, so that the banner can appear again after the next suspension.
test.each([
  ['UNSUSPENDED', null, 'initial'],
  ['UNSUSPENDED', 'initial', 'hide'],
  ['UNSUSPENDED', 'hide', 'hide'],
  ['SCHEDULED', 'hide', null],
])('the status %s updates the banner flag "%s"', async (status, before, after) => {
  const store = createStore();
  // The suspension is already lifted, but its id is still there, and the status is requested with
  // that id.
  store.dispatch(setProfile({ ...ana, suspensionInfo: { is_suspended: false, suspensionId: 12 } }));
  // An empty start needs an explicit removal, since an earlier row may have left its flag in
  // storage.
  await (before ? storage.setItem(key, before) : storage.removeItem(key));
  answerRequests({ 'GET /api/3.0/marketplace-suspension-call-status/12': { data: { data: { status } } } });
  await store.dispatch(getAccountSuspensionCallStatus());
  await expect(storage.getItem(key)).resolves.toBe(after);
  // The store may hold undefined where storage returns null. Both mean that there is no flag.
  expect(store.getState().contractor.suspensionInfo.hideCongratulationBanner ?? null).toBe(after);
});

test("the log-in goes on and keeps the flag if the status can't be loaded", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const store = createStore();
  store.dispatch(setProfile({ ...ana, suspensionInfo: { is_suspended: false, suspensionId: 12 } }));
  await storage.setItem(key, 'hide');
  answerRequests({ 'GET /api/3.0/marketplace-suspension-call-status/12': { status: 500 } });
  // Also checks that the action doesn't reject, because a rejection would fail the test here.
  await store.dispatch(getAccountSuspensionCallStatus());
  await expect(storage.getItem(key)).resolves.toBe('hide');
});

describe('the call that lifts a suspension', () => {
  const statusRequest = 'GET /api/3.0/marketplace-suspension-call-status/12';
  const callRequest = 'GET /api/3.0/marketplace-suspension-call-info/12';
  const scheduled = { data: { data: { status: 'SCHEDULED' } } };
  // The call details as the store keeps them. `phoneNumber` is false because the `call_info` used
  // here contains no number.
  const known = { scheduledDate: 'Friday', scheduledTime: '10:00', phoneNumber: false };

  // Each row gives the answers, then the expected status and date. The store starts with 'MISSED'
  // and 'Friday', so 'SCHEDULED' or 'Monday' can only come from a response. In the second row the
  // status is updated although the call's time can't be loaded.
  test.each([
    ['gets its new time', { [statusRequest]: scheduled, [callRequest]: callOn('Monday') }, 'SCHEDULED', 'Monday'],
    ['keeps its known time if loading it fails', { [statusRequest]: scheduled, [callRequest]: { status: 500 } }, 'SCHEDULED', 'Friday'],
    ['stays unchanged if its status can’t be loaded', { [statusRequest]: { status: 500 } }, 'MISSED', 'Friday'],
  ])('%s', async (_, answers, status, scheduledDate) => {
    const store = createStore();
    store.dispatch(setProfile({ ...ana, suspensionInfo: { is_suspended: true, suspensionId: 12 } }));
    store.dispatch(updateStatusMarketplaceSuspension('MISSED'));
    store.dispatch(updateCallInfoMarketplaceSuspension({ call_info: { scheduled_date: 'Friday', scheduled_time: '10:00' } }));
    await storage.setItem(key, 'hide');
    answerRequests(answers);
    await store.dispatch(refreshAccountSuspension());
    // The end of this suspension is shown, even if the banner of an earlier one was hidden.
    await expect(storage.getItem(key)).resolves.toBe(status === 'SCHEDULED' ? null : 'hide');
    expect(store.getState().contractor.suspensionInfo).toMatchObject({ status, callInfo: { ...known, scheduledDate } });
  });

  // Has to be a function declaration: the table above calls it while the tests are being defined,
  // before this line is reached, and a constant couldn't be used yet.
  function callOn(scheduled_date: string) {
    return { data: { data: { call_info: { scheduled_date, scheduled_time: '10:00' } } } };
  }
});

test.each([
  [
    'keeps the details of the same suspension',
    12,
    { status: 'SCHEDULED', hideCongratulationBanner: 'hide', callInfo: { scheduledDate: 'Friday' } },
  ],
  ['drops the details of an earlier suspension', 13, {}],
])('reloading the cleaner %s', async (_, suspensionId, known) => {
  const store = createStore();
  // Contains no status, banner flag or call details, as in a freshly loaded record. Whatever is
  // left of them after the reload was taken over from the store.
  const suspended = (id: number) => ({ ...ana, suspensionInfo: { is_suspended: true, suspensionId: id } });
  store.dispatch(setProfile(suspended(12)));
  store.dispatch(updateStatusMarketplaceSuspension('SCHEDULED'));
  store.dispatch(updateHideCongratulationsBannerMarketplaceSuspension('hide'));
  store.dispatch(updateCallInfoMarketplaceSuspension({ call_info: { scheduled_date: 'Friday' } }));
  // The id decides: 12 is the suspension already in the store, and 13 is a new one.
  await store.dispatch(setContractorProfile(suspended(suspensionId)));
  const { suspensionInfo } = store.getState().contractor;
  expect(suspensionInfo).toMatchObject({ suspensionId, ...known });
  // `toMatchObject` ignores additional properties, so an empty `known` would pass even with an old
  // status left over. This checks that the key itself is gone.
  expect('status' in suspensionInfo).toBe('status' in known);
});

test('no request is sent without suspension', async () => {
  // Returns the list of requests sent, which is compared after both actions have run. The new
  // stores get no profile, so there is no suspension id to ask about.
  const asked = answerRequests({});
  await createStore().dispatch(getAccountSuspensionCallStatus());
  await createStore().dispatch(refreshAccountSuspension());
  expect(asked).toEqual([]);
});
