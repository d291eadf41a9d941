import { contractorRecord } from '../../sandbox/areas/contractor';
import { storage } from '../platform/storage';
import { setProfile } from '../reducers/contractor';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import { getAccountSuspensionCallStatus } from './suspension';

const key = 'brindlecove_cleaner:hide_banner_suspension_congratulations';
const ana = contractorRecord(5, { firstName: 'Ana', lastName: 'Lopes', email: 'ana@example.com', phone: '' });

test.each([
  ['UNSUSPENDED', null, 'initial'],
  ['UNSUSPENDED', 'initial', 'hide'],
  ['UNSUSPENDED', 'hide', 'hide'],
  ['SCHEDULED', 'hide', null],
])('a suspension that is %s, with "%s" on the device', async (status, before, after) => {
  const store = createStore();
  store.dispatch(setProfile({ ...ana, suspensionInfo: { is_suspended: false, suspensionId: 12 } }));
  await (before ? storage.setItem(key, before) : storage.removeItem(key));
  answerRequests({ 'GET /api/3.0/marketplace-suspension-call-status/12': { data: { data: { status } } } });
  await store.dispatch(getAccountSuspensionCallStatus());
  await expect(storage.getItem(key)).resolves.toBe(after);
  expect(store.getState().contractor.suspensionInfo.hideCongratulationBanner ?? null).toBe(after);
});

test('without a suspension nothing is asked', async () => {
  const asked = answerRequests({});
  await createStore().dispatch(getAccountSuspensionCallStatus());
  expect(asked).toEqual([]);
});
